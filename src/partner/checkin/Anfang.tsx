import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { WEBSITE } from '@/shell/daten/einstellungen'
import { website } from '@/shell/daten/website'
import { Codeleser } from '@/shell/kit/bild/Codeleser'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND, TIPP } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { Gutscheine } from '../typen'

interface Props {
  gutscheine?: Gutscheine
  laeuft: boolean
  onText: (text: string) => void
  /** The camera tells of one code again and again. */
  onGesehen: (text: string) => void
  onOeffnen: (id: string) => void
}

/** Reads a business's code, or takes its link; below lie the vouchers that still hold. */
export function Anfang({ gutscheine, laeuft, onText, onGesehen, onOeffnen }: Props) {
  const [link, setLink] = useState('')
  const gueltige = gutscheine?.checkins?.filter(({ gueltig }) => gueltig) ?? []

  return (
    <>
      <Karte titel={t('app.ci_titel', 'Partner-Check-in')} icon="qr-code">
        <Codeleser
          onCode={onGesehen}
          ohne={t(
            'app.ci_kamera',
            'Zum Scannen braucht die App die Kamera. Du kannst den Link vom QR auch unten einfügen.',
          )}
        >
          <Schrift art="neben" farbe="nebel">
            {t('app.ci_scannen', 'Richte die Kamera auf den VELUN-QR beim Partner.')}
          </Schrift>
        </Codeleser>
        <Eingabe
          label={t('app.ci_link', 'Link vom QR')}
          placeholder={`${website(WEBSITE)}/checkin/…`}
          value={link}
          onChangeText={setLink}
          onSubmitEditing={() => link.trim() && onText(link)}
          inputMode="url"
          autoCapitalize="none"
          autoCorrect={false}
        />
        <Knopf titel={t('g.weiter', 'Weiter')} disabled={!link.trim()} onPress={() => onText(link)} />
      </Karte>
      {gueltige.length ? (
        <Karte titel={t('abu.gutscheine', 'Meine Gutscheine')} icon="gift">
          {gueltige.map(({ id, partner, ort, vorteil }) => (
            <Tippflaeche
              key={id}
              role="button"
              disabled={laeuft}
              onPress={() => onOeffnen(id)}
              style={stil.gutschein}
            >
              <Schrift staerke={700}>{partner}</Schrift>
              <Schrift art="neben" farbe="nebel">
                {vorteil || ort}
              </Schrift>
            </Tippflaeche>
          ))}
        </Karte>
      ) : null}
    </>
  )
}

const stil = StyleSheet.create({
  gutschein: { justifyContent: 'center', minHeight: TIPP, paddingVertical: ABSTAND.xs },
})
