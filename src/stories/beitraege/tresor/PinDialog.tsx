import { useState } from 'react'
import { verfuegbar } from '@/auth/schluessel/geraeteschluessel'
import { beweisen, eingelassenBeweisen } from '@/chats/schloss/beweisen'
import { fingerabdruckPruefen } from '@/platform/geraet/fingerabdruck'
import { verlustFragen } from '@/shell/ausgang/abmeldenFragen'
import { useTun } from '@/shell/daten/useTun'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { Dialog } from '@/shell/kit/blatt/Dialog'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { useAbmelden } from '@/shell/konto/useAbmelden'
import { t } from '@/shell/texte'
import { pinDa, pinPruefen, pinVergessen } from './pin'

/** How the private area can be opened right now. */
export interface Zugang {
  /** There is no PIN yet: the first one is set. */
  neu: boolean
  finger: boolean
}

export async function zugangFuer(konto: string): Promise<Zugang> {
  const neu = !(await pinDa(konto))
  return { neu, finger: !neu && (await verfuegbar()) }
}

interface Props {
  konto: string
  zugang: Zugang
  onZugang: (zugang: Zugang) => void
  onAuf: () => void
  onZu: () => void
}

const tuer = () => ({
  titel: t('sg.pin_vergessen', 'PIN vergessen?'),
  weg: '/me/beitraege/pin',
  ohneSperre: t(
    'sg.pin_ohne_sperre',
    'Richte auf deinem Handy zuerst eine Bildschirmsperre ein: Mit ihr setzt du die PIN zurück.',
  ),
})

const neuAnmeldenFragen = (): Promise<boolean> =>
  bestaetigen(
    t('sg.pin_vergessen', 'PIN vergessen?'),
    t('konto.logout', 'Abmelden'),
    t('sg.pin_neu_anmelden', 'Melde dich hier ab und wieder an: Danach legst du eine neue PIN fest.'),
  )

/** Asks for the PIN of the private area, or sets the first one. */
export function PinDialog({ konto, zugang, onZugang, onAuf, onZu }: Props) {
  const { neu, finger } = zugang
  const { tu, laeuft, fehler, setFehler } = useTun()
  const [pin, setPin] = useState('')
  const bereich = t('sg.mb_privat', 'Privat')
  const neuAnmelden = useAbmelden(async () => {
    if (!(await neuAnmeldenFragen()) || !(await verlustFragen())) return false
    await pinVergessen(konto)
    return true
  })

  const pruefen = () =>
    tu(async () => {
      setPin('')
      if (neu && !(await eingelassenBeweisen(tuer()))) return
      await pinPruefen(konto, pin)
      onAuf()
    })

  const mitFinger = async () => {
    if (await fingerabdruckPruefen(bereich, t('g.abbrechen', 'Abbrechen')).catch(() => false)) onAuf()
  }

  const vergessen = () =>
    tu(async () => {
      // Whoever signs in anew has proven it as well.
      const ohneCode = () => neuAnmelden().then(() => false)
      if (!(await beweisen({ ...tuer(), ohneCode }))) return
      await pinVergessen(konto)
      onZugang({ neu: true, finger: false })
    })

  return (
    <Dialog
      titel={
        neu ? t('sg.pin_neu', 'PIN für den privaten Bereich festlegen') : t('sg.pin_eingeben', 'PIN eingeben')
      }
      onZu={onZu}
    >
      {neu ? (
        <Schrift farbe="nebel">
          {t('sg.pin_neu_t', '4 bis 8 Ziffern. Sie bleibt nur auf diesem Gerät — VELUN kennt sie nicht.')}
        </Schrift>
      ) : null}
      <Eingabe
        autoFocus
        secureTextEntry
        aria-label={t('sg.pin_eingeben', 'PIN eingeben')}
        keyboardType="number-pad"
        autoComplete="off"
        value={pin}
        onChangeText={(text) => {
          setPin(text.replace(/\D/g, '').slice(0, 8))
          setFehler('')
        }}
        onSubmitEditing={pruefen}
      />
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
      <Knopf titel={t('sg.pin_ok', 'Öffnen')} laedt={laeuft} onPress={pruefen} />
      {finger ? (
        <Knopf
          leise
          icon="finger-print"
          titel={t('sg.pin_bio', 'Mit Fingerabdruck / Gesicht')}
          onPress={mitFinger}
        />
      ) : null}
      <Knopf leise titel={t('g.abbrechen', 'Abbrechen')} onPress={onZu} />
      {neu ? null : <Textknopf mittig titel={t('sg.pin_vergessen', 'PIN vergessen?')} onPress={vergessen} />}
    </Dialog>
  )
}
