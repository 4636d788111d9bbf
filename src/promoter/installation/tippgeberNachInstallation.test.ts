import { referrer } from '@/platform/installation'
import { ablageHatText, ablageLesen, ablageSchreiben } from '@/platform/speicher/ablage'
import { loeschen } from '@/platform/speicher/speicher'
import { tippgeberLesen, tippgeberMerken, tippgeberVergessen } from '../tippgeber'
import { tippgeberNachInstallation } from './tippgeberNachInstallation'

jest.mock('@/platform/speicher/speicher')
jest.mock('@/platform/speicher/ablage')
jest.mock('@/platform/installation')

const MARKE = 'VELUN-EINLADUNG:F:LEA24:wa:1'

beforeEach(async () => {
  jest.clearAllMocks()
  jest.spyOn(console, 'warn').mockImplementation()
  await loeschen('velun_erststart_einladung')
  await tippgeberVergessen()
})

interface Start {
  vomStore?: string | Error
  ablage?: string
  /** The answers of the person and of the back end; a missing one would be a question too many. */
  erlaubt?: boolean
  name?: string
  bestaetigt?: boolean
}

function starten({ vomStore = '', ablage = '', erlaubt, name, bestaetigt }: Start) {
  jest.mocked(referrer).mockImplementation(async () => {
    if (vomStore instanceof Error) throw vomStore
    return vomStore
  })
  jest.mocked(ablageHatText).mockResolvedValue(ablage !== '')
  jest.mocked(ablageLesen).mockResolvedValue(ablage)
  jest.mocked(ablageSchreiben).mockRejectedValue(new Error('locked'))
  const antwort = async <T>(wert: T | undefined) => {
    if (wert === undefined) throw new Error('not to be asked')
    return wert
  }
  return tippgeberNachInstallation(
    {
      ablageErlauben: () => antwort(erlaubt),
      vorname: () => antwort(name),
      bestaetigen: () => antwort(bestaetigt),
    },
    'android',
  )
}

test.each<[Start, string, string | undefined, boolean]>([
  [{ vomStore: 'f=NOAH24', ablage: MARKE }, 'referrer', 'NOAH24', false],
  [{}, 'keiner', undefined, false],
  [{ ablage: MARKE, erlaubt: false }, 'keiner', undefined, false],
  [{ ablage: 'Milch, Brot', erlaubt: true }, 'keiner', undefined, true],
  [{ ablage: MARKE, erlaubt: true, name: '' }, 'keiner', undefined, true],
  [{ ablage: MARKE, erlaubt: true, name: 'Lea', bestaetigt: false }, 'keiner', undefined, true],
  [
    { vomStore: new Error('no store'), ablage: MARKE, erlaubt: true, name: 'Lea', bestaetigt: true },
    'ablage',
    'LEA24',
    true,
  ],
])('a first start with %j ends as "%s"', async (start, ergebnis, code, gelesen) => {
  expect(await starten(start)).toBe(ergebnis)
  expect((await tippgeberLesen())?.code).toBe(code)
  expect(jest.mocked(ablageLesen).mock.calls).toHaveLength(gelesen ? 1 : 0)
  expect(jest.mocked(ablageSchreiben).mock.calls).toHaveLength(ergebnis === 'ablage' ? 1 : 0)
  expect(await starten({ vomStore: 'f=SPAET' })).toBe('schon')
})

test('an invitation by link that arrives during the questions stays', async () => {
  const start = starten({ ablage: MARKE, erlaubt: true, name: 'Lea', bestaetigt: true })
  jest.mocked(ablageLesen).mockImplementation(async () => {
    await tippgeberMerken({ p: 'LINK' })
    return MARKE
  })
  expect(await start).toBe('link')
  expect(await tippgeberLesen()).toMatchObject({ art: 'p', code: 'LINK' })
})
