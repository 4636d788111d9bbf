import { wegwerfen } from '@/platform/verwahrung'
import { api } from '@/shell/daten/api'
import { kontofach } from '@/shell/konto/kontofach'
import { tokenLesen, tokenLoeschen } from '@/shell/konto/token'

const GEDULD_MS = 4000

/** Signs out without the help of any screen, and without a connection if need be. */
export async function notAbmelden(): Promise<void> {
  const token = await tokenLesen()
  const abbruch = new AbortController()
  const uhr = setTimeout(() => abbruch.abort(), GEDULD_MS)
  await api('/auth/logout', 'POST', undefined, { abbruch: abbruch.signal }).catch((grund) =>
    console.warn('[fehlerschirm] Abmelden beim Server:', grund.message),
  )
  clearTimeout(uhr)
  const fach = token && kontofach(token)
  await tokenLoeschen()
  if (fach) await wegwerfen(fach).catch(() => undefined)
}
