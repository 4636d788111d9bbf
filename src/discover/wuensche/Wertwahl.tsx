import { StyleSheet, View } from 'react-native'
import type { Wunschauswahl } from '@/profile/typen'
import { Pille } from '@/shell/kit/feld/Pille'
import { Skala } from '@/shell/kit/feld/Skala'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { umgeschaltet } from '@/shell/umgeschaltet'
import { auswahlFuer, type Kriterium } from './kriterien'
import { Stepper } from './Stepper'
import { alsSpanne, GROESSE, type Spanne, type Wert } from './wunsch'

interface Props {
  kriterium: Kriterium
  katalog: Wunschauswahl
  wert: Wert
  /** Makes the new value of the one that holds by then: quick taps build on each other. */
  onChange: (schritt: (wert: Wert) => Wert) => void
}

/** Where a value is chosen, in the way that its kind needs. */
export function Wertwahl({ kriterium, katalog, wert, onChange }: Props) {
  if (kriterium.art === 'skala') {
    const [links, rechts] = kriterium.enden?.() ?? []
    return (
      <Skala
        wert={typeof wert === 'number' ? wert : null}
        onChange={(zahl) => onChange(() => zahl)}
        links={links}
        rechts={rechts}
      />
    )
  }
  if (kriterium.art === 'spanne') {
    const { von, bis } = alsSpanne(wert)
    const aendern = (welches: keyof Spanne) => (schritt: (zahl: number) => number) =>
      onChange((bisher) => {
        const spanne = alsSpanne(bisher)
        return { ...spanne, [welches]: schritt(spanne[welches]) }
      })
    return (
      <View style={stil.spanne}>
        <Stepper
          label={t('app.von', 'von')}
          einheit="cm"
          wert={von}
          min={GROESSE.min}
          max={bis}
          onChange={aendern('von')}
        />
        <Stepper
          label={t('app.bis', 'bis')}
          einheit="cm"
          wert={bis}
          min={von}
          max={GROESSE.max}
          onChange={aendern('bis')}
        />
      </View>
    )
  }
  const mehrere = kriterium.art === 'mehrere'
  const gewaehlt = [wert ?? []].flat().map(String)
  const tippen = (option: string) =>
    onChange((bisher) => {
      const schon = [bisher ?? []].flat().map(String)
      if (mehrere) return umgeschaltet(schon, option)
      return schon.includes(option) ? null : option
    })
  return (
    <View role={mehrere ? 'group' : 'radiogroup'} style={stil.pillen}>
      {auswahlFuer(kriterium, katalog).map(([option, text]) => (
        <Pille
          key={option}
          text={text}
          rolle={mehrere ? 'checkbox' : 'radio'}
          an={gewaehlt.includes(option)}
          onPress={() => tippen(option)}
        />
      ))}
    </View>
  )
}

const stil = StyleSheet.create({
  spanne: { gap: ABSTAND.m },
  pillen: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
})
