import { api } from '@/shell/daten/api'
import { engSetzen } from './freundTaten'

jest.mock('@/shell/daten/api', () => ({ api: jest.fn() }))

test.each([
  ['noah', true, ['mia', 'noah', 'elif']],
  ['mia', false, ['elif']],
  // Marked already on another device.
  ['mia', true, ['mia', 'elif']],
])('the star of %s set to %s keeps those of the others', async (wer, eng, danach) => {
  const freunde = [
    { user_id: 'mia', eng: true },
    { user_id: 'noah', eng: false },
    { user_id: 'elif', eng: true },
  ]
  jest.mocked(api).mockResolvedValue({ freunde })
  await engSetzen(wer, eng)
  expect(api).toHaveBeenLastCalledWith('/me/stories/enge-freunde', 'PUT', { user_ids: danach })
})
