import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Farbwahl } from '@/media/editor/Farbwahl'
import { Wahlchip } from '@/media/editor/Wahlchip'
import { textmass } from '@/media/kreativ/story/masse'
import type { Storytext } from '@/media/kreativ/story/typen'
import { FARBEN } from '@/media/overlay/farben'
import { Schicht } from '@/shell/kit/blatt/Schicht'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Knopf } from '@/shell/kit/Knopf'
import { TastaturRaum } from '@/shell/kit/seite/TastaturRaum'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'

const GROESSEN = [
  ['S', 0.7],
  ['M', 1],
  ['L', 1.5],
  ['XL', 2.2],
] as const

type Worte = Omit<Storytext, 'x' | 'y'>

interface Props {
  /** The text that is changed; undefined for a new one. */
  text?: Storytext
  onFertig: (worte: Worte) => void
}

/** Writes on the picture: whatever closes it keeps what was written. */
export function TextBlatt({ text: bisher, onFertig }: Props) {
  const [worte, setWorte] = useState<Worte>(bisher ?? { text: '', farbe: FARBEN[0], groesse: 1 })
  const { text, farbe, groesse } = worte
  const setzen = (neu: Partial<Worte>) => setWorte({ ...worte, ...neu })
  const fertig = () => onFertig({ text, farbe, groesse })
  const platz = t('ui.st_text_platz', 'Schreib etwas …')
  // As on the picture, where its longest word stays whole.
  const { fontSize } = textmass({ text, groesse })
  const schrift = { color: farbe, fontSize, lineHeight: 1.25 * fontSize }
  return (
    <Schicht name={platz} onZu={fertig}>
      <View
        style={[stil.grund, farbe === DUNKEL && stil.hell, { paddingTop: useSafeAreaInsets().top + RAND }]}
      >
        <TastaturRaum style={stil.spalte}>
          <View style={stil.mitte}>
            <Eingabe
              autoFocus
              multiline
              placeholder={platz}
              maxLength={200}
              value={text}
              onChangeText={(neu) => setzen({ text: neu })}
              style={[stil.feld, schrift]}
            />
          </View>
          <View style={stil.wahl}>
            <Farbwahl farbe={farbe} onWahl={(neu) => setzen({ farbe: neu })} />
            <View style={stil.groessen}>
              {GROESSEN.map(([name, wert]) => (
                <Wahlchip
                  key={name}
                  text={name}
                  an={wert === groesse}
                  onPress={() => setzen({ groesse: wert })}
                />
              ))}
            </View>
          </View>
          <Knopf titel={t('ui.fertig', 'Fertig')} onPress={fertig} style={stil.fertig} />
        </TastaturRaum>
      </View>
    </Schicht>
  )
}

/** On the dark ground nobody would see what they write in it. */
const DUNKEL = FARBEN[5]

const stil = StyleSheet.create({
  grund: { flex: 1, backgroundColor: 'rgba(10,4,14,.88)' },
  hell: { backgroundColor: 'rgba(214,204,222,.94)' },
  spalte: {
    width: '100%',
    maxWidth: 560,
    alignSelf: 'center',
    gap: ABSTAND.m,
    paddingHorizontal: RAND,
  },
  mitte: { flex: 1, justifyContent: 'center' },
  feld: { borderWidth: 0, backgroundColor: 'transparent', fontWeight: '800', textAlign: 'center' },
  fertig: { marginBottom: ABSTAND.l },
  wahl: { gap: ABSTAND.s, padding: ABSTAND.s, borderRadius: 20, backgroundColor: 'rgba(10,4,14,.8)' },
  groessen: { flexDirection: 'row', justifyContent: 'center', gap: ABSTAND.s },
})
