import type { ReactNode, Ref } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import { Pimosatz } from '@/shell/kit/Pimosatz'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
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
    ) : vonMir ? (
      <Schrift farbe="#fff" staerke={500}>
        {text}
      </Schrift>
    ) : (
      <Pimosatz text={text} />
    )}
    {children}
  </View>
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
  gross: { flexShrink: 1, maxWidth: '100%', paddingHorizontal: ABSTAND.l, paddingVertical: ABSTAND.m },
})
