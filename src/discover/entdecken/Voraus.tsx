import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { PersonFoto } from '../PersonFoto'
import type { Eintrag } from './stapel'

/** So many cards below the top one have their face before the member gets to them. */
const VORAUS = 5

/** Fetches the faces that come next. On a slow line the one on top comes first, and has it for itself. */
export function Voraus({ karten }: { karten: readonly Eintrag[] }) {
  const [da, setDa] = useState(false)
  const leute = karten.flatMap((eintrag) =>
    eintrag.typ === 'person' && eintrag.k.fotos.length ? eintrag.k : [],
  )
  const weiter = () => setDa(true)
  return (
    <View aria-hidden style={stil.voraus}>
      {leute.slice(0, da ? 1 + VORAUS : 1).map(({ user_id, fotos }) => (
        <PersonFoto
          key={user_id}
          uid={user_id}
          foto={fotos[0]}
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
