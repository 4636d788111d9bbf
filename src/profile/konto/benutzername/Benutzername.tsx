import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { teilen } from '@/platform/teilen/teilen'
import { api } from '@/shell/daten/api'
import { nacheinander } from '@/shell/daten/senden/nacheinander'
import { useAendern } from '@/shell/daten/useAendern'
import { type Datensatz, useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Strichcode } from '@/shell/kit/bild/Strichcode'
import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { kopieren } from '@/shell/kopieren'
import { ABSTAND } from '@/shell/masse'
import { datumText } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import type { BenutzernameStand } from '../../typen'
import { Auffindbar } from './Auffindbar'
import { istAnders } from './atName'

const WEG = '/me/benutzername'

const kopf = () => ({ name: 'name', titel: t('bn.titel', 'Dein @Name'), icon: 'at' }) as const

/** The name by which friends find the member. */
export function Benutzername() {
  const satz = useDaten<BenutzernameStand>(WEG)
  if (satz.laedt) return <Faltkarte {...kopf()} />
  return satz.daten ? <Felder satz={satz} stand={satz.daten} /> : null
}

function Felder({ satz, stand }: { satz: Datensatz<BenutzernameStand>; stand: BenutzernameStand }) {
  const { benutzername, link, aenderbar_ab, vorgeschlagen } = stand
  const { tu, laeuft, fehler, setFehler } = useTun()
  const { aendern } = useAendern(satz, setFehler)
  const [eingabe, setEingabe] = useState(benutzername)
  const [qr, setQr] = useState('')
  const [meldung, setMeldung] = useState('')
  const anders = istAnders(eingabe, benutzername)

  /** What it did is said once it is done. */
  function tun(aktion: () => Promise<string | undefined>) {
    setMeldung('')
    return tu(async () => setMeldung((await aktion()) ?? ''))
  }

  const kopiert = () => t('bn.kopiert', 'Kopiert ✓')

  const weitergeben = () =>
    tun(async () => {
      const text = t('bn.teilen_text', 'Finde mich auf VELUN: @{name}', { name: benutzername })
      // Whoever closes the sheet has changed their mind.
      const wie = await teilen(`${text} ${link}`).catch(() => undefined)
      return wie === 'kopiert' ? kopiert() : undefined
    })

  const qrZeigen = () =>
    tun(async () => {
      setQr(qr ? '' : (await api<{ qr: string }>('/me/benutzername?qr=1')).qr)
      return undefined
    })

  const speichern = () =>
    tun(async () => {
      // In turn with the switches below: each reply is the whole record.
      const neu = await nacheinander(WEG, () =>
        api<BenutzernameStand>(WEG, 'PUT', { benutzername: eingabe.trim() }),
      )
      await satz.ersetzen(() => neu)
      setEingabe(neu.benutzername)
      setQr('')
      return t('bn.gespeichert', 'Gespeichert ✓')
    })

  return (
    <Faltkarte {...kopf()} stand={`@${benutzername}`}>
      <Schrift selectable art="blatt">
        @{benutzername}
      </Schrift>
      <Schrift art="neben" farbe="nebel">
        {t(
          'bn.text',
          'So finden dich Freunde auf VELUN: Sie tippen deinen @Namen ins Suchfeld der Chats oder scannen deinen QR-Code.',
        )}
      </Schrift>
      <View style={stil.knoepfe}>
        <Knopf
          klein
          leise
          icon="copy-outline"
          titel={t('bn.kopieren', 'Kopieren')}
          onPress={() => tun(() => kopieren(`@${benutzername}`).then(kopiert))}
        />
        <Knopf klein leise icon="share-outline" titel={t('bn.teilen', 'Teilen')} onPress={weitergeben} />
        <Knopf klein leise icon="qr-code-outline" titel={t('bn.qr', 'QR-Code')} onPress={qrZeigen} />
      </View>
      {qr ? <Strichcode bild={qr} /> : null}
      <View style={aenderbar_ab ? stil.fest : undefined}>
        <Eingabe
          label={t('bn.aendern', '@Name ändern')}
          value={eingabe}
          onChangeText={setEingabe}
          onSubmitEditing={() => anders && speichern()}
          editable={!aenderbar_ab}
          maxLength={25}
          autoCapitalize="none"
          autoCorrect={false}
        />
      </View>
      <Schrift art="klein" farbe="nebel">
        {aenderbar_ab
          ? t('bn.ab', 'Wieder änderbar ab {datum}.', { datum: datumText(aenderbar_ab) })
          : [
              vorgeschlagen &&
                t(
                  'bn.vorschlag',
                  'Vorschlag aus deinem Namen — die erste Änderung ist frei, danach alle 30 Tage.',
                ),
              t(
                'bn.regel',
                '3–24 Zeichen: a–z, 0–9, Punkt und Unterstrich. Danach kannst du ihn alle 30 Tage ändern.',
              ),
            ]
              .filter(Boolean)
              .join(' ')}
      </Schrift>
      {aenderbar_ab ? null : (
        <Knopf
          klein
          leise={!anders}
          titel={t('g.speichern', 'Speichern')}
          disabled={!anders || laeuft}
          onPress={speichern}
          style={stil.speichern}
        />
      )}
      <Auffindbar
        stand={stand}
        setzen={(wahl) => {
          setMeldung('')
          return aendern(() => api('/me/benutzername/auffindbar', 'PUT', wahl))
        }}
      />
      <Platz luecke={10}>
        {fehler ? (
          <Hinweis art="fehler" text={fehler} />
        ) : meldung ? (
          <Schrift farbe="minze" staerke={700} art="neben" aria-live="polite">
            {meldung}
          </Schrift>
        ) : null}
      </Platz>
    </Faltkarte>
  )
}

const stil = StyleSheet.create({
  knoepfe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
  fest: { opacity: 0.6 },
  speichern: { alignSelf: 'flex-start' },
})
