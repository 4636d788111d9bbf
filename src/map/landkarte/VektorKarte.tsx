import { useEffect, useRef, useState } from 'react'
import type { Blick, Vektorkamera } from '@/platform/landkarte/typen'
import { Vektorflaeche } from '@/platform/landkarte/Vektorflaeche'
import { adresse } from '@/shell/daten/adresse'
import { sprache, t } from '@/shell/texte'
import { DUNKEL, F } from '@/shell/thema'
import { laengengrad, ZOOM_KLEINST, ZOOM_MAX } from '../ansicht/ansicht'
import type { Punkt } from '../typen'
import { anfangName, anfangsblick, NAH } from './anfang'
import { useEbene } from './ebene'
import { Kartenrahmen } from './Kartenrahmen'
import { Nadelbild } from './Nadelbild'
import type { LandkarteProps } from './typen'

/** The renderer's levels lie one below those of tiles of 256 pixels, in which all else counts. */
const STUFE = 1

const ZOOM = [ZOOM_KLEINST, ZOOM_MAX + 2] as const

const stilUrl = (dunkel = F.nacht === DUNKEL.nacht): string =>
  adresse(`/karte/vektor/stil/velun${dunkel ? '-dunkel' : ''}.json?sprache=${sprache}`)

/** The map drawn from shapes, sharp on every step between two levels. */
export function VektorKarte(props: LandkarteProps & { onFehlt: () => void }) {
  const {
    hoehe,
    start,
    rand,
    nadeln,
    ich,
    oben,
    unten,
    onGeste,
    onAusschnitt,
    wolken = [],
    ziel,
    onFehlt,
  } = props
  const [breite, setBreite] = useState(0)
  const [blick, setBlick] = useState<Blick>()
  const bewegt = useRef(false)
  const stufe = useRef<number>(undefined)
  const kamera = useRef<Vektorkamera>(null)
  const { ebene } = useEbene()

  const name = anfangName(start, breite, hoehe)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the name stands for all that it is made of.
  useEffect(() => {
    const erster = breite && !bewegt.current && anfangsblick(start, breite, hoehe, rand)
    if (erster) setBlick({ ...erster, z: erster.z - STUFE })
  }, [name])

  function fahren(wohin: Punkt, zoom: number | undefined, ms: number, flug?: boolean) {
    const z = zoom === undefined ? Math.max(stufe.current ?? 0, NAH - STUFE) : zoom - STUFE
    bewegt.current = true
    kamera.current?.fahren({ ...wohin, z }, ms, flug)
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new target moves the map once.
  useEffect(() => {
    if (ziel) fahren(ziel, ziel.zoom, 900, true)
  }, [ziel?.n])

  function zoomen(um: 1 | -1) {
    bewegt.current = true
    // Of two quick taps the second goes on from where the first leads.
    stufe.current = Math.max(ZOOM[0], Math.min(ZOOM[1], (stufe.current ?? blick?.z ?? ZOOM[0]) + um))
    kamera.current?.fahren({ z: stufe.current }, 200)
  }

  return (
    <Kartenrahmen
      hoehe={hoehe}
      strassen="© OpenFreeMap © OpenMapTiles © OpenStreetMap"
      oben={oben}
      unten={unten}
      onBreite={setBreite}
      zoomen={zoomen}
      zuMir={ich && (() => fahren(ich, undefined, 400))}
    >
      {blick && (
        <Vektorflaeche
          ref={kamera}
          name={t('wa.karte', 'Karte')}
          stil={stilUrl()}
          blick={blick}
          zoom={ZOOM}
          unter="strassen_namen"
          bilder={ebene === 'satellit' ? adresse('/karte/satellit/{z}/{x}/{y}.jpg') : undefined}
          waerme={wolken}
          marken={nadeln.map((nadel) => ({
            key: nadel.key,
            lat: nadel.lat,
            lon: nadel.lon,
            versatz: [-nadel.ankerX, -nadel.ankerY],
            bild: <Nadelbild nadel={nadel} />,
          }))}
          onBewegt={() => {
            bewegt.current = true
          }}
          onGeste={onGeste}
          onSicht={({ w, s, e, n, z }) => {
            stufe.current = z
            const ganz = e - w >= 360
            onAusschnitt?.({
              w: ganz ? -180 : laengengrad(w),
              s,
              e: ganz ? 180 : laengengrad(e),
              n,
              z: z + STUFE,
            })
          }}
          onFehlt={onFehlt}
        />
      )}
    </Kartenrahmen>
  )
}
