import { anderswoGeaendert } from '@/platform/seite'
import { lesen, loeschen, schreiben } from '@/platform/speicher'

const SCHLUESSEL = 'velun_token'

/** Once filled the truth of this run, whatever becomes of the store. */
let token: string | undefined

export async function tokenLesen(): Promise<string> {
  if (token === undefined) {
    const gespeichert = await lesen(SCHLUESSEL).catch(() => null)
    // A sign-in may have ended while the store was read.
    token ??= gespeichert ?? ''
  }
  return token
}

export async function tokenSetzen(neu: string): Promise<void> {
  token = neu
  await schreiben(SCHLUESSEL, neu).catch(() => undefined)
}

export async function tokenLoeschen(): Promise<void> {
  token = ''
  await loeschen(SCHLUESSEL).catch(() => undefined)
}

/** Follows a sign-in or sign-out in another window of the browser, and tells of it. */
export const tokenAnderswo = (melden: () => void): (() => void) =>
  anderswoGeaendert(SCHLUESSEL, () => {
    token = undefined
    melden()
  })
