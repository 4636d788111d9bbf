import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Dialog } from '../kit/blatt/Dialog'
import { Eingabe } from '../kit/feld/Eingabe'
import { Hinweis } from '../kit/Hinweis'
import { Knopf } from '../kit/Knopf'
import { Schrift } from '../kit/Schrift'
import { t } from '../texte'
import { F } from '../thema'
import type { Antwort, Frage } from './frage'

interface Props {
  frage: Frage
  antworten: (antwort: Antwort | null) => void
}

/** One question of `fragen`, until it is answered. */
export function Gefragt({ frage: { titel, text, fehler, knoepfe, feld }, antworten }: Props) {
  const [eingabe, setEingabe] = useState(feld?.wert ?? '')
  const abbrechen = () => antworten(null)
  const waehlen = (wahl = knoepfe[0]?.wahl ?? '') => antworten({ wahl, text: eingabe })

  return (
    <Dialog frage titel={titel} onZu={abbrechen}>
      {text ? <Schrift farbe="nebel">{text}</Schrift> : null}
      {feld ? (
        <Eingabe
          label={feld.label}
          value={eingabe}
          onChangeText={setEingabe}
          placeholder={feld.platzhalter}
          secureTextEntry={feld.geheim}
          inputMode={feld.ziffern ? 'numeric' : 'text'}
          maxLength={feld.max}
          onSubmitEditing={() => waehlen()}
          autoFocus
        />
      ) : null}
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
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
        {/* Who is asked to write something sees how to let it be. */}
        {feld && knoepfe.length === 1 ? (
          <Knopf leise titel={t('g.abbrechen', 'Abbrechen')} onPress={abbrechen} />
        ) : null}
      </View>
    </Dialog>
  )
}

const stil = StyleSheet.create({ knoepfe: { gap: 10, marginTop: 4 } })
