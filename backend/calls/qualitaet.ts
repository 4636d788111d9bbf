import { html } from 'hono/html'
import { eintrag } from '../../src/shell/eintrag'
import { bremsen } from '../bremsen'
import { neueId } from '../kennung'
import type { Teil } from '../Teil'
import { jetzt } from '../uhr'
import { koerper, modul, type Ruf } from '../umgebung'

/** The oldest make room. */
const HOECHSTENS = 200
const FELDER_MAX = 60
const TEXT_MAX = 60

/** How good calls are, for whoever looks after them. */
export const qualitaet = modul()

qualitaet.post('/me/anrufe/:id/qualitaet', (c) => {
  const { calls } = c.get('zustand')
  const anruf = eintrag(calls.laufend, c.req.param('id')) ?? eintrag(calls.anrufe, c.req.param('id'))
  return aufnehmen(c, anruf && [anruf.von, anruf.an])
})

qualitaet.post('/me/gruppenanrufe/:id/qualitaet', (c) => {
  const anruf = eintrag(c.get('zustand').calls.gruppenanrufe, c.req.param('id'))
  return aufnehmen(c, anruf && Object.keys(anruf.leute))
})

async function aufnehmen(c: Ruf<`${string}/:id/${string}`>, leute: readonly string[] = []) {
  const gesendet = await koerper<Record<string, unknown>>(c)
  const { calls } = c.get('zustand')
  const ich = c.get('ich').id
  // It is sent as a call ends, and nobody waits for an answer.
  if (!leute.includes(ich)) return c.json({ ok: false })
  bremsen(c, 'qualitaet', 60)
  const werte = Object.entries(gesendet).filter(
    (feld): feld is [string, string | number | boolean] =>
      ['number', 'boolean'].includes(typeof feld[1]) ||
      (typeof feld[1] === 'string' && feld[1].length <= TEXT_MAX),
  )
  calls.berichte[neueId()] = {
    anruf: c.req.param('id'),
    von: ich,
    wann: jetzt(),
    werte: Object.fromEntries(werte.slice(0, FELDER_MAX)),
  }
  for (const id of Object.keys(calls.berichte).slice(0, -HOECHSTENS)) delete calls.berichte[id]
  return c.json({ ok: true })
}

export const zeigen: NonNullable<Teil['entwicklung']>['zeigen'] = (c) => {
  const neueste = Object.values(c.get('zustand').calls.berichte)
    .sort((a, b) => b.wann - a.wann)
    .slice(0, 6)
  return (
    neueste.length > 0 &&
    html`<h2>Anrufe</h2>
      ${neueste.map(
        ({ anruf, von, wann, werte }) =>
          html`<details>
            <summary>${new Date(wann).toLocaleTimeString('de-CH')} ${von}, ${String(werte.dauer_s)} s, ${String(werte.weg)}</summary>
            <p>${anruf}: ${Object.entries(werte)
              .map(([name, wert]) => `${name} ${wert}`)
              .join(', ')}</p>
          </details>`,
      )}`
  )
}
