import { html, raw } from 'hono/html'
import { eintrag } from '../../../src/shell/eintrag'
import { Abweisung } from '../../Abweisung'
import { webMitglied } from '../../auth/webanmeldung'
import { bremsen } from '../../bremsen'
import { zahl } from '../../lesen'
import { nennung } from '../../map/landkarte/dienst'
import { punktLesen } from '../../map/punkt'
import { inSprache, t } from '../../texte'
import { koerper, modul, type Ruf } from '../../umgebung'
import { websiteAdresse } from '../../website/website'
import { darfSehen, istDort } from '../sichtbar'
import { ansichtFuer, tourbild } from './bild'
import { istLive, melden, schluessel, unterwegs } from './live'
import { SKRIPT } from './skript'
import { hatKarte, orteVon } from './weg'

/** The tour on the website, where those who take part see each other. */
export const tourseite = modul()

/** A tour for whoever has come signed in and may see it; who is on the way shows to those who take part. */
export function tourFuer(c: Ruf, id: unknown) {
  const [zustand, ich] = [c.get('zustand'), webMitglied(c)]
  if (!ich) return undefined
  const eines = eintrag(zustand.experiences.erlebnisse, id)
  if (!eines || !darfSehen(zustand, ich.id, eines) || !hatKarte(ich.id, eines)) return undefined
  return { zustand, ich, id: String(id), eines, dabei: istDort(zustand, ich.id, eines) }
}

type Tour = NonNullable<ReturnType<typeof tourFuer>>

function diese(c: Ruf, id: unknown): Tour {
  const tour = tourFuer(c, id)
  if (!tour) throw new Abweisung(404, t('abw.weg', 'Das gibt es hier nicht.'))
  return tour
}

tourseite.get('/tour/karte', (c) => {
  const { id, b, h, z, lat, lon, dx, dy } = c.req.query()
  const tour = diese(c, id)
  bremsen(c, 'tourkarte', 1200)
  const [breite, hoehe] = [b, h].map((wert) => Math.min(2000, Math.max(100, Math.round(zahl(wert)))))
  const blick = z ? { z: zahl(z), lat: zahl(lat), lon: zahl(lon), dx: zahl(dx), dy: zahl(dy) } : undefined
  const orte = orteVon(tour.eines)
  const leute = (tour.dabei ? unterwegs(tour.zustand, tour.ich.id, tour.id, tour.eines) : []).map(
    ({ punkt, name, ich }) => ({
      ...{ name, ich },
      ...punkt,
    }),
  )
  const ansicht = ansichtFuer(orte.length ? orte : leute, breite ?? 0, hoehe ?? 0, blick)
  c.header('Cache-Control', 'no-store')
  if (!ansicht) {
    const worte = t('tk.noch_leer', 'Sobald jemand den Standort teilt, siehst du ihn hier auf der Karte.')
    return c.html(html`<p>${worte}</p>`)
  }
  return c.html(tourbild(ansicht, { orte, leute }))
})

tourseite.post('/tour/live', async (c) => {
  const { id, lat, lon, beginnt } = await koerper<Record<'id' | 'lat' | 'lon' | 'beginnt', unknown>>(c)
  const { zustand, ich, eines, id: erlebnis, dabei } = diese(c, id)
  const wo = punktLesen({ lat, lng: lon })
  const ort = { erlebnis, wer: ich.id, punkt: { lat: wo.lat, lon: wo.lng } }
  if (!dabei || !istLive(eines) || !melden(zustand, ort, beginnt === true)) {
    throw new Abweisung(409, t('abw.live_zu', 'Hier teilst du deinen Standort gerade nicht.'))
  }
  return c.json({ ok: true })
})

tourseite.post('/tour/ende', (c) => {
  const { zustand, ich, id } = diese(c, c.req.query('id'))
  delete zustand.tour.standorte[schluessel(id, ich.id)]
  return c.json({ ok: true })
})

export const tourAntwort = (c: Ruf, { ich, id, eines, dabei }: Tour) =>
  inSprache(ich.konto.language, () => {
    c.header('Cache-Control', 'no-store')
    c.header('Referrer-Policy', 'no-referrer')
    return c.html(html`<!doctype html>
      <html lang="${ich.konto.language ?? 'de'}">
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width" />
        <title>VELUN</title>
        <style>
          * { box-sizing: border-box }
          body { margin: 0; font: 16px/1.5 system-ui; color: #f6ecf2; background: #160a1c }
          main { display: flex; flex-direction: column; gap: 10px; height: 100dvh; max-width: 900px; margin: 0 auto; padding: 14px }
          h1 { margin: 0; font-size: 22px }
          p { margin: 0; font-size: 14px; color: #b9a6c2 }
          #karte { position: relative; flex: 1; min-height: 260px; overflow: hidden; border-radius: 18px; background: #2a1533; touch-action: none }
          #bild p { padding: 24px }
          svg { display: block; width: 100%; height: 100%; user-select: none; cursor: grab }
          text { font: 700 12px system-ui; fill: #fff; text-anchor: middle }
          .name { paint-order: stroke; stroke: #160a1c; stroke-width: 4px }
          nav { position: absolute; right: 24px; margin-top: 10px; display: grid; gap: 8px; z-index: 1 }
          button, a.knopf { min-height: 44px; padding: 0 18px; border: 0; border-radius: 22px; font: 700 15px system-ui; color: #fff; background: #d92e5c }
          nav button { width: 44px; padding: 0; font-size: 22px; background: #160a1ccc }
          a { color: #ff9db5 }
          [hidden] { display: none }
        </style>
        <main data-id="${id}">
          <h1>${eines.titel}</h1>
          <div id="karte" role="application" aria-label="${t('tk.app_karte', 'Karte')}">
            <nav>
              <button id="naeher" aria-label="${t('tk.naeher', 'Näher')}">+</button>
              <button id="weiter" aria-label="${t('tk.weiter', 'Weiter weg')}">−</button>
            </nav>
            <div id="bild" style="height: 100%"></div>
          </div>
          <p>${nennung()}</p>
          <button id="teilen" ${dabei && istLive(eines) ? '' : 'hidden'}
            data-an="${t('tk.live_an', 'Live-Standort teilen')}"
            data-aus="${t('tk.live_aus', 'Teilen beenden')}">${t('tk.live_an', 'Live-Standort teilen')}</button>
          <p id="meldung" role="status" data-nein="${t('tk.live_nein', 'Dein Gerät gibt den Standort nicht frei.')}"></p>
          <p ${dabei ? '' : 'hidden'}>${t('tk.live_seite', 'Freiwillig, nur für den Gastgeber und wer dabei ist. Es endet mit der Tour, und sobald du diese Seite schliesst — wir speichern keinen Verlauf.')}</p>
          <p><a href="${websiteAdresse(c)}/erlebnis/${encodeURIComponent(id)}">${t('tk.in_der_app', 'In VELUN öffnen')}</a></p>
        </main>
        <script nonce="${c.get('secureHeadersNonce')}">
          ${raw(SKRIPT)}
        </script>
      </html>`)
  })
