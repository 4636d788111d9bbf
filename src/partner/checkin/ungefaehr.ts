import { darfOrten, stelle } from '@/platform/standort/stelle'

const GEDULD_MS = 6000

/** About where the member is; nothing where they don't tell, or the device takes long. */
export async function ungefaehr(): Promise<{ lat?: number; lon?: number }> {
  try {
    if (!(await darfOrten(true))) return {}
    const zuSpaet = new Promise<undefined>((fertig) => setTimeout(fertig, GEDULD_MS))
    const hier = await Promise.race([stelle(), zuSpaet])
    return hier ? { lat: hier.lat, lon: hier.lng } : {}
  } catch {
    return {}
  }
}
