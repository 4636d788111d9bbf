import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake'

const wach = new Set<string>()

/** Keeps the screen on: as it goes dark, a phone silences whatever plays or records. */
export function wachHalten(wer: string, an: boolean): void {
  if (wach.has(wer) === an) return
  if (an) wach.add(wer)
  else wach.delete(wer)
  const getan = an ? activateKeepAwakeAsync(wer) : deactivateKeepAwake(wer)
  getan.catch(() => undefined)
}
