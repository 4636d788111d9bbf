import { StyleSheet } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { strichdicke } from './masse'
import { strichweg } from './strichweg'
import type { Strichzug } from './typen'

interface Props {
  striche: readonly Strichzug[]
  w: number
  h: number
}

/** What was drawn by finger. */
export function Striche({ striche, w, h }: Props) {
  return (
    <Svg width={w} height={h} style={StyleSheet.absoluteFill}>
      {striche.map(({ farbe, dicke, punkte }, i) => (
        <Path
          key={i}
          d={strichweg(punkte, w, h)}
          fill="none"
          stroke={farbe}
          strokeWidth={strichdicke(dicke, w)}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      ))}
    </Svg>
  )
}
