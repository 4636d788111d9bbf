/** A page without https has no camera at all. */
export const KAMERA_DA: boolean = typeof navigator !== 'undefined' && navigator.mediaDevices !== undefined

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

export const kameraErlauben = (): Promise<boolean> => oeffnen({ video: true })

/** Some browsers forget a yes, or tell nobody of it. */
let gefragt = false

export async function mikrofonErlaubt(): Promise<boolean> {
  if (gefragt) return true
  try {
    return (await navigator.permissions.query({ name: 'microphone' as PermissionName })).state === 'granted'
  } catch {
    return false
  }
}

export async function mikrofonErlauben(): Promise<boolean> {
  gefragt = await oeffnen({ audio: true })
  return gefragt
}
