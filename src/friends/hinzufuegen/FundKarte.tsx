import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { chatOeffnen } from '@/chats/chatOeffnen'
import { ANSCHREIBEN_MAX } from '@/chats/grenzen'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { Rund } from '@/shell/kit/bild/Rund'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import { anfragen, annehmen } from '../freundschaft'
import type { ErsteNachricht, Fund } from '../typen'

interface Props {
  fund: Fund
  onZu: () => void
  onNeu?: () => void
}

/** Somebody found, with the one next step to them. */
export function FundKarte({ fund, onZu, onNeu }: Props) {
  const { user_id, name, foto, such } = fund
  const [status, setStatus] = useState(fund.status)
  const [gesendet, setGesendet] = useState(fund.nachricht_gesendet === true)
  const [text, setText] = useState('')
  const { tu, laeuft, fehler } = useTun()
  const gehen = useGehen()

  const chatten = (chat_id = fund.chat_id) =>
    tu(async () => {
      await chatOeffnen(
        (ort) => {
          onZu()
          gehen(ort)
        },
        { user_id, chat_id },
      )
    })

  const befreunden = (tat: typeof anfragen) => () =>
    tu(async () => {
      setStatus((await tat(user_id)).status)
      onNeu?.()
    })

  const schreiben = () =>
    tu(async () => {
      const antwort = await ersteNachricht({ ...such, text: text.trim() })
      if (antwort?.status !== 'chat') {
        setGesendet(true)
        return onNeu?.()
      }
      onZu()
      gehen({ pathname: '/chat/[id]', params: { id: antwort.match_id ?? '' } })
    })

  return (
    <Karte style={{ backgroundColor: F.nacht }}>
      <View style={stil.kopf}>
        <Rund name={name} uid={user_id} foto={foto} groesse={48} />
        <View style={stil.worte}>
          <Schrift staerke={700}>{name}</Schrift>
          <Schrift art="neben" farbe="nebel">
            {naeheres(fund)}
          </Schrift>
        </View>
      </View>
      {status === 'freunde' ? (
        <Knopf titel={t('kh.chat_starten', 'Chat starten')} laedt={laeuft} onPress={() => chatten()} />
      ) : status === 'an_mich' ? (
        <Knopf titel={t('fs.annehmen', 'Annehmen')} laedt={laeuft} onPress={befreunden(annehmen)} />
      ) : status === 'angefragt' ? (
        <Schrift art="neben">
          {t('kh.angefragt', 'Anfrage gesendet — sobald {name} annimmt, könnt ihr chatten.', { name })}
        </Schrift>
      ) : gesendet ? (
        <Schrift art="neben">
          {t('na.gesendet', 'Gesendet ✓')} ·{' '}
          {t(
            'na.gesendet_text',
            'Deine Nachricht ist als Anfrage unterwegs. {name} entscheidet, ob ihr chattet.',
            { name },
          )}
        </Schrift>
      ) : (
        <>
          <Eingabe
            multiline
            aria-label={t('na.feld', 'Erste Nachricht (nur Text, höchstens 500 Zeichen)')}
            placeholder={t('na.platz', 'Schreib kurz, wer du bist …')}
            value={text}
            onChangeText={setText}
            maxLength={ANSCHREIBEN_MAX}
            style={stil.feld}
          />
          <Knopf
            titel={t('na.senden', 'Nachricht senden')}
            disabled={!text.trim()}
            laedt={laeuft}
            onPress={schreiben}
          />
          <Knopf
            leise
            titel={t('kh.hinzufuegen', 'Als Freund hinzufügen')}
            disabled={laeuft}
            onPress={befreunden(anfragen)}
          />
        </>
      )}
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
    </Karte>
  )
}

/** Nothing when the message was there already: its first reply may have been lost. */
const ersteNachricht = (worte: object): Promise<ErsteNachricht | undefined> =>
  api<ErsteNachricht>('/me/kontakte/nachricht', 'POST', worte).catch((fehler) => {
    if (fehler instanceof ApiFehler && fehler.status === 409) return undefined
    throw fehler
  })

function naeheres({ benutzername, gemeinsame_freunde: n = 0 }: Fund): string {
  const freunde =
    n === 1
      ? t('bn.gemeinsam_1', '1 gemeinsamer Freund')
      : n && t('bn.gemeinsam_n', '{n} gemeinsame Freunde', { n })
  return [benutzername && `@${benutzername}`, freunde].filter(Boolean).join(' · ')
}

const stil = StyleSheet.create({
  kopf: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m },
  worte: { flex: 1 },
  feld: { minHeight: 88, textAlignVertical: 'top' },
})
