import { StyleSheet, View } from 'react-native'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { angabe, t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import type { Verstanden as Eines } from '../typen'
import { feldName, gespraechWertText } from './feldname'

interface Props {
  offen: readonly Eines[]
  onWahl: (eines: Eines, ok: boolean) => void
}

/** What Pimo has understood: nothing of it is written before the member says yes. */
export function Verstanden({ offen, onWahl }: Props) {
  if (!offen.length) return null
  return (
    <View style={[stil.kasten, { borderColor: F.linie, backgroundColor: F.pflaume }]}>
      <Schrift role="heading" aria-level={2} art="neben" staerke={700}>
        {t('app.stimmt_das', 'Ich habe verstanden — stimmt das?')}
      </Schrift>
      {offen.map((eines) => {
        const text = angabe(feldName(eines.feld), gespraechWertText(eines))
        return (
          <View key={eines.feld} role="group" aria-label={text} style={stil.zeile}>
            <Schrift art="neben" style={stil.text}>
              {text}
            </Schrift>
            <View style={stil.knoepfe}>
              <Knopf
                klein
                leise
                titel={t('app.stimmt', 'Stimmt')}
                icon="checkmark"
                onPress={() => onWahl(eines, true)}
              />
              <Knopf klein leise titel={t('app.nein', 'Nein')} onPress={() => onWahl(eines, false)} />
            </View>
          </View>
        )
      })}
    </View>
  )
}

const stil = StyleSheet.create({
  kasten: { gap: ABSTAND.m, padding: ABSTAND.l, borderWidth: 1, borderRadius: R.mittel },
  zeile: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: ABSTAND.s },
  text: { flexGrow: 1, flexShrink: 1, flexBasis: 140 },
  knoepfe: { flexDirection: 'row', gap: ABSTAND.s },
})
