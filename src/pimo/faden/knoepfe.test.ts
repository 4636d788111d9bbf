import { spracheSetzen } from '@/shell/texte'
import type { Fadennachricht } from '../typen'
import { knoepfeVon, knopfText, schnelleAntworten } from './knoepfe'

beforeAll(() => spracheSetzen('de'))

const nachricht = (felder: Partial<Fadennachricht>): Fadennachricht => ({
  id: 'a',
  von: 'pimo',
  text: '',
  wann: '',
  ...felder,
})

test.each<[Partial<Fadennachricht>, string[]]>([
  [{ knoepfe: [], link: '/profil', link_text: '' }, ['Öffnen']],
  [{ knoepfe: [{ text: 'Ja', ziel: '/konto' }], link: '/profil', link_text: 'Profil' }, ['Ja']],
  [
    {
      knoepfe: [
        { text: '', aktion: 'a' },
        { text: 'Mach', aktion: 'b', erledigt: true },
        { text: 'Hin', ziel: '/konto', erledigt: true },
      ],
    },
    ['Weiter', '✓ Mach', 'Hin'],
  ],
  [{}, []],
])('%j offers %j', (felder, erwartet) => {
  expect(knoepfeVon(nachricht(felder)).map(knopfText)).toEqual(erwartet)
})

test('quick answers stand there while Pimo has the last word, without what is done', () => {
  const frage = nachricht({
    knoepfe: [
      { text: 'Ja', aktion: 'ja' },
      { text: 'Nein', aktion: 'nein', erledigt: true },
    ],
  })
  expect(schnelleAntworten([frage]).map(({ text }) => text)).toEqual(['Ja'])
  expect(schnelleAntworten([frage, nachricht({ von: 'du' })])).toEqual([])
  expect(schnelleAntworten([])).toEqual([])
})
