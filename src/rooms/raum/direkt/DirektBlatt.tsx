import { useEffect, useState } from 'react'
import { CHAT_MAX_ZEICHEN } from '@/chats/grenzen'
import type { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { SelfieKnopf } from '@/shell/kit/SelfieKnopf'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { direktHost, type Ziel } from './direktSchreiben'

/** Writes to somebody from a room: they get a request, and a first message along with it. */
export function DirektBlatt() {
  const [ziel, setZiel] = useState<Ziel>()
  /** What was begun, by person: a tap beside the sheet closes it. */
  const [texte, setTexte] = useState<Record<string, string>>({})
  useEffect(() => direktHost(setZiel), [])
  const name = ziel?.name ?? ''
  return (
    <Blatt
      offen={ziel !== undefined}
      titel={t('pe.direkt_name', 'Direkt schreiben an {name}', { name })}
      onClose={() => setZiel(undefined)}
    >
      {ziel && (
        <Anfrage
          ziel={ziel}
          text={texte[ziel.userId] ?? ''}
          onText={(text) => setTexte((bisher) => ({ ...bisher, [ziel.userId]: text }))}
          onZu={() => setZiel(undefined)}
        />
      )}
    </Blatt>
  )
}

interface Props {
  ziel: Ziel
  text: string
  onText: (text: string) => void
  onZu: () => void
}

function Anfrage({ ziel: { raum, userId, name, anonym }, text, onText, onZu }: Props) {
  const [gesendet, setGesendet] = useState(false)
  const { tu, laeuft, fehler } = useTun()
  const { me } = useKonto()
  const [verwehrt, setVerwehrt] = useState(false)
  const gehen = useGehen()

  const senden = () =>
    tu(async () => {
      const felder = { raum, user_id: userId, text: text.trim() }
      const { status, match_id } = await api<{ status: string; match_id?: string }>(
        '/me/direkt-anfrage',
        'POST',
        felder,
      ).catch((grund: ApiFehler) => {
        setVerwehrt(grund.status === 403)
        throw grund
      })
      onText('')
      if (status !== 'chat' || !match_id) return setGesendet(true)
      onZu()
      gehen({ pathname: '/chat/[id]', params: { id: match_id, name, user: userId, foto: '' } })
    })

  return (
    <Blattrolle contentContainerStyle={{ gap: ABSTAND.l, paddingHorizontal: RAND, paddingTop: ABSTAND.m }}>
      {gesendet ? (
        <>
          <Hinweis
            art="ok"
            text={t(
              'pe.gesendet',
              'Sobald {name} annimmt, steht euer Chat unter «Chats». Bis dahin wartet deine Anfrage dort.',
              { name },
            )}
          />
          <Knopf
            titel={t('pe.zu_chats', 'Zu den Chats')}
            onPress={() => {
              onZu()
              gehen('/(tabs)/matches')
            }}
          />
          <Knopf leise titel={t('g.schliessen', 'Schliessen')} onPress={onZu} />
        </>
      ) : (
        <>
          <Schrift farbe="nebel">
            {t(
              'pe.direkt_text',
              '{name} bekommt zuerst eine Anfrage. Erst wenn {name} annimmt, seid ihr im Chat — bis dahin geht eine erste Nachricht mit.',
              { name },
            )}
          </Schrift>
          {anonym && (
            <Hinweis
              art="info"
              text={t(
                'pe.direkt_anonym',
                'Im Raum bist du anonym. Die Anfrage zeigt {name} deinen Namen und dein Profil.',
                { name },
              )}
            />
          )}
          <Eingabe
            multiline
            placeholder={t('pe.erste_platz', 'Deine erste Nachricht (freiwillig)')}
            value={text}
            maxLength={CHAT_MAX_ZEICHEN}
            onChangeText={onText}
          />
          {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
          {fehler && verwehrt && me?.selfie_verifiziert === false ? <SelfieKnopf vorher={onZu} /> : null}
          <Knopf titel={t('pe.senden', 'Anfrage senden')} laedt={laeuft} onPress={senden} />
        </>
      )}
    </Blattrolle>
  )
}
