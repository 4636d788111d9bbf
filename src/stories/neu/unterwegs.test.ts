import {
  bericht,
  erledigt,
  standAller,
  type Unterwegs,
  ueberschrift,
  warFuer,
  zurueckgeholt,
} from './unterwegs'

const teil = {
  medium: {
    uri: 'blob:alt',
    art: 'foto',
    mime: 'image/jpeg',
    dauer: 0,
    breite: 3,
    hoehe: 4,
    live: false,
    name: '',
  },
  texte: [],
  sticker: [],
  beschriftung: 'Hoi',
} as const

let nr = 0
const eine = (wie: Partial<Unterwegs>): Unterwegs => ({
  id: `s${++nr}`,
  am: nr,
  reihe: 'stories',
  ruf: { weg: '/me/stories', datei: { uri: 'blob:neu', name: 'story.jpg', typ: 'image/jpeg' } },
  bild: teil,
  ...wie,
})
const mit = (status: string, reason?: string) =>
  eine({ angekommen: true, antwort: { id: '1', status, reason } })
const online = mit('approved')
const weg = mit('rejected', 'Zu viel Haut.')
const fehler = eine({ fehler: 'Die Gruppe gibt es nicht mehr.' })
const laeuft = eine({ laeuft: true, anteil: 0.424 })

test.each([
  ['one that is there', [online], ''],
  ['one that is held', [mit('review')], 'Wird geprüft — bitte etwas Geduld.'],
  ['one that is refused', [weg], 'Zu viel Haut.'],
  [
    'a series with one refused',
    [online, weg, mit('review')],
    '3 Stories geteilt: 1 online, 1 in Prüfung, 1 abgelehnt.\nStory 2: abgelehnt — Zu viel Haut.',
  ],
  [
    'a series with one that was not taken',
    [weg, fehler],
    [
      '1 Stories geteilt: 0 online, 0 in Prüfung, 1 abgelehnt.',
      '1 nicht gesendet — sie bleiben hier, du kannst sie nochmals senden.',
      'Story 2: Die Gruppe gibt es nicht mehr.',
      'Story 1: abgelehnt — Zu viel Haut.',
    ].join('\n'),
  ],
])('the member hears of %s', (_, alle, worte) => expect(bericht(alle)).toBe(worte))

test('a row is done once nothing is on its way or waits for the member; until then that shows first', () => {
  const reihen = [[], [online, laeuft], [online, fehler], [online, weg]]
  expect(reihen.map(erledigt)).toEqual([false, false, false, true])
  expect(reihen.map((alle) => standAller(alle)?.[0])).toEqual([undefined, '42%', '!', '✕'])
  // Nobody sends again what has arrived.
  expect([[online], ...reihen.slice(1)].map(ueberschrift)).toEqual([
    'Zuletzt geteilt: online',
    'Story 2 von 2 … 42 %',
    'nicht gesendet',
    'Zuletzt geteilt: abgelehnt',
  ])
})

test('what was not taken comes back with all that lay on it, for the same people', () => {
  const felder = { sichtbarkeit: 'enge_freunde', overlay: '{"texte":[],"musik":"gipfelsturm"}' }
  expect(warFuer(eine({ ruf: { weg: '/me/stories', felder } }))).toEqual({
    publikum: 'enge_freunde',
    musik: 'gipfelsturm',
  })
  expect(zurueckgeholt([online, fehler])).toEqual([
    { ...teil, auftrag: fehler.id, medium: { ...teil.medium, uri: 'blob:neu' } },
  ])
})
