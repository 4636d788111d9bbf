import { Image } from 'expo-image'
import { useEffect, useRef, useState } from 'react'
import {
  Pressable,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native'
import { stickerQuelle } from '@/media/kreativ/masse'
import type { Kreativ } from '@/media/kreativ/typen'
import { RASTER } from '@/platform/raster'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'

const KNOPF = 64
const SCHRITT = KNOPF + 14
const NAME_MS = 1200

interface Props {
  k: Kreativ
  /** Its id; empty for none. */
  linse: string
  onWahl: (linse: string) => void
}

/** The lenses in a row: the one in the middle is worn. */
export function Linsenwahl({ k, linse, onWahl }: Props) {
  const reihe = useRef<ScrollViewInstance>(null)
  const rand = (useWindowDimensions().width - KNOPF) / 2
  const alle = [{ id: '', name: t('sk.ohne', 'Ohne') }, ...k.wahl.linse]
  const stelle = Math.max(
    0,
    alle.findIndex(({ id }) => id === linse),
  )
  const [anfang] = useState(stelle)
  const hin = (i: number, animated = true) => reihe.current?.scrollTo({ x: i * SCHRITT, animated })
  return (
    <View style={stil.wahl}>
      <Name key={linse} text={alle[stelle]?.name ?? ''} />
      <ScrollView
        ref={reihe}
        horizontal
        showsHorizontalScrollIndicator={false}
        snapToInterval={SCHRITT}
        decelerationRate="fast"
        scrollEventThrottle={32}
        onLayout={() => hin(anfang, false)}
        onScroll={({ nativeEvent }) => {
          const i = Math.round(nativeEvent.contentOffset.x / SCHRITT)
          const mitte = alle[Math.min(alle.length - 1, Math.max(0, i))]
          if (mitte && mitte.id !== linse) onWahl(mitte.id)
        }}
        style={RASTER.liste}
        contentContainerStyle={[stil.reihe, { paddingHorizontal: rand }]}
      >
        {alle.map(({ id, name }, i) => (
          <Pressable
            key={id}
            role="radio"
            aria-label={name}
            aria-checked={id === linse}
            onPress={() => hin(i)}
            style={[stil.knopf, RASTER.zelle, { borderColor: id === linse ? F.korall : '#fff' }]}
          >
            {id ? (
              <Image
                source={stickerQuelle(k, k.alle.linsen[id]?.bild ?? '')}
                accessibilityLabel=""
                style={stil.bild}
              />
            ) : (
              <Schrift groesse={26} farbe="#ffffff">
                ∅
              </Schrift>
            )}
          </Pressable>
        ))}
      </ScrollView>
    </View>
  )
}

/** Says for a moment what has just been chosen. */
function Name({ text }: { text: string }) {
  const [da, setDa] = useState(true)
  useEffect(() => {
    const uhr = setTimeout(() => setDa(false), NAME_MS)
    return () => clearTimeout(uhr)
  }, [])
  return (
    <Schrift staerke={800} farbe="#ffffff" aria-live="polite" style={stil.name}>
      {da ? text : ' '}
    </Schrift>
  )
}

const stil = StyleSheet.create({
  wahl: { gap: 10 },
  reihe: { gap: SCHRITT - KNOPF, alignItems: 'center', height: 92 },
  knopf: {
    width: KNOPF,
    height: KNOPF,
    borderWidth: 2,
    borderRadius: KNOPF / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(22,10,28,.55)',
  },
  bild: { width: 40, height: 40 },
  name: { textAlign: 'center', textShadowColor: '#000', textShadowRadius: 6 },
})
