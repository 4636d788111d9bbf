import { html, raw } from 'hono/html'
import { eintrag } from '../../src/shell/eintrag'
import { Abweisung } from '../Abweisung'
import { bremsen } from '../bremsen'
import { beilageVor } from '../chats/beilagen/beilageGeaendert'
import { blockiert, chatMit } from '../chats/chat'
import { sprache, t } from '../texte'
import { jetzt } from '../uhr'
import { modul } from '../umgebung'
import type { Zustand } from '../zustand'
import { nennung } from './landkarte/dienst'
import { ortsbild } from './ortsbild'
import { leserVon } from './punkt'

/** So often the page of somebody who moves is loaded anew. */
const TAKT_S = 10

/** A page with a map for each place that a member has sent. Its address is the key to it: each reader's own. */
export const ortskarte = modul()

ortskarte.get('/ortskarte/:id', (c) => {
  bremsen(c, 'ortskarte', 600)
  c.header('Cache-Control', 'no-store')
  c.header('Referrer-Policy', 'no-referrer')
  c.header('X-Robots-Tag', 'noindex')
  c.header('Content-Security-Policy', "default-src 'none'; style-src 'unsafe-inline'; img-src 'self'")
  const ort = ortVon(c.get('zustand'), c.req.param('id'), c.req.query('fuer'))
  const titel = ort.live ? t('cb.live', 'Live-Standort') : ort.name || t('cb.ort', 'Standort')
  return c.html(html`<!doctype html>
    <html lang="${sprache()}">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      ${ort.live ? html`<meta http-equiv="refresh" content="${TAKT_S}" />` : ''}
      <title>${titel}</title>
      <style>
        body { margin: 0; font: 16px/1.5 system-ui; color: #f6ecf2; background: #160a1c }
        main { max-width: 640px; margin: 0 auto; padding: 20px }
        h1 { margin: 0; font-size: 24px }
        p { margin: 4px 0 16px; color: #b9a6c2 }
        small { color: #b9a6c2 }
        a { display: block; margin: 0 0 16px; padding: 14px; border-radius: 999px; background: #c92a55;
          color: #fff; font-weight: 700; text-align: center; text-decoration: none }
        svg { display: block; width: 100%; border-radius: 18px }
      </style>
      <main>
        <h1>${titel}</h1>
        <p>${ort.lat.toFixed(5)}, ${ort.lng.toFixed(5)}${ort.live ? ` · ${vor(ort.um)}` : ''}</p>
        <a href="${wegDorthin(ort, c.req.header('User-Agent'))}">${t('cb.weg_dorthin', 'Weg dorthin')}</a>
        ${raw(ortsbild({ lat: ort.lat, lon: ort.lng }))}
        <small>${nennung()}</small>
      </main>
    </html>`)
})

/** Where the reader's own map finds the way: each system has another address for it. */
function wegDorthin({ lat, lng }: { lat: number; lng: number }, geraet = ''): string {
  const ort = `${lat},${lng}`
  if (/Android/.test(geraet)) return `geo:${ort}?q=${ort}`
  if (/iPhone|iPad|Macintosh/.test(geraet)) return `https://maps.apple.com/?daddr=${ort}&dirflg=w`
  return `https://www.openstreetmap.org/?mlat=${lat}&mlon=${lng}#map=17/${lat}/${lng}`
}

function vor(um: number): string {
  const n = Math.floor((jetzt() - um) / 60_000)
  return n < 1 ? t('ew.gerade', 'gerade eben') : t('ew.vor_min', 'vor {n} Min.', { n })
}

/** Not once they have left the chat, or a block stands between them and whoever shows their place. */
function ortVon(zustand: Zustand, id: string, fuer?: string) {
  const live = eintrag(zustand.map.live, id)
  const chat = chatMit(zustand, live?.chat ?? eintrag(zustand.map.orte, id))
  const leser = leserVon(zustand, id, chat?.leute, fuer)
  if (chat && leser !== undefined) {
    if (live && !blockiert(zustand, live.von, leser)) return { ...live, name: '', live: true }
    const ort = beilageVor(zustand, leser, chat.id, id)?.beilage
    if (ort?.art === 'ort') return { ...ort, um: 0, live: false }
  }
  throw new Abweisung(410, t('abw.karte_weg', 'Diese Karte gibt es nicht mehr.'))
}
