import { type Context, Hono } from 'hono'
import { createMiddleware } from 'hono/factory'
import { Abweisung } from './Abweisung'
import { geraetMerken } from './auth/geraete/bekannte'
import { gilt } from './auth/sitzungen'
import { bremsen } from './bremsen'
import { begrenzen } from './hochgeladen/begrenzen'
import { hash } from './kennung'
import type { Lager } from './lager/lager'
import { zuTief } from './lesen'
import type { Mitglied } from './mitglied'
import { gesehen } from './mitglieder/gesehen'
import { t } from './texte'
import type { Zustand } from './zustand'

export interface Umgebung {
  Bindings: {
    /** Another call of the same moment has done already what was due. */
    nebenher?: boolean
    /** The reply on its way: there is none in some tests. */
    outgoing?: { destroyed: boolean }
  }
  Variables: {
    lager: Lager
    zustand: Zustand
    ich: Mitglied
    anmeldung?: string
    /** With it a page's script may run. */
    secureHeadersNonce?: string
    /** Of a body these count for nothing. */
    ohneFelder?: readonly string[]
  }
}

export type Ruf<Weg extends string = string> = Context<Umgebung, Weg>

export const modul = () => new Hono<Umgebung>()

/** In ten minutes. No app of ours comes near it, and nobody takes the others' turn for longer. */
const ALLES = 20_000

/** Lets signed-in members through alone; the call then finds them as `ich`. */
export const angemeldet = createMiddleware<Umgebung>(async (c, next) => {
  const zustand = c.get('zustand')
  const sitzung = zustand.auth.sitzungen[tokenHash(c)]
  const ich = mitgliedZu(c)
  if (!ich || !sitzung) throw abgemeldet()
  bremsen(c, 'alles', ALLES)
  if (!abwesend(c)) gesehen(zustand, ich, sitzung)
  geraetMerken(c, ich, sitzung)
  if (!sitzung.browser && ausBrowser(c)) sitzung.browser = true
  c.set('ich', ich)
  c.set('anmeldung', anmeldungZu(c))
  await next()
})

/** Browsers send these by themselves, and no page can leave them out. */
const ausBrowser = (c: Ruf): boolean =>
  (c.req.header('Sec-Fetch-Site') ?? c.req.header('Origin')) !== undefined

const abgemeldet = () => new Abweisung(403, t('abw.anmelden', 'Bitte melde dich neu an.'))

/**
 * Ends a call whose device was signed out while it waited: for its body, an upload or a conversion. Whatever waits asks
 * this before it changes anything.
 */
export function nochAngemeldet(c: Ruf): void {
  const anmeldung = c.get('anmeldung')
  if (anmeldung === undefined || mitgliedZu(c) || gilt(c.get('zustand'), anmeldung)) return
  throw abgemeldet()
}

/** The app calls by itself: the member does not have it before them. */
export const abwesend = (c: Ruf): boolean => c.req.header('X-Velun-Abwesend') !== undefined

export function tokenHash(c: Ruf): string {
  return hash(c.req.header('Authorization')?.replace(/^Bearer /, '') ?? '')
}

/** Names the sign-in that the call belongs to: it stays when another token takes over. */
export function anmeldungZu(c: Ruf): string {
  const sitzung = tokenHash(c)
  return c.get('zustand').auth.sitzungen[sitzung]?.anfang ?? sitzung
}

/** The member whose token the call carries, if any. */
export function mitgliedZu(c: Ruf): Mitglied | undefined {
  const { auth, mitglieder } = c.get('zustand')
  const sitzung = auth.sitzungen[tokenHash(c)]
  return sitzung && mitglieder[sitzung.mitglied]
}

/** The call's JSON body. Its fields may be anything: `text`, `zahl` and `wahr` read them (`lesen.ts`). */
export async function koerper<T>(c: Ruf): Promise<Partial<Record<keyof T, unknown>>> {
  await begrenzen(c, 1, t('abw.zu_viel', 'Das ist zu viel auf einmal.'))
  const inhalt = await c.req.json().catch(() => null)
  nochAngemeldet(c)
  if (zuTief(inhalt)) throw new Abweisung(400, t('abw.angaben', 'Diese Angaben können wir so nicht lesen.'))
  if (typeof inhalt !== 'object' || inhalt === null) return {}
  for (const feld of c.get('ohneFelder') ?? []) delete inhalt[feld]
  return inhalt
}
