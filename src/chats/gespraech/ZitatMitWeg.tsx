import { Pressable } from 'react-native'
import { useHier } from '../hier'
import type { Zitiert } from '../typen'
import { Zitat } from '../Zitat'

/** A quote in a message; where it knows its own message, a tap leads there. */
export function ZitatMitWeg({ a, vonMir }: { a: Zitiert; vonMir: boolean }) {
  const { hinScrollen } = useHier()
  const { id } = a
  if (!id || a.weg) return <Zitat a={a} vonMir={vonMir} />
  return (
    <Pressable role="button" onPress={() => hinScrollen(id)}>
      <Zitat a={a} vonMir={vonMir} />
    </Pressable>
  )
}
