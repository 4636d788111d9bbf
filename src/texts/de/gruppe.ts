import type { GRUPPENGROESSEN } from '../kennungen/profilauswahl'

export const gruppe = {
  zu_zweit: 'Lieber zu zweit',
  kleine_gruppe: 'Gerne in kleiner Gruppe',
  beides: 'Beides, je nachdem',
  egal: 'Ist mir egal',
  grosse_runde: 'Gern in grosser Runde',
} satisfies Record<(typeof GRUPPENGROESSEN)[number], string>
