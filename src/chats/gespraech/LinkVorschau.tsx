import { useQuery } from '@tanstack/react-query'
import { Image } from 'expo-image'
import { StyleSheet, Text, View } from 'react-native'
import { Linkkarte } from '@/platform/Linkkarte'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useKonto } from '@/shell/konto/KontoProvider'
import { F, R } from '@/shell/thema'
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
      <Linkkarte ziel={url} onLongPress={onLongPress} style={stil.karte}>
        {/* A picture from elsewhere would tell the site who reads the message. */}
        {bild?.startsWith('data:image/') ? <Image source={bild} style={stil.bild} /> : null}
        <View style={stil.worte}>
          {titel ? (
            <Text numberOfLines={2} style={[stil.titel, { color: vonMir ? '#fff' : F.milch }]}>
              {titel}
            </Text>
          ) : null}
          {domain ? (
            <Text
              numberOfLines={1}
              style={[stil.domain, { color: vonMir ? 'rgba(255,255,255,.75)' : F.nebel }]}
            >
              🔗 {domain}
            </Text>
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
    gap: 10,
    maxWidth: 300,
    marginVertical: 4,
    padding: 8,
    backgroundColor: 'rgba(0,0,0,.18)',
    borderRadius: R.klein,
  },
  bild: { width: 56, height: 56, borderRadius: R.klein - 3 },
  worte: { flexShrink: 1, gap: 2 },
  titel: { fontSize: 14, fontWeight: '700' },
  domain: { fontSize: 12 },
})
