import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon, type IconName } from '@/shell/kit/Icon'
import { Karte } from '@/shell/kit/Karte'
import { Schrift } from '@/shell/kit/Schrift'
import { F } from '@/shell/thema'

interface Props {
  titel: string
  icon: IconName
  children: ReactNode
}

/** Rows of settings that belong together. */
export function Abschnitt({ titel, icon, children }: Props) {
  return (
    <View style={stil.abschnitt}>
      <View style={stil.kopf}>
        <Icon name={icon} size={16} color={F.korallText} />
        <Schrift role="heading" aria-level={2} groesse={13} staerke={700} farbe="nebel">
          {titel}
        </Schrift>
      </View>
      <Karte style={stil.zeilen}>{children}</Karte>
    </View>
  )
}

const stil = StyleSheet.create({
  abschnitt: { gap: 8 },
  kopf: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 4 },
  zeilen: { gap: 0, paddingVertical: 0, paddingHorizontal: 16, overflow: 'hidden' },
})
