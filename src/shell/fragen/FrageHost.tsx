import { useState, useSyncExternalStore } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Daneben } from '../kit/blatt/Daneben'
import { Schicht } from '../kit/blatt/Schicht'
import { Eingabe } from '../kit/feld/Eingabe'
import { Knopf } from '../kit/Knopf'
import { Schrift } from '../kit/Schrift'
import { TastaturRaum } from '../kit/seite/TastaturRaum'
import { F, R } from '../thema'
import { type Antwort, type Frage, fragenHoeren, offeneFragen } from './frage'

/** Shows what `fragen` asks, above every sheet and screen. */
export function FrageHost() {
  const frage = useSyncExternalStore(fragenHoeren, offeneFragen)[0]
  // Mounted with its question only: the layer opened last lies on top.
  return frage ? <Dialog key={frage.nummer} frage={frage.frage} antworten={frage.antworten} /> : null
}

interface Props {
  frage: Frage
  antworten: (antwort: Antwort | null) => void
}

function Dialog({ frage: { titel, text, knoepfe, feld }, antworten }: Props) {
  const [eingabe, setEingabe] = useState(feld?.wert ?? '')
  const abbrechen = () => antworten(null)
  const waehlen = (wahl = knoepfe[0]?.wahl ?? '') => antworten({ wahl, text: eingabe })

  return (
    <Schicht name={titel} onZu={abbrechen}>
      <TastaturRaum unten={0} style={stil.grund}>
        <Daneben onZu={abbrechen} />
        {/* It takes the focus itself, so that a further Enter answers nothing by mistake. */}
        <View
          role="alertdialog"
          aria-modal
          aria-label={titel}
          tabIndex={-1}
          style={[stil.dialog, { backgroundColor: F.pflaume, borderColor: F.linie }]}
        >
          <ScrollView contentContainerStyle={stil.inhalt} keyboardShouldPersistTaps="handled">
            <Schrift role="heading" art="blatt">
              {titel}
            </Schrift>
            {text ? <Schrift farbe="nebel">{text}</Schrift> : null}
            {feld ? (
              <Eingabe
                label={feld.label}
                value={eingabe}
                onChangeText={setEingabe}
                placeholder={feld.platzhalter}
                secureTextEntry={feld.geheim}
                maxLength={feld.max}
                onSubmitEditing={() => waehlen()}
                autoFocus
              />
            ) : null}
            <View style={stil.knoepfe}>
              {knoepfe.map(({ wahl, titel, icon, art = 'haupt' }) => (
                <Knopf
                  key={wahl}
                  titel={titel}
                  icon={icon}
                  leise={art !== 'haupt'}
                  style={art === 'gefahr' ? { borderColor: F.rot, borderWidth: 1 } : undefined}
                  onPress={() => waehlen(wahl)}
                />
              ))}
            </View>
          </ScrollView>
        </View>
      </TastaturRaum>
    </Schicht>
  )
}

const stil = StyleSheet.create({
  grund: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 20,
    backgroundColor: 'rgba(10,4,14,.72)',
  },
  dialog: { width: '100%', maxWidth: 420, maxHeight: '90%', borderRadius: R.gross, borderWidth: 1 },
  inhalt: { padding: 20, gap: 12 },
  knoepfe: { gap: 10, marginTop: 4 },
})
