import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react'
import { Sucherbild, type Sucherkamera } from '../Sucherbild'
import { type Finder, finderBereiten } from './gesichterFinden'
import { type Gesicht, HOECHSTENS, type LinsenbildProps, type Punkt, TAKT_MS } from './typen'

/** After a broken line the finder is fetched again, ever later: it is large. */
const NOCHMAL_MS = 4000

const warten = (ms: number) => new Promise((weiter) => setTimeout(weiter, ms))

/** The browser's live picture, with the faces in it. */
export function Linsenbild({ ref, vorn, sucht, finder, onGesichter, onFehler }: LinsenbildProps) {
  const kamera = useRef<Sucherkamera>(null)
  const melden = useEffectEvent(onGesichter)
  const lage = useEffectEvent((bild: HTMLVideoElement) => punkteIn(bild, vorn))

  useImperativeHandle(ref, () => ({
    async foto() {
      if (!kamera.current) throw new Error()
      return kamera.current.foto()
    },
  }))

  useEffect(() => {
    if (!sucht) return
    let weg = false
    let sucher: Finder | undefined
    async function bereiten(pause = NOCHMAL_MS): Promise<Finder | undefined> {
      if (weg) return undefined
      try {
        return await finderBereiten(finder)
      } catch {
        await warten(pause)
        return bereiten(pause * 2)
      }
    }
    async function suchen() {
      sucher = await bereiten()
      while (sucher && !weg) {
        const bild = kamera.current?.bild?.()
        if (bild?.videoWidth) {
          const funde = await sucher.finden(bild)
          if (!weg) melden(funde.slice(0, HOECHSTENS).map((fund) => gesicht(fund, lage(bild))))
        }
        await warten(TAKT_MS)
      }
    }
    // Without it the lenses stay away, and the camera goes on.
    suchen()
      .catch(() => undefined)
      .finally(() => sucher?.schliessen())
    return () => {
      weg = true
    }
  }, [sucht, finder])

  return (
    <Sucherbild
      ref={kamera}
      stumm
      vorn={vorn}
      film={false}
      blitz={false}
      onBereit={nichts}
      onFehler={onFehler}
    />
  )
}

const nichts = () => undefined

type Umrechnen = (punkt: Punkt) => Punkt

/** From fractions of the camera's picture to dots of the view, which it fills. */
function punkteIn(bild: HTMLVideoElement, gespiegelt: boolean): Umrechnen {
  const { videoWidth, videoHeight, clientWidth, clientHeight } = bild
  const faktor = Math.max(clientWidth / videoWidth, clientHeight / videoHeight)
  const [breite, hoehe] = [videoWidth * faktor, videoHeight * faktor]
  return ({ x, y }) => ({
    x: (gespiegelt ? 1 - x : x) * breite - (breite - clientWidth) / 2,
    y: y * hoehe - (hoehe - clientHeight) / 2,
  })
}

function gesicht(
  { boundingBox, landmarks }: Awaited<ReturnType<Finder['finden']>>[number],
  punkt: Umrechnen,
): Gesicht {
  const { xCenter, yCenter, width, height } = boundingBox
  const eine = punkt({ x: xCenter - width / 2, y: yCenter - height / 2 })
  const andere = punkt({ x: xCenter + width / 2, y: yCenter + height / 2 })
  // The right eye comes first.
  const [rechtes, linkes] = landmarks
  return {
    left: Math.min(eine.x, andere.x),
    top: eine.y,
    width: Math.abs(andere.x - eine.x),
    height: andere.y - eine.y,
    ...(linkes && { linkesAuge: punkt(linkes) }),
    ...(rechtes && { rechtesAuge: punkt(rechtes) }),
  }
}
