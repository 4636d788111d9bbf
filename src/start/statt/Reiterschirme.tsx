import type { BottomTabBarProps } from 'expo-router/js-tabs'
import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'

interface Props extends BottomTabBarProps {
  tabBar: (leiste: BottomTabBarProps) => ReactElement
}

/** The tabs that have been opened, the present one in front, above their bar. The router asks for this name. */
export function BottomTabView({ tabBar, ...leiste }: Props) {
  const { state, descriptors } = leiste
  return (
    <View style={stil.ganz}>
      <View style={stil.schirme}>
        {state.routes.map(({ key }, i) => {
          const schirm = descriptors[key]
          // Nobody has opened it yet.
          if (schirm?.route.key === undefined) return null
          const vorn = i === state.index
          return (
            <View
              key={key}
              {...{ inert: !vorn }}
              style={[StyleSheet.absoluteFill, { zIndex: vorn ? 0 : -1 }, schirm.options.sceneStyle]}
            >
              {schirm.render()}
            </View>
          )
        })}
      </View>
      {tabBar(leiste)}
    </View>
  )
}

const stil = StyleSheet.create({ ganz: { flex: 1 }, schirme: { flex: 1, overflow: 'hidden' } })
