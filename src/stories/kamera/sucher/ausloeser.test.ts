import { type Ereignis, RUHT, schritt, type Umstaende } from './ausloeser'

const SOFORT: Umstaende = { timer: 0, mikrofon: true }
const OHNE_TON: Umstaende = { timer: 0, mikrofon: false }
const IN_DREI: Umstaende = { timer: 3, mikrofon: true }

/** What comes of it all, and where the shutter is then. */
function folge(ereignisse: string, umstaende: Umstaende): string {
  let stand = RUHT
  const taten: string[] = []
  for (const ereignis of ereignisse.split(' ')) {
    const [neu, tat] = schritt(stand, ereignis as Ereignis, umstaende)
    stand = neu
    if (tat) taten.push(tat)
  }
  return [...taten, stand.phase].join(' ')
}

test.each<[string, string, Umstaende, string]>([
  ['a tap', 'druecken loslassen fertig', SOFORT, 'knipsen ruht'],
  ['two quick taps', 'druecken loslassen druecken loslassen fertig', SOFORT, 'knipsen ruht'],
  ['a screen reader', 'tippen tippen fertig', SOFORT, 'knipsen ruht'],
  ['a hold', 'druecken gehalten bereit loslassen fertig', SOFORT, 'filmen stoppen ruht'],
  ['the longest film', 'druecken gehalten bereit fertig loslassen', SOFORT, 'filmen ruht'],
  ['a release before the camera is ready', 'druecken gehalten loslassen bereit', SOFORT, 'ruht'],
  ['a camera that is ready twice', 'druecken gehalten bereit bereit', SOFORT, 'filmen filmt'],
  [
    'a press while the film is written',
    'druecken gehalten bereit loslassen druecken loslassen',
    SOFORT,
    'filmen stoppen stoppt',
  ],
  ['a call before the film', 'druecken gehalten unterbrochen bereit loslassen', SOFORT, 'ruht'],
  [
    'a call during the film',
    'druecken gehalten bereit unterbrochen loslassen fertig',
    SOFORT,
    'filmen stoppen ruht',
  ],
  ['the first hold', 'druecken gehalten erlaubt bereit loslassen', OHNE_TON, 'fragen ruht'],
  [
    'a silent film',
    'druecken gehalten verweigert bereit loslassen fertig',
    OHNE_TON,
    'fragen filmen stoppen ruht',
  ],
  [
    'a refusal after the finger has gone',
    'druecken gehalten loslassen verweigert bereit',
    OHNE_TON,
    'fragen ruht',
  ],
  [
    'the timer',
    'druecken loslassen sekunde sekunde druecken loslassen sekunde fertig',
    IN_DREI,
    'knipsen ruht',
  ],
  ['a hold with the timer', 'druecken gehalten bereit', IN_DREI, 'filmen filmt'],
  ['a call during the countdown', 'druecken loslassen sekunde unterbrochen sekunde sekunde', IN_DREI, 'ruht'],
])('%s', (_was, ereignisse, umstaende, ergebnis) => {
  expect(folge(ereignisse, umstaende)).toBe(ergebnis)
})
