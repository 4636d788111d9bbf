import { createHash } from 'node:crypto'
import { adressbuchLesen } from '@/platform/kontakte/adressbuch'
import { api } from '@/shell/daten/api'
import { abgleichen, kontaktHash } from './abgleichen'
import { e164 } from './e164'
import { mitNummer, smsAn } from './einladen/mitNummer'
import { kontakteLesen } from './kontakteLesen'

jest.mock('@/platform/kontakte/adressbuch', () => ({ adressbuchLesen: jest.fn() }))
jest.mock('@/shell/daten/api', () => ({ api: jest.fn() }))

test.each([
  ['0041 79 111 11 01', 'CH', '+41791111101'],
  ['079/111-11.01', 'CH', '+41791111101'],
  ['(079) 1111101', undefined, '+41791111101'],
  ['+41 (0)79 111 11 01', 'DE', '+41791111101'],
  ['\u202a+41 79 111 11 01\u202c', 'CH', '+41791111101'],
  ['79 111 11 01', 'CH', '+41791111101'],
  ['079 111 11 01', 'XX', '+41791111101'],
  ['0170 1234567', 'DE', '+491701234567'],
  ['+39 347 1234567', 'CH', '+393471234567'],
  ['347 1234567', 'IT', '+393471234567'],
  ['079 ELLA', 'CH', undefined],
  ['117', 'CH', undefined],
  ['+4179111110123456', 'CH', undefined],
])('reads %s in %s as %s', (geschrieben, land, nummer) => {
  expect(e164(geschrieben, land)).toBe(nummer)
})

test('takes each mobile number once, under its first name', async () => {
  jest.mocked(adressbuchLesen).mockResolvedValueOnce([
    { name: 'Lea', nummern: ['079 111 11 01', '044 111 11 01'] },
    { name: 'Lea Arbeit', nummern: ['+41791111101', '0791111102'] },
    { name: '', nummern: ['0791111103'] },
  ])
  expect(await kontakteLesen('CH')).toEqual([
    { name: 'Lea', nummer: '+41791111101' },
    { name: 'Lea Arbeit', nummer: '+41791111102' },
    { name: '+41791111103', nummer: '+41791111103' },
  ])
  jest.mocked(adressbuchLesen).mockResolvedValueOnce(null)
  expect(await kontakteLesen('CH')).toBeNull()
})

const leute = Array.from({ length: 250 }, (_, n) => ({ name: `Nr. ${n}`, nummer: `+4179${1000000 + n}` }))

/** The back end, of which number 7 is a member. */
function backend(max: unknown, beiStapel?: () => void) {
  const stapel: string[][] = []
  const hash = createHash('sha256').update(`geheim|${leute[7]?.nummer}`).digest('hex')
  jest.mocked(api).mockImplementation(async (_weg, method, body) => {
    if (method !== 'POST') return { id: 's1', schluessel: 'geheim', max }
    const { hashes } = body as { hashes: string[] }
    stapel.push(hashes)
    beiStapel?.()
    return { treffer: hashes.includes(hash) ? [{ hash, user_id: 'lea', name: 'Lea', status: 'keins' }] : [] }
  })
  return stapel
}

test('compares batch after batch, and tells who is here and who is not', async () => {
  const stapel = backend(100)
  const ergebnis = await abgleichen(leute)
  expect(stapel.map(({ length }) => length)).toEqual([100, 100, 50])
  expect(stapel[0]?.[0]).toBe(kontaktHash('geheim', '+41791000000'))
  expect(ergebnis?.treffer).toMatchObject([{ user_id: 'lea', kontakt: 'Nr. 7' }])
  expect(ergebnis?.andere).toHaveLength(249)
  expect(await abgleichen([])).toEqual({ treffer: [], andere: [] })
})

test('a consent withdrawn ends it after the batch on its way, and its finds are dropped', async () => {
  let gilt = true
  const stapel = backend(100, () => {
    gilt = false
  })
  expect(await abgleichen(leute, () => gilt)).toBeUndefined()
  expect(stapel).toHaveLength(1)
})

test.each([0, 2.5, 'viele'])('sends nothing when %s may come at once', async (max) => {
  const stapel = backend(max)
  await expect(abgleichen(leute)).rejects.toThrow('Ungültige Kontaktgrenze vom Server.')
  expect(stapel).toEqual([])
})

test.each([
  ['https://wa.me/?text=Hoi', ' +41791111101 ', 'https://wa.me/41791111101?text=Hoi'],
  ['https://wa.me/?text=Hoi', '079 111 11 01', 'https://wa.me/?text=Hoi'],
  ['https://wa.me/4179?text=Hoi', '+41791111101', 'https://wa.me/4179?text=Hoi'],
  ['sms:?body=Hoi%3F', '+41791111101', 'sms:+41791111101?body=Hoi%3F'],
  ['sms:&body=Hoi', '+41791111101', 'sms:+41791111101&body=Hoi'],
  ['https://velun.example/f/LEA24?fr=1', '+41791111101', 'https://velun.example/f/LEA24?fr=1'],
])('addresses %s to %s', (link, nummer, erwartet) => {
  expect(mitNummer(link, nummer)).toBe(erwartet)
})

test('one SMS goes to all, with the words of the link or else the plain ones', () => {
  const an = ['+41791111101', '+41791111102']
  expect(smsAn(an, { sms: 'sms:?body=Hoi%20du', text: 'x' })).toBe(
    'sms:+41791111101,+41791111102?body=Hoi%20du',
  )
  expect(smsAn(an, { sms: '', text: 'Hoi & los' })).toBe('sms:+41791111101,+41791111102?body=Hoi%20%26%20los')
})
