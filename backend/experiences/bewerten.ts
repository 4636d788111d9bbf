import { BEWERTUNG_MAX } from '../../src/experiences/grenzen'
import { Abweisung } from '../Abweisung'
import { text, zahl } from '../lesen'
import { stimmeGeben } from '../partner/sterne/stimmen'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { koerper, modul } from '../umgebung'
import { hier } from './hier'
import { belegt, istDabei } from './teilnehmen'
import type { Ereignis } from './typen'

/** How it was, for those who were there. */
export const bewerten = modul()

bewerten.post('/me/erlebnisse/:id/bewertung', async (c) => {
  const { sterne, text: worte, partner } = await koerper<Record<string, unknown>>(c)
  const { zustand, ich, eines } = hier(c)
  if (!istDabei(eines, ich) || eines.status !== 'offen' || eines.ende > jetzt()) {
    throw new Abweisung(409, t('abw.nicht_bewerten', 'Bewerten kann, wer dabei war, sobald es vorbei ist.'))
  }
  const neu = { sterne: sterneLesen(sterne), text: text(worte).trim().slice(0, BEWERTUNG_MAX) }
  const betriebe = betriebeLesen(eines, partner)
  eines.bewertet[ich] = neu
  // Whoever planned something and was alone there has not shown that they were there at all.
  if (belegt(eines) > 1) {
    for (const [id, n] of Object.entries(betriebe)) stimmeGeben(zustand, ich, id, n)
  }
  return c.json({ story: true })
})

function sterneLesen(wert: unknown): number {
  const sterne = zahl(wert)
  if (Number.isInteger(sterne) && sterne >= 1 && sterne <= 5) return sterne
  throw new Abweisung(400, t('abw.angabe', 'Diese Angabe können wir so nicht lesen.'))
}

/** Only businesses where they were. */
function betriebeLesen(eines: Ereignis, wert: unknown): Record<string, number> {
  const dort = [
    eines.betrieb,
    eines.treffpunktBetrieb,
    ...(eines.zwischenhalte ?? []).map((h) => h.partner_id),
  ]
  const genannte = (Array.isArray(wert) ? wert : []).slice(0, 30).map((einer) => Object(einer))
  return Object.fromEntries(
    genannte
      .filter(({ partner_id }) => partner_id && dort.includes(partner_id))
      .map(({ partner_id, sterne }) => [partner_id, sterneLesen(sterne)]),
  )
}
