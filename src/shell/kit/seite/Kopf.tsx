import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { EineZeile } from '@/platform/EineZeile'
import { sg, useEinfach, useTipp } from '../../einfach/einfach'
import { ABSTAND, RAND } from '../../masse'
import { F } from '../../thema'
import { PimoGesicht } from '../bild/PimoGesicht'
import { Schrift } from '../Schrift'
import { Glocke } from './Glocke'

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
      {links && <View style={[stil.seite, { height }]}>{links}</View>}
      <View style={stil.text}>
        <EineZeile
          role="heading"
          groesse={sg(24, einfach)}
          style={[stil.titel, { color: F.milch, lineHeight: height }]}
        >
          {titel}
        </EineZeile>
        <Schrift art="klein" farbe={einfach ? 'milch' : 'nebel'} numberOfLines={1} style={UNTER_TITEL}>
          {unter || '\u00a0'}
        </Schrift>
      </View>
      <View style={[stil.seite, { height }]}>
        {rechts}
        {glocke && !einfach && <Glocke ungelesen={ungelesen} />}
        {!einfach && <PimoGesicht />}
      </View>
    </View>
  )
}

/** Close to the letters of a title whose line is as high as the buttons beside it. */
export const UNTER_TITEL = { marginTop: -7 }

const stil = StyleSheet.create({
  kopf: { flexDirection: 'row', gap: 10, paddingHorizontal: RAND, paddingVertical: ABSTAND.xs },
  seite: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flex: 1, minWidth: 64 },
  titel: { fontWeight: '800', letterSpacing: -0.5 },
})
