/** A page without https has no camera at all. */
export const KAMERA_DA: boolean = typeof navigator !== 'undefined' && navigator.mediaDevices !== undefined

/** What the browser knows without asking; some tell nobody. */
async function bekannt(was: 'camera' | 'microphone'): Promise<PermissionState> {
  try {
    return (await navigator.permissions.query({ name: was as PermissionName })).state
  } catch {
    return 'prompt'
  }
}

/** A browser asks as the device opens. */
async function oeffnen(was: MediaStreamConstraints): Promise<boolean> {
  try {
    const strom = await navigator.mediaDevices.getUserMedia(was)
    for (const spur of strom.getTracks()) spur.stop()
    return true
  } catch {
    return false
  }
}

export const kameraErlaubt = async (): Promise<boolean> => (await bekannt('camera')) === 'granted'

/** Once allowed it opens a single time, for its picture. */
export const kameraErlauben = async (): Promise<boolean> =>
  (await kameraErlaubt()) || oeffnen({ video: true })

/** Some browsers forget a yes with each use. */
let gefragt = false

export const mikrofonErlaubt = async (): Promise<boolean> =>
  gefragt || (await bekannt('microphone')) === 'granted'

export async function mikrofonErlauben(): Promise<boolean> {
  gefragt = await oeffnen({ audio: true })
  return gefragt
}
