import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useEinfach, useTipp } from '../../einfach/einfach'
import { ABSTAND, RAND } from '../../masse'
import { PimoGesicht } from '../bild/PimoGesicht'
import { Schrift } from '../Schrift'
import { Glocke } from './Glocke'
import { Seitentitel } from './Seitentitel'

interface Props {
  titel: string
  unter?: string
  glocke?: boolean
  ungelesen?: number
  links?: ReactNode
  rechts?: ReactNode
}

/** The header of the tab screens. Titles and buttons stand on one line, and as high on every tab, whatever comes later. */
export function Kopf({ titel, unter, glocke, ungelesen, links, rechts }: Props) {
  const einfach = useEinfach()
  const height = useTipp()
  return (
    <View style={stil.kopf}>
      {links && <View style={[stil.seite, { minHeight: height }]}>{links}</View>}
      <View style={stil.text}>
        <View style={[stil.zeile, { minHeight: height - LUFT }]}>
          <Seitentitel text={titel} />
        </View>
        <Schrift art="klein" farbe={einfach ? 'milch' : 'nebel'} numberOfLines={1}>
          {unter || '\u00a0'}
        </Schrift>
      </View>
      <View style={[stil.seite, { minHeight: height }]}>
        {rechts}
        {glocke && !einfach && <Glocke ungelesen={ungelesen} />}
        {!einfach && <PimoGesicht />}
      </View>
    </View>
  )
}

/** Above the title, whose middle is that of the buttons; below it the second line comes close. */
const LUFT = 7

const stil = StyleSheet.create({
  kopf: { flexDirection: 'row', gap: 10, paddingHorizontal: RAND, paddingVertical: ABSTAND.xs },
  seite: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 10 },
  text: { flex: 1, minWidth: 64 },
  zeile: { justifyContent: 'center', paddingTop: LUFT },
})
