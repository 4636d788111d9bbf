import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { raumName } from '@/chats/herkunft'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { Unterkopf } from '@/shell/kit/seite/Unterkopf'
import { F } from '@/shell/thema'
import { useParameter } from '@/shell/useParameter'
import { THEMEN } from '@/texts/kennungen/themen'
import type { Kundenraum } from '../typen'
import { RaumChat } from './RaumChat'

/** A room: of a topic by its key, or of a member's own by "k_" and its number. */
export function Raum() {
  const { id } = useParameter<{ id: string }>()
  const rand = useSafeAreaInsets()
  const nummer = /^k_(.*)/.exec(id)?.[1]
  const { daten } = useDaten<Kundenraum>(nummer === undefined ? null : pfad`/me/kunden-raeume/${nummer}`)
  return (
    <View
      role="main"
      style={[stil.seite, { backgroundColor: F.nacht, paddingTop: rand.top, paddingBottom: rand.bottom }]}
    >
      <Unterkopf
        // An address may hold any words.
        titel={
          nummer === undefined
            ? raumName({ raum: THEMEN.find((thema) => thema === id) })
            : (daten?.name ?? '')
        }
        zurueck="/(tabs)/matches"
        breite="liste"
      />
      <RaumChat key={id} raum={id} />
    </View>
  )
}

const stil = StyleSheet.create({ seite: { flex: 1 } })
