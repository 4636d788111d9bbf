import { api } from '@/shell/daten/api'
import { austrittsfolgen, verlusttext } from './austritt'

jest.mock('@/shell/daten/api', () => ({ api: jest.fn() }))

const raum = (name: string, mit: object = {}) => ({
  ...{ name, thema: 'gesundheit', geschuetzt: true, mitglieder: 3, rolle: 'mitglied' as const },
  ...mit,
})

test('whoever leaves a protected topic reads which rooms go with it, and what becomes of them', async () => {
  const meine = [
    raum('Migräne', { mitglieder: 1, rolle: 'gastgeber' }),
    raum('Reha', { rolle: 'gastgeber' }),
    raum('Schlaf'),
    raum('Velo', { thema: 'velo', geschuetzt: undefined }),
  ]
  jest.mocked(api).mockImplementation(async (weg) =>
    weg.startsWith('/me/austritt')
      ? {
          abgesagt: weg.includes('gesundheit') ? ['Aqua-Fit'] : [],
          gesperrt: weg.includes('gesundheit') ? 1 : 0,
        }
      : { meine },
  )
  const text = await austrittsfolgen(['gesundheit', 'velo'])
  expect(text).toMatch(
    /Platz in «Migräne», «Reha», «Schlaf»\. Auch .* gesperrt hast, .*gelöscht.*: «Migräne»\. .*leitet dann: «Reha»\. Abgesagt .*: «Aqua-Fit»\.$/,
  )
  expect(await austrittsfolgen(['velo'])).toBe('')
  expect(verlusttext([raum('Schlaf')])).toBe('')
})
