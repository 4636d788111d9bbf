import { render, screen } from '@testing-library/react-native'
import type { Nachricht } from '../typen'
import { Bezug } from './Bezug'

const frage: Nachricht = { id: 7, at: '2027-01-01 10:00:00', von_mir: false, text: 'Das war nichts' }

test('a question that was deleted meanwhile no longer shows its words', async () => {
  const bezug = { antwortAuf: frage, onZu: () => undefined }
  const { rerender } = await render(<Bezug {...bezug} />)
  screen.getByText('Das war nichts')
  await rerender(<Bezug {...bezug} nachrichten={[{ ...frage, text: '', geloescht: true }]} />)
  screen.getByText('Nachricht gelöscht')
})
