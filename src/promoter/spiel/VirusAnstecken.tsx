import { StyleSheet, View } from 'react-native'
import { webseiteOeffnen } from '@/platform/app/webseite'
import { teilen } from '@/platform/teilen/teilen'
import { useEinfach } from '@/shell/einfach/einfach'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { useAus } from './ausgeblendet'
import { useMeinLink } from './useMeinLink'
import { VirusKopfKnopf } from './VirusKopfKnopf'

/** Asks the member to pass the app on, and counts who came. */
export function VirusAnstecken() {
  const link = useMeinLink()
  const [aus, ausSetzen] = useAus()
  const einfach = useEinfach()
  // Simple mode has no room for it in the header.
  if (aus && einfach) return <VirusKopfKnopf />
  if (!link?.texte.karte_titel || aus !== false) return null
  const { whatsapp, text, angesteckt = 0, texte } = link
  const weitergeben = () => teilen(text).catch(() => undefined)
  return (
    <Karte>
      <View style={stil.kopf}>
        <Schrift role="heading" aria-level={2} art="blatt" style={stil.titel}>
          {`🦠 ${texte.karte_titel}`}
        </Schrift>
        <Rundknopf icon="close" label={texte.karte_aus ?? '✕'} onPress={() => ausSetzen(true)} />
      </View>
      <Schrift art="neben" farbe="nebel">
        {texte.karte_text}
      </Schrift>
      <View style={stil.knoepfe}>
        <Knopf
          klein
          leise
          icon="logo-whatsapp"
          titel={texte.karte_whatsapp ?? 'WhatsApp'}
          onPress={() => webseiteOeffnen(whatsapp).catch(weitergeben)}
          style={stil.whatsapp}
        />
        <Knopf klein leise icon="share-social-outline" titel={texte.teilen ?? ''} onPress={weitergeben} />
      </View>
      <Schrift art="neben" staerke={700}>
        {texte.karte_zaehler?.replaceAll('{n}', String(angesteckt))}
      </Schrift>
    </Karte>
  )
}

const stil = StyleSheet.create({
  kopf: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s },
  titel: { flex: 1 },
  whatsapp: { borderColor: '#25d366' },
  knoepfe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
})
