import {
  addScreenshotListener,
  allowScreenCaptureAsync,
  preventScreenCaptureAsync,
} from 'expo-screen-capture'

export const MELDET_SCREENSHOTS = true

/** Keeps screenshots and recordings off, or lets them again; a phone that can't is no failure. */
export const bildschutz = (an: boolean): void => {
  const geaendert = an ? preventScreenCaptureAsync('velun-chat') : allowScreenCaptureAsync('velun-chat')
  geaendert.catch(() => undefined)
}

/** Tells of each screenshot, where the phone does, until the answer is called. */
export function beiScreenshot(melden: () => void): () => void {
  try {
    const hoerer = addScreenshotListener(melden)
    return () => hoerer.remove()
  } catch {
    return () => undefined
  }
}
