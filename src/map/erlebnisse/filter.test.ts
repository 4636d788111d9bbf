import type { Erlebnis } from '@/experiences/typen'
import { serverZeit } from '@/shell/schreibweise/serverZeit'
import { aufKarteZeigen, gemerktePlus, type Ortsfilter } from './filter'

const TAG = 24 * 3600_000
const eines = (id: string, mehr: Partial<Erlebnis>) =>
  ({
    id,
    art: 'treffen',
    start: serverZeit(Date.now() + 3 * TAG),
    treffpunkt: { name: 'Hier', lat: 47, lon: 8 },
    ...mehr,
  }) as Erlebnis

const ALLE = [
  eines('heute', { start: serverZeit(Date.now()) }),
  eines('tour', { art: 'tour' }),
  eines('partner', { partner_event: { name: 'Bar' } }),
  eines('runde', { kunden_raum: true }),
  eines('vorbei', { vorbei: true, start: serverZeit(Date.now()) }),
  eines('geschuetzt', { geschuetzt: true }),
  eines('ortlos', { treffpunkt: { name: 'Irgendwo' } }),
]

test.each<[Ortsfilter, string[]]>([
  ['heute', ['heute']],
  ['events', ['heute', 'partner']],
  ['erlebnisse', ['tour', 'partner']],
  ['partner_events', ['partner']],
  ['raeume', ['runde']],
  ['gemerkt', ['tour', 'vorbei']],
])('"%s" shows %j', (filter, ids) => {
  const gemerkte = ['vorbei', 'geschuetzt', 'ortlos', 'tour']
  expect(aufKarteZeigen(ALLE, filter, gemerkte).map(({ id }) => id)).toEqual(ids)
})

test('the device keeps two hundred, and the oldest make room', () => {
  const voll = Array.from({ length: 200 }, (_, i) => `${i}`)
  expect(gemerktePlus(voll, 'neu')).toEqual([...voll.slice(1), 'neu'])
  expect(gemerktePlus(['a', 'b'], 'a')).toEqual(['b'])
})
