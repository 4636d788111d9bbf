import { useTheme } from 'expo-router'
import type { ReactElement } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'

interface Schirm {
  options: { presentation?: string; contentStyle?: ViewStyle }
  render: () => ReactElement
}

interface Props {
  state: { index: number; routes: { key: string }[] }
  descriptors: Record<string, Schirm>
  /** It is drawn ahead of time, behind all others. */
  isPreloaded: (key: string) => boolean
}

/** One screen over the other, as a browser needs it. The router asks for this name. */
export function NativeStackView({ state, descriptors, isPreloaded }: Props) {
  const backgroundColor = useTheme().colors.background
  const durchsichtig = (key?: string) =>
    key !== undefined && descriptors[key]?.options.presentation === 'transparentModal'
  const offene = state.routes.filter(({ key }) => !isPreloaded(key)).map(({ key }) => key)
  const vorn = state.routes[state.index]?.key
  return (
    <View style={stil.alle}>
      {state.routes.map(({ key }) => {
        const schirm = descriptors[key]
        const zuSehen = key === vorn || durchsichtig(offene[offene.indexOf(key) + 1])
        return (
          <View
            key={key}
            {...{ inert: key !== vorn }}
            style={[
              StyleSheet.absoluteFill,
              { display: zuSehen && !isPreloaded(key) ? 'flex' : 'none' },
              !durchsichtig(key) && { backgroundColor },
              schirm?.options.contentStyle,
            ]}
          >
            {schirm?.render()}
          </View>
        )
      })}
    </View>
  )
}

const stil = StyleSheet.create({ alle: { flex: 1 } })
