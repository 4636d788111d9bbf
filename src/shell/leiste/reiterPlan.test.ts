import { reiterPlan } from './reiterPlan'

const NICHTS = {
  einfach: false,
  chatKonto: false,
  plusAn: false,
  statusAn: false,
  promoterAn: false,
  mehrAn: false,
}
const ALLES = { ...NICHTS, plusAn: true, statusAn: true, promoterAn: true }

test.each([
  ['nothing switched on', NICHTS, 'entdecken raeume matches profil', ''],
  ['all of it', ALLES, 'entdecken raeume plus matches statusreiter profil promoterbereich', ''],
  [
    'all of it in a crowded bar',
    { ...ALLES, mehrAn: true },
    'matches entdecken plus statusreiter',
    'raeume profil promoterbereich',
  ],
  [
    'crowded without "+"',
    { ...ALLES, plusAn: false, mehrAn: true },
    'matches entdecken statusreiter raeume',
    'profil promoterbereich',
  ],
  [
    'five tabs, which still fit',
    { ...NICHTS, statusAn: true, mehrAn: true },
    'entdecken raeume matches statusreiter profil',
    '',
  ],
  [
    'a chat-only account',
    { ...ALLES, chatKonto: true, mehrAn: true },
    'matches statusreiter kamerareiter freundetab profil',
    '',
  ],
  ['simple mode', { ...ALLES, chatKonto: true, mehrAn: true, einfach: true }, 'matches anrufen hilfe', ''],
])('%s', (_, lage, sichtbar, mehr) => {
  const plan = reiterPlan(lage)
  expect(plan.sichtbar.join(' ')).toBe(sichtbar)
  expect(plan.mehr.join(' ')).toBe(mehr)
})
