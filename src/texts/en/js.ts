import type { Uebersetzung } from '../de'

export const js: Uebersetzung['js'] = {
  foto_nach_vorn: "This is now your profile photo — it's the best one.",
  w_abwarten: 'wait and see',
  coach_ki: 'The coach needs your consent to AI — in your profile, under «Conversation with PIMO».',
  uebersetzen_ki: 'Translating needs your consent to AI — in your profile, under «Conversation with PIMO».',
}
