import { html } from 'hono/html'
import { Abweisung } from '../../Abweisung'
import { t } from '../../texte'
import { modul, type Ruf } from '../../umgebung'
import { ausfuehren, kurz, type Meldung, meldungZeigen, nurVonHier } from '../../website/seitenformular'
import { webseite } from '../../website/webseite'
import { theke, wartende } from '../theke'
import { bestaetigen } from './bewerbung'
import { imPortal, imPortalAbmelden, imPortalAnmelden } from './sitzung'
import { betriebeVon, inSpracheVon, linkFinden, linkSenden, passwortSetzen, zugangPruefen } from './zugang'

/** The businesses' own pages on the website. */
export const portal = modul()

const BASIS = '/betriebsportal'
const BETRIEBE = `${BASIS}/betriebe`

portal.use(`${BASIS}/*`, nurVonHier, kurz, (c, next) => {
  const email = imPortal(c)
  return email === undefined ? next() : inSpracheVon(c.get('zustand'), email, next)
})

const titel = () => t('pp.titel', 'Partner-Portal')

const feld = (name: string, worte: string, art: string, merken: string) =>
  html`<label>${worte}<input name="${name}" type="${art}" autocomplete="${merken}" required /></label>`

const anmeldeseite = (meldungen: { anmelden?: Meldung; vergessen?: Meldung } = {}) =>
  webseite(
    titel(),
    html`<form method="post" action="${BASIS}/anmelden">
        ${meldungZeigen(meldungen.anmelden)}
        ${feld('email', t('bv.email', 'E-Mail deines Partner-Zugangs'), 'email', 'username')}
        ${feld('passwort', t('bv.passwort', 'Passwort deines Partner-Zugangs'), 'password', 'current-password')}
        <button>${t('web.anmelden', 'Anmelden')}</button>
      </form>
      <section>
        <h2>${t('pp.vergessen', 'Noch kein Passwort, oder vergessen?')}</h2>
        ${meldungZeigen(meldungen.vergessen)}
        <form method="post" action="${BASIS}/vergessen">
          ${feld('email', t('pp.adresse', 'E-Mail-Adresse des Betriebs'), 'email', 'email')}
          <button>${t('pp.link', 'Link schicken')}</button>
        </form>
      </section>`,
  )

portal.get(BASIS, (c) => {
  const zustand = c.get('zustand')
  const email = imPortal(c)
  if (email === undefined) return c.html(anmeldeseite())
  const meine = betriebeVon(zustand, email)
  return c.html(
    webseite(
      titel(),
      html`<p>${email}</p>
        ${meine.length ? '' : html`<p>${t('pp.leer', 'Sobald dein Betrieb geprüft ist, steht er hier.')}</p>`}
        <ul>
          ${meine.map(([id, { name, ort }]) => {
            const offen = wartende(zustand, id)
            return html`<li>
              <a href="${BETRIEBE}/${id}">${name}</a>${ort && `, ${ort}`}
              ${offen ? html`<b>${t('pp.offen', '{n} offen', { n: offen })}</b>` : ''}
            </li>`
          })}
        </ul>
        <form method="post" action="${BASIS}/abmelden"><button>${t('konto.logout', 'Abmelden')}</button></form>`,
    ),
  )
})

// A browser that comes back to what a form has answered asks for it anew.
portal.get(`${BASIS}/:formular{anmelden|vergessen}`, (c) => c.redirect(BASIS))

portal.post(`${BASIS}/anmelden`, async (c) => {
  const { email, passwort } = await c.req.parseBody()
  const anmelden = await ausfuehren(async () => {
    imPortalAnmelden(c, await zugangPruefen(c, email, passwort))
    return ''
  })
  return anmelden.fehler ? c.html(anmeldeseite({ anmelden })) : c.redirect(BASIS)
})

portal.post(`${BASIS}/vergessen`, async (c) => {
  const { email } = await c.req.parseBody()
  return c.html(anmeldeseite({ vergessen: await ausfuehren(() => linkSenden(c, email)) }))
})

portal.post(`${BASIS}/abmelden`, (c) => {
  imPortalAbmelden(c)
  return c.redirect(BASIS)
})

function zugangsseite(c: Ruf, meldung?: Meldung) {
  const zustand = c.get('zustand')
  const code = c.req.param('code') ?? ''
  const { an, bewerbung = '' } = linkFinden(zustand, code)
  const { name = '', ort = '' } = zustand.partnerportal.bewerbungen[bewerbung] ?? {}
  return webseite(
    titel(),
    html`${
      name &&
      html`<p>
        ${t('pp.willkommen', '{name}, {ort}, möchte VELUN-Partner werden. Stimmt das, dann leg hier dein Passwort fest. Stimmt es nicht, musst du nichts tun.', { name, ort })}
      </p>`
    }
      <form method="post" action="${BASIS}/zugang/${code}">
        ${meldungZeigen(meldung)}
        <label>${t('bv.email', 'E-Mail deines Partner-Zugangs')}<input value="${an}" autocomplete="username" readonly /></label>
        ${feld('passwort', t('pp.neu', 'Neues Passwort'), 'password', 'new-password')}
        <button>${t('g.speichern', 'Speichern')}</button>
      </form>`,
  )
}

/** The page of the link, or the way to a new one. */
async function linkseite(c: Ruf, meldung?: Meldung) {
  let seite: ReturnType<typeof zugangsseite> | undefined
  const vergessen = await ausfuehren(() => {
    seite = zugangsseite(c, meldung)
    return ''
  })
  return c.html(seite ?? anmeldeseite({ vergessen }))
}

portal.get(`${BASIS}/zugang/:code`, (c) => linkseite(c))

portal.post(`${BASIS}/zugang/:code`, async (c) => {
  const { passwort } = await c.req.parseBody()
  const meldung = await ausfuehren(async () => {
    const { an, bewerbung } = await passwortSetzen(c, c.req.param('code'), passwort)
    bestaetigen(c.get('zustand'), bewerbung)
    imPortalAnmelden(c, an)
    return ''
  })
  return meldung.fehler ? linkseite(c, meldung) : c.redirect(BASIS)
})

portal.use(`${BETRIEBE}/*`, (c, next) => (imPortal(c) ? next() : Promise.resolve(c.redirect(BASIS))))

portal.get(BETRIEBE, (c) => c.redirect(BASIS))

portal.route(
  BETRIEBE,
  theke(BETRIEBE, (c, betrieb) => {
    if (betriebeVon(c.get('zustand'), imPortal(c) ?? '').some(([id]) => id === betrieb)) return
    throw new Abweisung(403, t('abw.fremder_betrieb', 'Dieser Betrieb gehört nicht zu deinem Zugang.'))
  }),
)
