import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Hinweis } from '@/shell/kit/Hinweis'
import { ABSTAND } from '@/shell/masse'
import { R } from '@/shell/thema'
import type { Grenzen } from '../ansicht/ansicht'
import { useEigenerOrt } from '../freunde/useEigenerOrt'
import { Landkarte } from '../landkarte/Landkarte'
import type { LandkarteProps } from '../landkarte/typen'
import { usePartner } from './usePartnerEbene'

/** A map of the partner businesses alone, around the member where the device knows where that is. */
export function PartnerKarte({ hoehe = 340, onGeste }: Partial<Pick<LandkarteProps, 'hoehe' | 'onGeste'>>) {
  const [bild, setBild] = useState<Grenzen>()
  const ich = useEigenerOrt()
  const ebene = usePartner(true, bild, ich)
  if (!ebene) return null
  return (
    <View>
      <View style={stil.filter}>{ebene.filter}</View>
      <Platz luecke={ABSTAND.s}>{ebene.hinweis ? <Hinweis text={ebene.hinweis} /> : null}</Platz>
      <View style={stil.karte}>
        <Landkarte
          hoehe={hoehe}
          start={ich ? [ich] : []}
          nadeln={ebene.nadeln}
          ich={ich}
          onGeste={onGeste}
          onAusschnitt={setBild}
        />
      </View>
      {ebene.blatt}
    </View>
  )
}

const stil = StyleSheet.create({
  // The chips scroll to the card's edge.
  filter: { marginHorizontal: -18 },
  karte: { borderRadius: R.mittel, overflow: 'hidden' },
})
