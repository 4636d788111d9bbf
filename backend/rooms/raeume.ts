import { zusagenFuer } from '../../src/rooms/raeume/zusagen'
import { Abweisung } from '../Abweisung'
import { bremsen } from '../bremsen'
import { text, wahr } from '../lesen'
import { meins } from '../profile/meinProfil'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { koerper, modul } from '../umgebung'
import { angekreuzte, ankreuzen } from './angekreuzt'
import { einwilligungFuer, themaVon, warnt } from './themen'
import { themaVerlassen } from './verlassen'

/** The topic rooms, and which the member has ticked. */
export const raeume = modul()

raeume.get('/me/raeume', (c) =>
  c.json({
    raeume: Object.fromEntries(
      angekreuzte(c.get('zustand'), c.get('ich').id).map((raum) => [raum, { aktiv: true }]),
    ),
  }),
)

raeume.put('/me/raeume', async (c) => {
  const { raum: welcher, aktiv, ...zusagen } = await koerper<Record<string, unknown>>(c)
  const [zustand, ich, raum] = [c.get('zustand'), c.get('ich').id, text(welcher)]
  bremsen(c, 'ankreuzen', 300)
  const thema = themaVon(raum)
  if (!thema) throw new Abweisung(404, t('abw.raum_weg', 'Diesen Raum gibt es nicht (mehr).'))
  if (!wahr(aktiv)) {
    themaVerlassen(zustand, ich, raum)
    return c.json({ ok: true })
  }
  if (!zusagenFuer({ ...thema, warn: warnt(thema) }).every((eine) => wahr(zusagen[eine]))) {
    throw new Abweisung(400, t('abw.raum_zusage', 'Dieser Raum braucht zuerst deine Zustimmung.'))
  }
  const zweck = einwilligungFuer(raum)
  if (zweck) meins(c).einwilligungen[zweck] ??= { version: 'v1', seit: jetzt() }
  ankreuzen(zustand, ich, raum)
  return c.json({ ok: true })
})
