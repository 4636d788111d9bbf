import { wegwerfen } from '@/platform/speicher/verwahrung'
import { abmeldungenMelden, abmeldungMerken } from '@/shell/konto/abmeldung'
import { kontofach } from '@/shell/konto/kontofach'
import { tokenLesen, tokenLoeschen } from '@/shell/konto/token'

const GEDULD_MS = 4000

/** Signs out without the help of any screen, and without a connection if need be. */
export async function notAbmelden(): Promise<void> {
  const token = await tokenLesen()
  if (!token) return
  await abmeldungMerken(token)
  // An app that fails at each start has no other moment to tell the back end.
  await Promise.race([abmeldungenMelden(), new Promise((fertig) => setTimeout(fertig, GEDULD_MS))])
  const fach = kontofach(token)
  await tokenLoeschen()
  await wegwerfen(fach).catch(() => undefined)
}
