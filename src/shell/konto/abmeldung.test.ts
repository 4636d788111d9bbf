import * as speicher from '@/platform/speicher/speicher'
import { ApiFehler } from '../daten/ApiFehler'
import { api } from '../daten/api'
import { abmeldungenMelden, abmeldungMerken, pushTokenAnmelden } from './abmeldung'

jest.mock('@/platform/speicher/speicher')
jest.mock('../daten/api', () => ({ api: jest.fn() }))

/** A back end that knows who is signed in, and whose messages go to this phone; `stoerung`: to these calls it has no answer. */
const backend = { angemeldet: new Set<string>(), bekommt: '', stoerung: /^$/ }

beforeEach(() => {
  Object.assign(backend, { angemeldet: new Set(['lea', 'noah']), bekommt: '', stoerung: /^$/ })
  jest.mocked(api).mockImplementation(async (weg, method, _, { token = 'noah' } = {}) => {
    if (backend.stoerung.test(weg)) throw new ApiFehler(0, 'Keine Verbindung')
    if (!backend.angemeldet.has(token)) throw new ApiFehler(403, 'Bitte melde dich an.')
    if (weg === '/auth/logout') backend.angemeldet.delete(token)
    else backend.bekommt = method === 'DELETE' ? '' : token
    return {}
  })
})

/** Lea, whose messages come to this phone, signs out while the back end has no answer to these calls. */
async function leaGeht(stoerung: RegExp) {
  await pushTokenAnmelden('handy', {})
  Object.assign(backend, { bekommt: 'lea', stoerung })
  await abmeldungMerken('lea')
}

test.each([
  ['at once', /^$/],
  ['without a line', /./],
  ['while the back end can’t end sign-ins', /logout/],
])(
  'after a sign-out %s the phone gets no more of the account, and keeps nothing of it',
  async (_, stoerung) => {
    await leaGeht(stoerung)
    expect(await abmeldungenMelden()).toBe(!stoerung.test('/auth/logout'))
    backend.stoerung = /^$/
    expect(await abmeldungenMelden()).toBe(true)
    expect([backend.bekommt, backend.angemeldet.has('lea')]).toEqual(['', false])
    expect(await speicher.lesen('velun_abmeldungen')).toBeNull()
  },
)

test('whoever signs in next gets their own messages, also when the sign-out before arrives late', async () => {
  await leaGeht(/logout/)
  await pushTokenAnmelden('handy', {})
  expect(backend.bekommt).toBe('noah')
  backend.stoerung = /^$/
  expect(await abmeldungenMelden()).toBe(true)
  expect([backend.bekommt, backend.angemeldet.has('lea')]).toEqual(['noah', false])
})
