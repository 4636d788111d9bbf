import { anderswoGeaendert } from '@/platform/seite'
import { lesen, loeschen, schreiben } from '@/platform/speicher/speicher'
import { fachGeben, fachMerken, kontofach } from './kontofach'

const SCHLUESSEL = 'velun_token'
const FACH = 'velun_fach'
/** The drawers of the person's other accounts, which wait until their turn comes again. */
const ANDERE = 'velun_andere_faecher'

/** Once filled the truth of this run, whatever becomes of the store. */
let token: string | undefined

export async function tokenLesen(): Promise<string> {
  if (token === undefined) {
    const gelesen = await Promise.all([SCHLUESSEL, FACH].map((name) => lesen(name).catch(() => null)))
    // A sign-in may have ended while the store was read.
    if (token === undefined) {
      const [gespeichert, fach = null] = gelesen
      fachMerken(fach)
      token = gespeichert ?? ''
    }
  }
  return token
}

/** Answers whether the next start will know it too. */
export async function tokenSetzen(neu: string): Promise<boolean> {
  token = neu
  return schreiben(SCHLUESSEL, neu).then(
    () => true,
    () => false,
  )
}

/** The same account goes on under another token. What the device keeps for it stays its own. */
export async function tokenWechseln(neu: string): Promise<void> {
  const fach = fachGeben(neu, kontofach(await tokenLesen()))
  token = neu
  // First: another window that sees the token looks for its drawer.
  await schreiben(FACH, fach).catch(() => undefined)
  await schreiben(SCHLUESSEL, neu).catch(() => undefined)
}

/** Another account of the same person takes over from this one, whose drawer waits for its return. */
export async function tokenTauschen(neu: string, von: string, zu: string): Promise<void> {
  const { [zu]: seines, ...andere } = await andereFaecher()
  andere[von] = kontofach(await tokenLesen())
  await schreiben(ANDERE, JSON.stringify(andere)).catch(() => undefined)
  if (seines) await schreiben(FACH, fachGeben(neu, seines)).catch(() => undefined)
  await schreiben(SCHLUESSEL, neu).catch(() => undefined)
  // Last: until then the screens are still the first account's, and so are their calls.
  token = neu
}

/** By account. */
export const andereFaecher = async (): Promise<Record<string, string>> =>
  JSON.parse((await lesen(ANDERE).catch(() => null)) ?? '{}')

export async function tokenLoeschen(): Promise<void> {
  token = ''
  await Promise.all([SCHLUESSEL, FACH, ANDERE].map((name) => loeschen(name).catch(() => undefined)))
}

/** Follows a sign-in or sign-out in another window of the browser, and tells of it. */
export const tokenAnderswo = (melden: () => void): (() => void) =>
  anderswoGeaendert(SCHLUESSEL, () => {
    token = undefined
    melden()
  })
