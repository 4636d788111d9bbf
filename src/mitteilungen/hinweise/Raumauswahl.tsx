import { StyleSheet, View } from 'react-native'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { Chip } from '@/shell/kit/feld/Chip'
import { ABSTAND } from '@/shell/masse'
import type { Raumwahl } from '../typen'

interface Props {
  id: string
  auswahl: Raumwahl
  gewaehlt: readonly string[]
  /** `fragt`: the room has questions to ask. */
  onGewaehlt: (raum: string, fragt: boolean) => void
  melden: (fehler: string) => void
}

/** Rooms to join with a tap. */
export function Raumauswahl({ id, auswahl, gewaehlt, onGewaehlt, melden }: Props) {
  const { tu } = useTun(melden)
  const waehlen = (raum: string) =>
    tu(async () => {
      const antwort = await api<{ fragen?: unknown } | null>(auswahl.url, 'POST', { id, raum })
      onGewaehlt(raum, Boolean(antwort?.fragen))
    })
  return (
    <View style={stil.raeume}>
      {auswahl.optionen.map(({ raum, text, aktiv }) => {
        const an = aktiv || gewaehlt.includes(raum)
        return <Chip key={raum} an={an} text={an ? `✓ ${text}` : text} onPress={() => an || waehlen(raum)} />
      })}
    </View>
  )
}

const stil = StyleSheet.create({ raeume: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s } })
