import { useQuery } from '@tanstack/react-query'
import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'
import { Linkkarte } from '@/platform/Linkkarte'
import { useBlase } from '@/shell/aussehen/useBlase'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { Schrift } from '@/shell/kit/Schrift'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND } from '@/shell/masse'
import { R } from '@/shell/thema'
import type { Linkvorschau } from '../typen'
import { ersteUrl } from './links'

interface Props {
  text: string
  /** It stands in the member's own bubble. */
  vonMir: boolean
  onLongPress?: () => void
}

/** What the first link of a message leads to. The back end looks it up: the other site hears nothing of the member. */
export function LinkVorschau({ text, ...rest }: Props) {
  const url = ersteUrl(text)
  return url ? <Karte url={url} {...rest} /> : null
}

function Karte({ url, vonMir, onLongPress }: Omit<Props, 'text'> & { url: string }) {
  const { token } = useKonto()
  const farben = useBlase(vonMir)
  const weg = pfad`/me/link-vorschau?url=${url}`
  const { data } = useQuery({
    queryKey: [token, weg],
    queryFn: () => api<Linkvorschau>(weg),
    // Asked for once, however many messages hold it, and whatever comes of it.
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: Number.POSITIVE_INFINITY,
    retryOnMount: false,
  })
  if (!data || data.aus || data.leer) return null
  const { titel, domain, bild } = data
  if (!titel && !domain) return null
  return (
    <View style={stil.reihe}>
      <Linkkarte
        ziel={url}
        onLongPress={onLongPress}
        style={[stil.karte, { backgroundColor: farben.abgesetzt }]}
      >
        {/* A picture from elsewhere would tell the site who reads the message. */}
        {bild?.startsWith('data:image/') ? (
          <Image source={bild} accessibilityLabel="" style={stil.bild} />
        ) : null}
        <View style={stil.worte}>
          {titel ? (
            <Schrift art="neben" staerke={600} numberOfLines={2} farbe={farben.schrift}>
              {titel}
            </Schrift>
          ) : null}
          {domain ? (
            <Schrift art="klein" numberOfLines={1} farbe={farben.neben}>
              🔗 {domain}
            </Schrift>
          ) : null}
        </View>
      </Linkkarte>
    </View>
  )
}

const stil = StyleSheet.create({
  reihe: { width: '100%', alignItems: 'flex-start' },
  karte: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.s,
    maxWidth: 300,
    marginVertical: ABSTAND.xs,
    padding: ABSTAND.s,
    borderRadius: R.klein,
  },
  bild: { width: 56, height: 56, borderRadius: R.klein - 3 },
  worte: { flexShrink: 1, gap: 2 },
})
