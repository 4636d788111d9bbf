import { Pressable, StyleSheet, View } from 'react-native'
import { EineZeile } from '@/platform/EineZeile'
import { sg, useEinfach } from '../einfach/einfach'
import { F } from '../thema'
import { Icon, type IconName } from './Icon'

export interface RunderKnopf {
  icon: IconName
  text: string
  tun: () => void
}

/** The ways to reach a person, side by side. */
export function RundeKnoepfe({ knoepfe, breite = 74 }: { knoepfe: readonly RunderKnopf[]; breite?: number }) {
  const schrift = sg(12, useEinfach())
  return (
    <View style={[stil.reihe, { gap: breite < 70 ? 6 : 10 }]}>
      {knoepfe.map(({ icon, text, tun }) => (
        <Pressable
          key={text}
          role="button"
          aria-label={text}
          onPress={tun}
          style={({ pressed }) => [
            stil.knopf,
            { width: breite, borderColor: F.linie, backgroundColor: pressed ? F.pflaumeHell : F.pflaume },
          ]}
        >
          <Icon name={icon} size={22} color={F.korallText} />
          <EineZeile groesse={schrift} bis={0.7} style={{ color: F.milch }}>
            {text}
          </EineZeile>
        </Pressable>
      ))}
    </View>
  )
}

const stil = StyleSheet.create({
  reihe: { flexDirection: 'row', justifyContent: 'center' },
  knopf: {
    flexShrink: 1,
    minHeight: 62,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 18,
  },
})
