import { use } from 'react'
import { StyleSheet, View } from 'react-native'
import { ThemaCtx } from '@/shell/aussehen/ThemaCtx'
import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { Chip } from '@/shell/kit/feld/Chip'
import { Knopf } from '@/shell/kit/Knopf'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { t } from '@/shell/texte'
import type { Thema } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import { PimoFigurSchalter } from './PimoFigurSchalter'

export function ErscheinungKarte() {
  const { thema, setzen } = use(ThemaCtx)
  const gehen = useGehen()
  const waehlbar = useFunktionen().an('darstellung_waehlen')
  const wahl: [Thema, string][] = [
    ['dunkel', t('app.dunkel', 'Dunkel')],
    ['hell', t('app.hell', 'Hell')],
    ['system', t('app.wie_handy', 'Wie das Handy')],
  ]
  return (
    <Faltkarte
      name="erscheinung"
      titel={t('app.erscheinung', 'Erscheinungsbild')}
      icon="contrast"
      stand={wahl.find(([wert]) => wert === thema)?.[1]}
    >
      <View role="radiogroup" style={stil.chips}>
        {wahl.map(([wert, text]) => (
          <Chip key={wert} rolle="radio" text={text} an={wert === thema} onPress={() => setzen(wert)} />
        ))}
      </View>
      {waehlbar ? (
        <Knopf
          klein
          leise
          icon="color-palette-outline"
          titel={t('ds.knopf', 'Darstellung & Farben')}
          onPress={() => gehen('/darstellung')}
          style={stil.mehr}
        />
      ) : null}
      <PimoFigurSchalter />
    </Faltkarte>
  )
}

const stil = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  mehr: { alignSelf: 'flex-start' },
})
