import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Chip } from '@/shell/kit/feld/Chip'
import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND, RAND, TIPP } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import type { Themenraeume } from '../typen'

interface Props extends Pick<Themenraeume, 'raeume' | 'kategorien'> {
  /** Open from the start, for whoever has no room yet. */
  anfangs: boolean
  onThema: (raum: string) => void
}

/** Every topic there is, to be ticked. */
export function AlleThemen({ raeume, kategorien, anfangs, onThema }: Props) {
  // Ticking the first one must not close what one is choosing from.
  const [offen, setOffen] = useState(anfangs)
  return (
    <View style={stil.rand}>
      <Tippflaeche role="button" aria-expanded={offen} onPress={() => setOffen(!offen)} style={stil.kopf}>
        <Schrift art="blatt" style={stil.titel}>
          {t('ui.alle_themen', 'Alle Themen')}
        </Schrift>
        <Icon name={offen ? 'chevron-up' : 'chevron-down'} size={22} color={F.nebel} />
      </Tippflaeche>
      {offen && (
        <>
          <Schrift art="neben" farbe="nebel">
            {t(
              'raum.text',
              'Kreuz an, was du wirklich suchst. Wer denselben Raum nicht angekreuzt hat, sieht weder den Raum noch, dass du drin bist. Angezeigt wird nur, was ihr beide angekreuzt habt. Braucht ein verifiziertes Gesicht.',
            )}
          </Schrift>
          {Object.entries(kategorien).map(([kategorie, themen]) => (
            <View key={kategorie} style={stil.gruppe}>
              <Schrift role="heading" aria-level={3} art="neben" staerke={700}>
                {t(`kat.${kategorie}`, kategorie)}
              </Schrift>
              <View style={stil.chips}>
                {themen.map((raum) => {
                  const thema = raeume[raum]
                  const name = t(`raum.${raum}`, raum)
                  return (
                    thema && (
                      <Chip
                        key={raum}
                        text={thema.warn ? `🔒 ${name}` : name}
                        an={thema.aktiv}
                        onPress={() => onThema(raum)}
                      />
                    )
                  )
                })}
              </View>
            </View>
          ))}
        </>
      )}
    </View>
  )
}

const stil = StyleSheet.create({
  rand: { gap: ABSTAND.l, paddingHorizontal: RAND, paddingTop: ABSTAND.l },
  kopf: { flexDirection: 'row', alignItems: 'center', minHeight: TIPP },
  titel: { flex: 1 },
  gruppe: { gap: ABSTAND.s },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
})
