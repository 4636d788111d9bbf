import type { CameraRef, MapRef, ViewState } from '@maplibre/maplibre-react-native'
import { useEffect, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { HEATMAP } from './heatmap'
import { technik } from './technik'
import type { Vektorprops } from './typen'

export const vektorMoeglich = (): boolean => technik() !== null

/** A vector map, as large as its place. */
export function Vektorflaeche(props: Vektorprops) {
  const { stil, blick, zoom, unter, bilder, waerme, marken, onSicht, onBewegt, onGeste, onFehlt, ref } = props
  const karte = useRef<MapRef>(null)
  const kamera = useRef<CameraRef>(null)
  const [bereit, setBereit] = useState(false)

  const { lat, lon, z } = blick
  useEffect(() => {
    // Before that it begins there by itself.
    if (bereit) kamera.current?.jumpTo({ center: [lon, lat], zoom: z })
  }, [bereit, lat, lon, z])

  useImperativeHandle(ref, () => ({
    fahren({ lat, lon, z: zoom }, duration, flug) {
      if (!bereit) return
      const weg = { zoom, duration, easing: flug ? ('fly' as const) : ('ease' as const) }
      if (lat === undefined || lon === undefined) kamera.current?.setStop(weg)
      else kamera.current?.setStop({ ...weg, center: [lon, lat] })
    },
  }))

  const geladen = technik()
  if (!geladen) return null
  const { Camera, GeoJSONSource, Layer, Map: Karte, Marker, RasterSource } = geladen

  const melden = ({ bounds: [w, s, e, n], zoom }: Pick<ViewState, 'bounds' | 'zoom'>) =>
    onSicht({ w, s, e, n, z: zoom })

  return (
    <View
      style={StyleSheet.absoluteFill}
      onTouchStart={() => onGeste?.(true)}
      onTouchEnd={() => onGeste?.(false)}
      onTouchCancel={() => onGeste?.(false)}
    >
      <Karte
        ref={karte}
        mapStyle={stil}
        logo={false}
        attribution={false}
        compass={false}
        touchRotate={false}
        touchPitch={false}
        onDidFinishLoadingStyle={() => setBereit(true)}
        // Where it begins it tells nobody by itself.
        onDidFinishLoadingMap={() => karte.current?.getViewState().then(melden, () => undefined)}
        // A missing tile comes with the next look; without its style there is no map.
        onDidFailLoadingMap={() => bereit || onFehlt()}
        onRegionWillChange={({ nativeEvent }) => nativeEvent.userInteraction && onBewegt()}
        onRegionDidChange={({ nativeEvent }) => melden(nativeEvent)}
      >
        <Camera
          ref={kamera}
          initialViewState={{ center: [lon, lat], zoom: z }}
          minZoom={zoom[0]}
          maxZoom={zoom[1]}
        />
        {bereit && bilder && (
          <RasterSource id="velun-satellit" tiles={[bilder]} tileSize={256} minzoom={2} maxzoom={18}>
            <Layer type="raster" id="velun-satellit-ebene" beforeId={unter} />
          </RasterSource>
        )}
        {bereit && waerme.length > 0 && (
          <GeoJSONSource
            id="velun-wolken"
            data={{
              type: 'FeatureCollection',
              features: waerme.map(({ lat, lon, stufe }) => ({
                type: 'Feature',
                properties: { stufe },
                geometry: { type: 'Point', coordinates: [lon, lat] },
              })),
            }}
          >
            {/* Browsers and phones have the type in two versions. */}
            <Layer type="heatmap" id="velun-wolken-ebene" beforeId={unter} paint={HEATMAP as never} />
          </GeoJSONSource>
        )}
        {marken.map(({ key, lat, lon, versatz, bild }, i) => (
          <Marker
            key={key}
            lngLat={[lon, lat]}
            anchor="top-left"
            offset={versatz}
            // Later ones lie over earlier ones, whichever came first.
            style={{ zIndex: i }}
          >
            {bild}
          </Marker>
        ))}
      </Karte>
    </View>
  )
}
