import { getCookie, setCookie } from 'hono/cookie'
import { hash } from '../kennung'
import type { Mitglied } from '../mitglied'
import { gesehen } from '../mitglieder/gesehen'
import type { Ruf } from '../umgebung'
import { eigeneWebsite } from '../website/website'

const KEKS = 'velun_web'

/** Whoever is signed in on the website in this browser. */
export function webMitglied(c: Ruf): Mitglied | undefined {
  const zustand = c.get('zustand')
  const sitzung = zustand.auth.sitzungen[webSitzung(c)]
  const ich = sitzung && zustand.mitglieder[sitzung.mitglied]
  if (ich) gesehen(zustand, ich, sitzung)
  return ich
}

/** The id of this browser's sign-in, whether there is one yet or not. */
export const webSitzung = (c: Ruf): string => hash(getCookie(c, KEKS) ?? '')

/** First the sign-in, then the page that was asked for; what follows its `#` the browser carries along. */
export function zurAnmeldung(c: Ruf): Response {
  const { pathname, search } = new URL(c.req.url)
  return c.redirect(`/login?ziel=${encodeURIComponent(pathname + search)}`)
}

/** The browser shows this token from now on. Scripts can't read it, and other sites can't send it along. */
export const webToken = (c: Ruf, token: string): void =>
  setCookie(c, KEKS, token, {
    httpOnly: true,
    sameSite: 'Lax',
    secure: eigeneWebsite(c).startsWith('https'),
    maxAge: 180 * 24 * 3600,
  })
