import type { ReactNode, Ref } from 'react'
import { StyleSheet, Text, View, type ViewInstance } from 'react-native'
import { linkImText } from '@/platform/bedienung'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { NOTRUF } from '@/shell/notruf'
import { F } from '@/shell/thema'

interface Props {
  text: string
  vonMir: boolean
  /** The member hasn't seen it before. */
  neu?: boolean
  /** On its way. */
  blass?: boolean
  /** A question that has the screen to itself. */
  gross?: boolean
  children?: ReactNode
  ref?: Ref<ViewInstance>
}

/** Something that Pimo or the member says. */
export const Blase = ({ text, vonMir, neu, blass, gross, children, ref }: Props) => (
  <View
    ref={ref}
    style={[
      stil.blase,
      vonMir ? stil.meine : stil.deine,
      { backgroundColor: vonMir ? F.korall : F.pflaumeHell, borderColor: neu ? F.korall : 'transparent' },
      blass && stil.blass,
      gross && stil.gross,
    ]}
  >
    {gross ? (
      <Schrift role="heading" art="reiter">
        {text}
      </Schrift>
    ) : (
      <Schrift farbe={vonMir ? '#fff' : 'milch'} staerke={vonMir ? 500 : 400}>
        {vonMir
          ? text
          : text.split(NOTRUF).map((teil, i) => (i % 2 ? <Nummer key={i} nummer={teil} /> : teil))}
      </Schrift>
    )}
    {children}
  </View>
)

/** Whoever is in danger calls with one tap. */
const Nummer = ({ nummer }: { nummer: string }) => (
  <Text {...linkImText(`tel:${nummer.replaceAll(' ', '')}`)} style={stil.nummer}>
    {nummer}
  </Text>
)

const stil = StyleSheet.create({
  blase: {
    gap: ABSTAND.s,
    maxWidth: '86%',
    paddingHorizontal: ABSTAND.m,
    paddingVertical: ABSTAND.s,
    borderRadius: 18,
    borderWidth: 2,
  },
  meine: { alignSelf: 'flex-end', borderBottomRightRadius: 6 },
  deine: { alignSelf: 'flex-start', borderBottomLeftRadius: 6 },
  blass: { opacity: 0.6 },
  nummer: { fontWeight: '700', textDecorationLine: 'underline' },
  gross: { flexShrink: 1, maxWidth: '100%', paddingHorizontal: ABSTAND.l, paddingVertical: ABSTAND.m },
})
