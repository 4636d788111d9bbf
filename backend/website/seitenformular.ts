import { csrf } from 'hono/csrf'
import { createMiddleware } from 'hono/factory'
import { html } from 'hono/html'
import { Abweisung } from '../Abweisung'
import { webMitglied, webSitzung, zurAnmeldung } from '../auth/webanmeldung'
import { begrenzen } from '../hochgeladen/begrenzen'
import { inSprache, t } from '../texte'
import type { Umgebung } from '../umgebung'

/** Lets who is signed in on the website go on, as `ich`; others sign in first. */
export const imWebAngemeldet = createMiddleware<Umgebung>(async (c, next) => {
  const ich = webMitglied(c)
  if (!ich) return zurAnmeldung(c)
  c.set('ich', ich)
  // An upload whose browser is signed out meanwhile changes nothing.
  c.set('anmeldung', webSitzung(c))
  return inSprache(ich.konto.language, next)
})

/** Only our own pages may send a form. */
export const nurVonHier = csrf()

/**
 * No form here takes files: whoever sends more than words is not read to the end. It is read before anybody asks who
 * sends it, as the browser may be signed out while it is on the way.
 */
export const kurz = createMiddleware<Umgebung>(async (c, next) => {
  await begrenzen(c, 1, t('abw.zu_viel', 'Das ist zu viel auf einmal.'))
  await c.req.parseBody().catch(() => {
    throw new Abweisung(400, t('abw.unlesbar', 'Diese Angabe können wir so nicht lesen.'))
  })
  await next()
})

/** What came of a form, above the page that it stood on. */
export interface Meldung {
  fehler?: string
  ok?: string
}

/** Does what a form asks for. Why it was refused stands on the page. */
export async function ausfuehren(tun: () => Promise<string> | string): Promise<Meldung> {
  try {
    return { ok: await tun() }
  } catch (grund) {
    if (grund instanceof Abweisung) return { fehler: grund.message }
    throw grund
  }
}

export const meldungZeigen = ({ fehler, ok }: Meldung = {}) =>
  fehler
    ? html`<p class="fehler" role="alert">${fehler}</p>`
    : ok
      ? html`<p class="ok" role="status">${ok}</p>`
      : ''
