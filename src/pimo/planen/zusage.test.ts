import type { Planentwurf } from './entwurf'
import type { Planvorschlag } from './typen'
import { zusage } from './zusage'

const plan: Planvorschlag = {
  plan_id: 'x',
  karten: [
    { art: 'partner', partner_id: 'p', name: 'Café Lindenhof', weg: 'kalender' },
    { art: 'freunde', gefunden: [{ user_id: 'mia', name: 'Mia' }], mehrdeutig: [] },
  ],
}

test.each<[Partial<Planentwurf>, string]>([
  [{}, 'Ich reserviere für 2 bei Café Lindenhof. Ich lade Mia ein.'],
  [{ slot_id: null, personen: 3, freunde: [] }, 'Ich frage bei Café Lindenhof für 3 an.'],
  [{ slot_id: null, weg: 'link', freunde: [] }, 'Den Platz bei Café Lindenhof buchst du danach selbst.'],
  [{ slot_id: null, partner_id: null, weg: 'ohne' }, 'Ich lege das Erlebnis an. Ich lade Mia ein.'],
])('with %j the yes means "%s"', (mehr, erwartet) => {
  const entwurf = { partner_id: 'p', slot_id: 's', weg: 'kalender', personen: 2, freunde: ['mia'] } as const
  expect(zusage(plan, { ...entwurf, titel: '', zeit: '', treffpunkt: '', oeffentlich: false, ...mehr })).toBe(
    erwartet,
  )
})
