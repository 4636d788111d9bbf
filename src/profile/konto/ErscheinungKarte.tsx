import { use } from 'react'
import { StyleSheet, View } from 'react-native'
import { ThemaCtx } from '@/shell/aussehen/ThemaCtx'
import { Chip } from '@/shell/kit/feld/Chip'
import { Karte } from '@/shell/kit/Karte'
import { t } from '@/shell/texte'
import type { Thema } from '@/shell/thema'

export function ErscheinungKarte() {
  const { thema, setzen } = use(ThemaCtx)
  const wahl: [Thema, string][] = [
    ['dunkel', t('app.dunkel', 'Dunkel')],
    ['hell', t('app.hell', 'Hell')],
    ['system', t('app.wie_handy', 'Wie das Handy')],
  ]
  return (
    <Karte titel={t('app.erscheinung', 'Erscheinungsbild')} icon="contrast">
      <View role="radiogroup" style={stil.chips}>
        {wahl.map(([wert, text]) => (
          <Chip key={wert} rolle="radio" text={text} an={wert === thema} onPress={() => setzen(wert)} />
        ))}
      </View>
    </Karte>
  )
}

const stil = StyleSheet.create({ chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } })
