import type { ReactNode } from 'react'
import { Pressable, ScrollView, StyleSheet, Text, useWindowDimensions } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Schicht } from '@/shell/kit/blatt/Schicht'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'

interface Props {
  offen: boolean
  onZu: () => void
  children: ReactNode
}

/** A list of actions that hangs from the right end of a chat's header. */
export function Menue({ offen, onZu, children }: Props) {
  const { height } = useWindowDimensions()
  const { top } = useSafeAreaInsets()
  return (
    <Schicht offen={offen} onZu={onZu}>
      <ScrollView
        role="menu"
        style={[
          stil.liste,
          { top: top + 54, maxHeight: height - 120, backgroundColor: F.pflaume, borderColor: F.linie },
        ]}
      >
        {children}
      </ScrollView>
      {/* Last, so that keyboard focus starts in the list. */}
      <Pressable
        aria-label={t('g.schliessen', 'Schliessen')}
        onPress={onZu}
        style={[StyleSheet.absoluteFill, stil.grund]}
      />
    </Schicht>
  )
}

interface ZeileProps {
  text: string
  onPress: () => void
  gefahr?: boolean
}

export function MenueZeile({ text, onPress, gefahr }: ZeileProps) {
  return (
    <Pressable
      role="menuitem"
      onPress={onPress}
      style={({ pressed }) => [stil.zeile, pressed && { backgroundColor: F.pflaumeHell }]}
    >
      <Text numberOfLines={1} style={[stil.text, { color: gefahr ? F.rot : F.milch }]}>
        {text}
      </Text>
    </Pressable>
  )
}

const stil = StyleSheet.create({
  grund: { backgroundColor: 'rgba(10,4,14,.5)' },
  liste: {
    position: 'absolute',
    zIndex: 1,
    right: 8,
    width: 280,
    maxWidth: '90%',
    flexGrow: 0,
    borderRadius: R.mittel,
    borderWidth: 1,
  },
  zeile: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 16 },
  text: { fontSize: 16 },
})
