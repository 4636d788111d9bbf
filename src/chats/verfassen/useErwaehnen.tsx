import { useQuery } from '@tanstack/react-query'
import type { ReactElement } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { fokusBleibt } from '@/platform/bedienung'
import { api } from '@/shell/daten/api'
import { Schrift } from '@/shell/kit/Schrift'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND, TIPP } from '@/shell/masse'
import type { Erwaehnbare } from '../typen'

const VORSCHLAEGE = 6

/** Offers names while the text ends in "@" and their beginning. Without a path nobody can be mentioned. */
export function useErwaehnen(
  pfad: string | undefined,
  text: string,
  onNehmen: (text: string, name: string, nr: number) => void,
): ReactElement | null {
  const { token } = useKonto()
  const anfang = /(?:^|\s)@([^\s@]{0,30})$/.exec(text)?.[1]?.toLowerCase()
  const weg = `${pfad}/erwaehnbar`
  const { data } = useQuery({
    queryKey: [token, weg],
    queryFn: () => api<Erwaehnbare>(weg),
    enabled: pfad !== undefined && anfang !== undefined,
    // Once for as long as the member writes here.
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: 0,
  })
  const treffer =
    anfang === undefined
      ? []
      : (data?.leute ?? []).filter(({ name }) => name.toLowerCase().startsWith(anfang)).slice(0, VORSCHLAEGE)

  const bisher = text.slice(0, text.lastIndexOf('@') + 1)
  return treffer.length ? (
    <View style={stil.liste}>
      {treffer.map(({ name, nr }) => (
        <Pressable
          key={nr}
          role="button"
          onPress={() => onNehmen(`${bisher}${name} `, name, nr)}
          {...fokusBleibt}
          style={({ pressed }) => [stil.person, pressed && stil.gedrueckt]}
        >
          <Schrift staerke={600} farbe="korall">
            @{name}
          </Schrift>
        </Pressable>
      ))}
    </View>
  ) : null
}

const stil = StyleSheet.create({
  liste: { paddingHorizontal: ABSTAND.l },
  person: { justifyContent: 'center', minHeight: TIPP },
  gedrueckt: { opacity: 0.6 },
})
