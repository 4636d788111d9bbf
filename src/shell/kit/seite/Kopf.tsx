import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { EineZeile } from '@/platform/EineZeile'
import { sg, useEinfach } from '../../einfach/einfach'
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

/** The header of the tab screens. */
export function Kopf({ titel, unter, glocke, ungelesen, links, rechts }: Props) {
  const einfach = useEinfach()
  return (
    <View style={stil.kopf}>
      {links}
      <View style={stil.text}>
        <EineZeile role="heading" groesse={sg(24, einfach)} style={[stil.titel, { color: F.milch }]}>
          {titel}
        </EineZeile>
        {unter && (
          <Schrift art="klein" farbe={einfach ? 'milch' : 'nebel'} numberOfLines={1}>
            {unter}
          </Schrift>
        )}
      </View>
      {rechts}
      {glocke && !einfach && <Glocke ungelesen={ungelesen} />}
      {!einfach && <PimoGesicht />}
    </View>
  )
}

const stil = StyleSheet.create({
  kopf: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 20,
    paddingTop: 6,
    paddingBottom: 4,
  },
  text: { flex: 1, minWidth: 64 },
  titel: { fontWeight: '800', letterSpacing: -0.5 },
})
