import { use } from 'react'
import { StyleSheet } from 'react-native'
import { ThemaCtx } from '@/shell/aussehen/ThemaCtx'
import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { Chipwahl } from '@/shell/kit/feld/Chipwahl'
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
      <Chipwahl werte={wahl} wert={thema} onWahl={setzen} />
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
  mehr: { alignSelf: 'flex-start' },
})
