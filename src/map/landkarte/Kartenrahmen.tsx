import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { KNOPFSPALTE } from './anfang'
import { ebeneSetzen, useEbene } from './ebene'
import { Kartenknopf } from './Kartenknopf'

interface Props {
  hoehe: number
  oben?: ReactNode
  unten?: ReactNode
  onBreite: (breite: number) => void
  /** One level nearer, or farther away. */
  zoomen: (um: 1 | -1) => void
  zuMir?: () => void
  /** Whom the streets are from, where the back end doesn't say. */
  strassen?: string
  children: ReactNode
}

/** What every map has around it, however it is drawn: its edge, its buttons and whom it is from. */
export function Kartenrahmen({ hoehe, strassen, oben, unten, onBreite, zoomen, zuMir, children }: Props) {
  const { ebene, nennung } = useEbene(strassen)
  const satellit = ebene === 'satellit'
  return (
    <View
      onLayout={({ nativeEvent }) => onBreite(Math.round(nativeEvent.layout.width))}
      style={[stil.rahmen, { height: hoehe, backgroundColor: F.pflaume }]}
    >
      {children}
      <View style={stil.oben}>{oben}</View>
      <View style={stil.unten}>{unten}</View>
      <View style={stil.knoepfe}>
        <Kartenknopf icon="add" label={t('ka.zoom_rein', 'Hineinzoomen')} onPress={() => zoomen(1)} />
        <Kartenknopf icon="remove" label={t('ka.zoom_raus', 'Herauszoomen')} onPress={() => zoomen(-1)} />
        {zuMir && <Kartenknopf icon="locate" label={t('ka.zu_mir', 'Zu mir')} onPress={zuMir} />}
        <Kartenknopf
          icon={satellit ? 'map' : 'globe'}
          label={satellit ? t('ka.ebene_karte', 'Karte') : t('ka.ebene_satellit', 'Satellit')}
          onPress={() => ebeneSetzen(satellit ? 'karte' : 'satellit')}
        />
      </View>
      {nennung ? (
        <Schrift allowFontScaling={false} groesse={9} farbe="#1b1024" style={stil.nennung}>
          {nennung}
        </Schrift>
      ) : null}
    </View>
  )
}

const stil = StyleSheet.create({
  rahmen: { overflow: 'hidden' },
  oben: {
    position: 'absolute',
    top: 10,
    left: ABSTAND.m,
    right: ABSTAND.m,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  unten: { position: 'absolute', left: 0, right: KNOPFSPALTE, bottom: 22, pointerEvents: 'box-none' },
  knoepfe: { position: 'absolute', right: 10, bottom: 22, gap: ABSTAND.s, pointerEvents: 'box-none' },
  nennung: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    paddingHorizontal: 4,
    paddingVertical: 1,
    backgroundColor: 'rgba(255,255,255,.75)',
    pointerEvents: 'none',
  },
})
