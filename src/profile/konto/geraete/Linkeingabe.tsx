import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { verknuepfcode } from '@/auth/geraet/verknuepfcode'
import { WEBSITE } from '@/shell/daten/einstellungen'
import { website } from '@/shell/daten/website'
import { Codeleser } from '@/shell/kit/bild/Codeleser'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'

interface Props {
  laeuft: boolean
  /** Gets a link of the website's alone. */
  onLink: (link: string) => void
  onFehler: (fehler: string) => void
  onZu: () => void
}

/** Takes the link that the computer shows: by the camera, or typed. */
export function Linkeingabe({ laeuft, onLink, onFehler, onZu }: Props) {
  const [link, setLink] = useState('')
  const seite = website(WEBSITE)

  /** Nobody types what a browser leaves out. */
  const getippt = () => lesen(link.includes('://') ? link : `${WEBSITE.split('//')[0]}//${link.trim()}`)

  function lesen(text: string) {
    if (verknuepfcode(text, WEBSITE)) return onLink(text.trim())
    onFehler(t('wn.app_fremd', 'Dieser QR-Code ist nicht von VELUN. Scanne nur auf {seite}.', { seite }))
  }

  return (
    <Karte titel={t('wn.app_verknuepfen', 'Gerät verknüpfen')} icon="qr-code">
      <Schrift art="neben" farbe="nebel">
        {t('wn.app_scannen', 'Öffne am Computer {seite}/login und halte die Kamera auf den QR-Code dort.', {
          seite,
        })}
      </Schrift>
      <Codeleser onCode={lesen} ohne={t('wn.app_kamera', 'Zum Scannen braucht die App die Kamera.')} />
      <Eingabe
        label={t('wn.app_link', 'Oder füge den Link ein, der unter dem QR-Code steht')}
        placeholder={`${seite}/v/…`}
        value={link}
        onChangeText={setLink}
        onSubmitEditing={getippt}
        inputMode="url"
        autoCapitalize="none"
        autoCorrect={false}
      />
      <Knopf titel={t('g.weiter', 'Weiter')} disabled={!link.trim()} laedt={laeuft} onPress={getippt} />
      <Knopf klein leise titel={t('g.abbrechen', 'Abbrechen')} onPress={onZu} style={stil.knopf} />
    </Karte>
  )
}

const stil = StyleSheet.create({
  knopf: { alignSelf: 'flex-start' },
})
