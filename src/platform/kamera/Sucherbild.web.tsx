import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react'
import type { Bilddatei, SucherbildProps } from './Sucherbild'

/** So long somebody waits for the camera who was quicker. */
const FRIST_MS = 3000

const QUALITAET = 0.85
const TAKT_MS = 50

/** Less than this is the head of a file, without a picture. */
const KOPF_BYTES = 1000

/** The first that the browser can write. */
const FORMATE = ['video/mp4;codecs=avc1.42E01E,mp4a.40.2', 'video/webm;codecs=vp8,opus', 'video/webm']

/** What the browser's camera sees. */
export function Sucherbild({ ref, vorn, film, blitz, stumm, onBereit, onFehler }: SucherbildProps) {
  const bild = useRef<HTMLVideoElement>(null)
  const schreiber = useRef<MediaRecorder>(undefined)
  const geschrieben = useRef(0)
  const bereit = useEffectEvent(onBereit)
  const fehler = useEffectEvent(onFehler)

  useEffect(() => {
    const element = bild.current
    let strom: MediaStream | undefined
    let weg = false
    const schliessen = () => {
      for (const spur of strom?.getTracks() ?? []) spur.stop()
    }
    const video = {
      facingMode: vorn ? 'user' : 'environment',
      width: { ideal: 1280 },
      height: { ideal: 720 },
    }
    navigator.mediaDevices.getUserMedia({ video }).then(
      (da) => {
        strom = da
        if (weg) schliessen()
        else if (element) element.srcObject = da
      },
      () => weg || fehler(),
    )
    return () => {
      weg = true
      schliessen()
      // What the other camera saw last is no picture of this one's.
      if (element) element.srcObject = null
    }
  }, [vorn])

  // Whoever leaves while it films would leave the microphone on.
  useEffect(() => () => stoppen(schreiber.current), [])

  // The same picture serves both: nothing has to get ready for a film.
  useEffect(() => {
    if (film) bereit()
  }, [film])

  const leuchten = blitz && !vorn && film
  useEffect(() => {
    if (leuchten) return licht(bild.current)
  }, [leuchten])

  useImperativeHandle(ref, () => ({
    async foto() {
      const da = await gezeigt(bild.current)
      const aus = blitz && !vorn ? licht(da) : undefined
      try {
        return await standbild(da, vorn)
      } finally {
        aus?.()
      }
    },
    async filmen(sekunden) {
      const da = await gezeigt(bild.current)
      const ton = stumm
        ? undefined
        : await navigator.mediaDevices.getUserMedia({ audio: true }).catch(() => undefined)
      try {
        // Whoever has left meanwhile has no picture any more: it fails here.
        const spuren = [...(da.srcObject as MediaStream).getVideoTracks(), ...(ton?.getTracks() ?? [])]
        const mimeType = FORMATE.find((eines) => MediaRecorder.isTypeSupported(eines))
        const wie = { mimeType, videoBitsPerSecond: 2_500_000 }
        schreiber.current = new MediaRecorder(new MediaStream(spuren), wie)
        geschrieben.current = 0
        const datei = await aufzeichnen(schreiber.current, sekunden, (bytes) => {
          geschrieben.current += bytes
        })
        const mime = datei.type
        return datei.size ? { uri: URL.createObjectURL(datei), mime, ...groesse(da) } : undefined
      } finally {
        for (const spur of ton?.getTracks() ?? []) spur.stop()
      }
    },
    bild: () => bild.current,
    stoppen() {
      // A busy device takes seconds to write the first picture: stopped before, nothing is left of the film.
      if (geschrieben.current > KOPF_BYTES) stoppen(schreiber.current)
    },
  }))

  return (
    <video
      ref={bild}
      aria-hidden
      autoPlay
      muted
      playsInline
      onPlaying={onBereit}
      style={{
        position: 'absolute',
        width: '100%',
        height: '100%',
        objectFit: 'cover',
        transform: vorn ? 'scaleX(-1)' : undefined,
      }}
    />
  )
}

/** What it writes until it is stopped, or so many seconds are over. */
async function aufzeichnen(
  schreiber: MediaRecorder,
  sekunden: number,
  weiter: (bytes: number) => void,
): Promise<Blob> {
  const teile: Blob[] = []
  schreiber.ondataavailable = ({ data }) => {
    teile.push(data)
    weiter(data.size)
  }
  const ende = new Promise<void>((fertig, gescheitert) => {
    schreiber.onstop = () => fertig()
    schreiber.onerror = gescheitert
  })
  schreiber.start(TAKT_MS)
  const uhr = setTimeout(() => stoppen(schreiber), sekunden * 1000)
  await ende.finally(() => clearTimeout(uhr))
  return new Blob(teile, { type: schreiber.mimeType.replace(/;.*/, '') })
}

function stoppen(schreiber: MediaRecorder | undefined): void {
  if (schreiber?.state === 'recording') schreiber.stop()
}

const groesse = ({ videoWidth, videoHeight }: HTMLVideoElement) => ({
  breite: videoWidth,
  hoehe: videoHeight,
})

/** The picture, once there is one: whoever is quicker than the camera gets theirs too. */
async function gezeigt(bild: HTMLVideoElement | null): Promise<HTMLVideoElement> {
  for (let vergangen = 0; !bild?.videoWidth; vergangen += TAKT_MS) {
    if (vergangen > FRIST_MS) throw new Error()
    await new Promise((weiter) => setTimeout(weiter, TAKT_MS))
  }
  return bild
}

async function standbild(bild: HTMLVideoElement, gespiegelt: boolean): Promise<Bilddatei> {
  const { breite, hoehe } = groesse(bild)
  const flaeche = document.createElement('canvas')
  flaeche.width = breite
  flaeche.height = hoehe
  const stift = flaeche.getContext('2d')
  // As its member has seen it.
  if (gespiegelt) stift?.setTransform(-1, 0, 0, 1, breite, 0)
  stift?.drawImage(bild, 0, 0)
  const datei = await new Promise<Blob | null>((fertig) => flaeche.toBlob(fertig, 'image/jpeg', QUALITAET))
  if (!datei) throw new Error()
  return { uri: URL.createObjectURL(datei), mime: 'image/jpeg', breite, hoehe }
}

/** Lights the lamp beside the camera, where there is one, until the answer is called. */
function licht(bild: HTMLVideoElement | null): () => void {
  const [spur] = (bild?.srcObject as MediaStream | null)?.getVideoTracks() ?? []
  // Not every browser's words know it.
  const setzen = (torch: boolean) =>
    spur?.applyConstraints({ advanced: [{ torch } as MediaTrackConstraintSet] }).catch(() => undefined)
  setzen(true)
  return () => void setzen(false)
}
