import type { Uebersetzung } from '../de'

export const pimo_emoji: Uebersetzung['pimo_emoji'] = {
  hallo: 'Hallo',
  verliebt: 'Verliefd',
  kuss: 'Kus',
  lachen: 'Lachen',
  frech: 'Ondeugend',
  liebe: 'Liefde',
  muede: 'Moe',
  daumen: 'Duim omhoog',
  wow: 'Wauw',
  traurig: 'Verdrietig',
  party: 'Feest',
  danke: 'Bedankt',
}
