import type { ErrorEvent, GeoJSONSource, Map as Karte, Marker, Tile } from 'maplibre-gl'
import { type ReactNode, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { createPortal } from 'react-dom'
import { grafikMoeglich } from '../geraet/grafik'
import { HEATMAP } from './heatmap'
import type { Vektorprops } from './typen'

type Technik = typeof import('maplibre-gl')

/** Whether the browser can draw one: without the graphics for it the renderer need not be loaded. */
export const vektorMoeglich = grafikMoeglich

let technik: Promise<Technik> | undefined

function laden(): Promise<Technik> {
  technik ??= import('maplibre-gl').then((geladen) => {
    // The bundler does not know of it. Another version has another address, so that no cache mixes them.
    geladen.setWorkerUrl(`/maplibre-gl-worker.mjs?${geladen.getVersion()}`)
    return geladen
  })
  // The next map tries again.
  technik.catch(() => {
    technik = undefined
  })
  return technik
}

const NOCHMAL_MS = 5000

/** A tile that did not come leaves a hole until it is asked for again. */
function nochmal(karte: Karte, { sourceId, tile }: ErrorEvent & { sourceId?: string; tile?: Tile }): void {
  if (!sourceId || !tile) return
  setTimeout(() => {
    // The map, or its pictures from the air, may be gone by now.
    if (karte.style?.tileManagers[sourceId]) karte.refreshTiles(sourceId, [tile.tileID.canonical])
  }, NOCHMAL_MS)
}

const BILDER = 'velun-satellit'
const WAERME = 'velun-wolken'

/** A vector map, as large as its place. */
export function Vektorflaeche(props: Vektorprops) {
  const { name, stil, blick, zoom, unter, bilder, waerme, marken, onSicht, onBewegt, onGeste, onFehlt, ref } =
    props
  const flaeche = useRef<HTMLDivElement>(null)
  const [da, setDa] = useState<{ karte: Karte; technik: Technik }>()
  const [bereit, setBereit] = useState(false)

  const melden = useEffectEvent((karte: Karte) => {
    const grenzen = karte.getBounds()
    onSicht({
      w: grenzen.getWest(),
      s: grenzen.getSouth(),
      e: grenzen.getEast(),
      n: grenzen.getNorth(),
      z: karte.getZoom(),
    })
  })
  const bewegt = useEffectEvent(onBewegt)
  const fehlt = useEffectEvent(onFehlt)
  const bauen = useEffectEvent((technik: Technik, container: HTMLElement) => {
    const karte = new technik.Map({
      container,
      style: stil,
      center: [blick.lon, blick.lat],
      zoom: blick.z,
      minZoom: zoom[0],
      maxZoom: zoom[1],
      locale: { 'Map.Title': name },
      attributionControl: false,
      dragRotate: false,
      pitchWithRotate: false,
      touchPitch: false,
      fadeDuration: 150,
    })
    karte.touchZoomRotate.disableRotation()
    karte.keyboard.disableRotation()
    return karte
  })

  useEffect(() => {
    let karte: Karte | undefined
    let weg = false
    laden()
      .then((technik) => {
        if (weg || !flaeche.current) return
        karte = bauen(technik, flaeche.current)
        const neue = karte
        let hatStil = false
        neue.on('style.load', () => {
          hatStil = true
          setBereit(true)
          melden(neue)
        })
        // Without its style there is no map.
        neue.on('error', (fehler) => (hatStil ? nochmal(neue, fehler) : fehlt()))
        neue.on('moveend', () => melden(neue))
        // What the app itself moves comes without an event of the member's.
        neue.on('movestart', ({ originalEvent }) => originalEvent && bewegt())
        setDa({ karte, technik })
      })
      .catch(() => weg || fehlt())
    return () => {
      weg = true
      karte?.remove()
    }
  }, [])

  const { lat, lon, z } = blick
  useEffect(() => {
    da?.karte.jumpTo({ center: [lon, lat], zoom: z })
  }, [da, lat, lon, z])

  useImperativeHandle(ref, () => ({
    fahren({ lat, lon, z: zoom }, duration, flug) {
      const center: [number, number] | undefined =
        lat === undefined || lon === undefined ? undefined : [lon, lat]
      const weg = { ...(center && { center }), zoom, duration }
      if (flug) da?.karte.flyTo(weg)
      else da?.karte.easeTo(weg)
    },
  }))

  useEffect(() => {
    if (!da || !bereit || !bilder) return
    const { karte } = da
    karte.addSource(BILDER, { type: 'raster', tiles: [bilder], tileSize: 256, minzoom: 2, maxzoom: 18 })
    // Below the clouds, which may be there already.
    karte.addLayer({ id: BILDER, type: 'raster', source: BILDER }, karte.getLayer(WAERME) ? WAERME : unter)
    return () => {
      if (!karte.style) return
      karte.removeLayer(BILDER)
      karte.removeSource(BILDER)
    }
  }, [da, bereit, bilder, unter])

  const punkte = JSON.stringify(
    waerme.map(({ lat, lon, stufe }) => ({
      type: 'Feature',
      properties: { stufe },
      geometry: { type: 'Point', coordinates: [lon, lat] },
    })),
  )
  useEffect(() => {
    if (!da || !bereit) return
    const { karte } = da
    const data = { type: 'FeatureCollection' as const, features: JSON.parse(punkte) }
    const quelle = karte.getSource<GeoJSONSource>(WAERME)
    if (quelle) {
      quelle.setData(data)
      return
    }
    karte.addSource(WAERME, { type: 'geojson', data })
    karte.addLayer({ id: WAERME, type: 'heatmap', source: WAERME, paint: HEATMAP }, unter)
  }, [da, bereit, punkte, unter])

  return (
    <div
      style={{ position: 'absolute', inset: 0, zIndex: 0, touchAction: 'none' }}
      onTouchStart={() => onGeste?.(true)}
      onTouchEnd={() => onGeste?.(false)}
      onTouchCancel={() => onGeste?.(false)}
    >
      {/* All that its own style sheet is needed for: the whole of it would hold up every start. */}
      <style>{`.maplibregl-map{position:relative;overflow:hidden}.maplibregl-canvas{position:absolute;top:0;left:0;touch-action:none;outline-offset:-3px}.maplibregl-marker{position:absolute;top:0;left:0}`}</style>
      <div ref={flaeche} style={{ width: '100%', height: '100%' }} />
      {da &&
        marken.map(({ key, bild, ...ort }, i) => <Marke key={key} rang={i} {...da} {...ort} bild={bild} />)}
    </div>
  )
}

interface Markenprops {
  karte: Karte
  technik: Technik
  lat: number
  lon: number
  versatz: [x: number, y: number]
  /** Later ones lie over earlier ones, whichever came first. */
  rang: number
  bild: ReactNode
}

function Marke({ karte, technik, lat, lon, versatz: [x, y], rang, bild }: Markenprops) {
  const [element] = useState(() => document.createElement('div'))
  const marke = useRef<Marker>(null)
  useEffect(() => {
    marke.current ??= new technik.Marker({ element, anchor: 'top-left' })
    marke.current.setOffset([x, y]).setLngLat([lon, lat]).addTo(karte)
  }, [karte, technik, element, lat, lon, x, y])
  useEffect(() => {
    element.style.zIndex = String(rang)
  }, [element, rang])
  useEffect(
    () => () => {
      marke.current?.remove()
      marke.current = null
    },
    [],
  )
  return createPortal(bild, element)
}
