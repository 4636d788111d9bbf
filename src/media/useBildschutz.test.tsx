import { render } from '@testing-library/react-native'
import { bildschutz } from '@/platform/medien/bildschutz'
import { useBildschutz } from './useBildschutz'

jest.mock('@/platform/medien/bildschutz')

function Chat({ an = true }: { an?: boolean }) {
  useBildschutz(an)
  return null
}

test('of two protected chats over each other, the last to close lets screenshots again', async () => {
  const unten = await render(<Chat />)
  const oben = await render(<Chat />)
  await unten.unmount()
  expect(jest.mocked(bildschutz).mock.calls).toEqual([[true]])
  await oben.rerender(<Chat an={false} />)
  expect(jest.mocked(bildschutz).mock.calls).toEqual([[true], [false]])
})
