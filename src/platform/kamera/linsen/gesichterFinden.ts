import type { FaceDetection, Results } from '@mediapipe/face_detection'

type Fund = Results['detections'][number]

/**
 * Finds the faces in a picture of this page; nothing of it leaves the browser. The package has had no release since 2022:
 * whoever meets a fault in it moves on to its maker's successor, `@mediapipe/tasks-vision`.
 */
export interface Finder {
  finden: (bild: HTMLVideoElement) => Promise<readonly Fund[]>
  schliessen: () => void
}

let skript: Promise<void> | undefined

/** It comes as a script that puts its name into the page, and fetches the rest from beside it. */
const laden = (ort: string) =>
  new Promise<void>((da, fehlt) => {
    const element = document.createElement('script')
    element.src = `${ort}/face_detection.js`
    element.onload = () => da()
    element.onerror = () => {
      element.remove()
      skript = undefined
      fehlt(new Error(element.src))
    }
    document.head.append(element)
  })

export async function finderBereiten(ort: string): Promise<Finder> {
  skript ??= laden(ort)
  await skript
  const Art = (window as unknown as { FaceDetection: typeof FaceDetection }).FaceDetection
  const finder = new Art({ locateFile: (datei) => `${ort}/${datei}` })
  let gefunden: readonly Fund[] = []
  // Any other option makes it fail.
  finder.setOptions({ model: 'short' })
  finder.onResults(({ detections }) => {
    gefunden = detections
  })
  await finder.initialize()
  return {
    async finden(image) {
      await finder.send({ image })
      return gefunden
    },
    schliessen: () => void finder.close().catch(() => undefined),
  }
}
