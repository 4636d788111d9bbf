import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { PersonFoto } from '../PersonFoto'
import type { Eintrag } from './stapel'

/** So many cards have a face, in a few kilobytes, before the member gets to them, and fewer the photo itself. */
const GESICHTER = 10
const FOTOS = 4

/** Fetches what comes next. On a slow line the photo on top comes first, and has it for itself. */
export function Voraus({ karten }: { karten: readonly Eintrag[] }) {
  const [da, setDa] = useState(false)
  const leute = karten.flatMap((eintrag) => (eintrag.typ === 'person' ? eintrag.k : []))
  const weiter = () => setDa(true)
  const erste = (vorab: boolean, von: number, bis: number) =>
    leute.slice(von, bis).map(({ user_id, fotos }) => ({ user_id, foto: fotos[0], vorab }))
  const weitere = leute
    .slice(0, 1)
    .flatMap(({ user_id, fotos }) => fotos.slice(1).map((foto) => ({ user_id, foto, vorab: true })))
  const bilder = [
    ...erste(false, 0, 1),
    ...erste(true, 1, GESICHTER),
    ...weitere,
    ...erste(false, 1, FOTOS),
  ].filter(({ foto }) => foto)
  return (
    <View aria-hidden style={stil.voraus}>
      {(da ? bilder : bilder.slice(0, 1)).map(({ user_id, foto, vorab }) => (
        <PersonFoto
          key={`${user_id} ${foto} ${vorab}`}
          uid={user_id}
          foto={foto}
          vorab={vorab}
          onDa={weiter}
          onFehler={weiter}
          style={stil.bild}
        />
      ))}
    </View>
  )
}

const stil = StyleSheet.create({
  voraus: { position: 'absolute', opacity: 0, pointerEvents: 'none' },
  bild: { width: 1, height: 1 },
})
