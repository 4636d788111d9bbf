import type { Stimmeinstellung } from '../../src/pimo/typen'
import { Abweisung } from '../Abweisung'
import { bremsen } from '../bremsen'
import { wahr } from '../lesen'
import { t } from '../texte'
import { koerper, modul, type Ruf } from '../umgebung'
import { kannSprechen, sprechen } from './sprechen'
import type { Stimmwahl } from './typen'

const LAENGSTENS = 600

export const STIMMWAHL: Stimmwahl = { stimme: 'frau', spricht: true }

/** Pimo's voice: which one, whether it is heard, and its sound. */
export const stimme = modul()

stimme.get('/me/pimo/stimme', async (c) => c.json(await stand(c)))

stimme.put('/me/pimo/stimme', async (c) => {
  const gesagt = await koerper<Stimmwahl>(c)
  const verfuegbar = await kannSprechen()
  const bisher = wahl(c)
  const neu = { ...bisher, spricht: wahr(gesagt.spricht) }
  if (gesagt.stimme === 'frau' || gesagt.stimme === 'mann') neu.stimme = gesagt.stimme
  c.get('zustand').pimo.stimmen[c.get('ich').id] = neu
  const name = c.get('ich').konto.display_name
  return c.json<Stimmeinstellung>({
    ...neu,
    verfuegbar,
    // A voice is chosen as a talk begins.
    ...(gesagt.stimme !== undefined && {
      begruessung: t('pimo.begruessung', 'Hoi {name}! Ich bin Pimo. Schön, dass du da bist.', { name }),
    }),
  })
})

stimme.get('/me/pimo/sprechen', async (c) => {
  const text = (c.req.query('text') ?? '').trim().slice(0, LAENGSTENS)
  if (!text) throw new Abweisung(400, t('abw.nachricht_leer', 'Die Nachricht ist leer.'))
  bremsen(c, 'pimo sprechen', 300)
  const ton = await sprechen(c, text, wahl(c).stimme, c.get('ich').konto.language)
  if (!ton) throw new Abweisung(404, t('abw.stumm', 'Vorlesen geht gerade nicht.'))
  return c.body(new Uint8Array(ton), 200, {
    'Content-Type': 'audio/wav',
    'Cache-Control': 'private, max-age=600',
  })
})

const wahl = (c: Ruf): Stimmwahl => c.get('zustand').pimo.stimmen[c.get('ich').id] ?? STIMMWAHL

async function stand(c: Ruf): Promise<Stimmeinstellung> {
  const verfuegbar = await kannSprechen()
  const { stimme, spricht } = wahl(c)
  return { stimme, spricht, verfuegbar }
}
