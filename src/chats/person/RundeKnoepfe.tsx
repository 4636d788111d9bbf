import { Pressable, StyleSheet, View } from 'react-native'
import { Icon, type IconName } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { F } from '@/shell/thema'

export interface RunderKnopf {
  icon: IconName
  text: string
  tun: () => void
}

/** The ways to reach a person, side by side. */
export function RundeKnoepfe({ knoepfe, breite = 74 }: { knoepfe: readonly RunderKnopf[]; breite?: number }) {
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
          <Schrift art="klein" numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.8}>
            {text}
          </Schrift>
        </Pressable>
      ))}
    </View>
  )
}

const stil = StyleSheet.create({
  reihe: { flexDirection: 'row', justifyContent: 'center' },
  knopf: {
    minHeight: 62,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 18,
  },
})
