import type { Plan } from '../../../src/experiences/typen'
import { Abweisung } from '../../Abweisung'
import { bremsen, TAG } from '../../bremsen'
import { schreibenPruefen } from '../../chats/chat'
import { nameVon } from '../../chats/wer'
import { neueId } from '../../kennung'
import { text, wahr } from '../../lesen'
import { angekreuzte, raeumeVon } from '../../rooms/angekreuzt'
import { ansagen } from '../../rooms/planen/ansagen'
import { planraum } from '../../rooms/runden/runde'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { koerper, modul } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { LEER } from '../leer'
import { geschuetzt } from '../sichtbar'
import { titelAussen } from '../titelAussen'
import { ankuendigen } from './ankuendigen'
import { halteLesen, planLesen, reichweiteLesen, stelleLesen, werkzeugeLesen } from './lesen'
import { ungefaehr } from './ungefaehr'

const JE_TAG = 20

/** A member plans something for others to join. */
export const planen = modul()

planen.post('/me/erlebnisse', async (c) => {
  const felder = await koerper<Plan & Record<string, unknown>>(c)
  const [zustand, ich] = [c.get('zustand'), c.get('ich')]
  const gewaehlt = text(felder.raum)
  // What is planned from within a member's own room stays there.
  const runde = felder.kunden_raum === undefined ? undefined : planraum(c, text(felder.kunden_raum))
  const raum = runde?.raum ?? gewaehlt
  if (runde) schreibenPruefen(zustand, runde, ich)
  else raumPruefen(zustand, ich.id, raum)
  const plan = planLesen(felder)
  const wo = stelleLesen(zustand, {
    name: felder.treffpunkt_name,
    lat: felder.treffpunkt_lat,
    lon: felder.treffpunkt_lon,
    partner_id: felder.treffpunkt_partner_id,
  })
  if (!wo.betrieb && !wahr(felder.oeffentlicher_ort)) {
    throw new Abweisung(400, t('abw.oeffentlich', 'Trefft euch an einem öffentlichen Ort.'))
  }
  const werkzeuge = werkzeugeLesen(felder, plan, geschuetzt({ raum }))
  const halte = plan.art === 'tour' ? halteLesen(zustand, ich.id, felder.zwischenhalte ?? []) : []
  bremsen(c, 'planen', JE_TAG, TAG)

  const id = neueId()
  zustand.experiences.erlebnisse[id] = {
    ...structuredClone(LEER),
    ...plan,
    ...{ raum, gastgeber: ich.id, seit: jetzt(), treffpunkt: wo.name },
    ...(runde && { runde: runde.id }),
    ...(wo.betrieb && { treffpunktBetrieb: wo.betrieb }),
    ...(wo.punkt ? { punkt: wo.punkt, genau: true } : ungefaehr(zustand, ich.id, wo.name)),
    ...(halte.length && { zwischenhalte: halte }),
    ...werkzeuge,
    ...(werkzeuge.mehrtaegig && { tage: Math.max(1, Math.round((plan.ende - plan.start) / TAG)) }),
    ...reichweiteLesen(felder.reichweite),
    ...(wahr(felder.unterraum_region) && { unterraum: true }),
  }
  if (runde) {
    const titel = titelAussen({ ...LEER, raum, titel: plan.titel })
    const andere = runde.leute.filter((wer) => wer !== ich.id)
    ansagen(zustand, runde, { von: ich.id, an: andere, nachricht: id }, () =>
      t('push.raum_geplant', '{name} plant: {titel}', { name: nameVon(zustand, ich.id), titel }),
    )
  } else ankuendigen(zustand, id)
  return c.json({ id })
})

function raumPruefen(zustand: Zustand, ich: string, raum: string): void {
  if (!angekreuzte(zustand, ich).includes(raum)) {
    throw new Abweisung(403, t('abw.nicht_im_raum', 'In diesem Raum bist du nicht.'))
  }
  if (geschuetzt({ raum }) && !raeumeVon(zustand, ich).includes(raum)) {
    throw new Abweisung(403, t('abw.raum_selfie', 'Der Raum öffnet sich, sobald dein Selfie bestätigt ist.'))
  }
}
