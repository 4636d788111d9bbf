import { render } from '@testing-library/react-native'
import { Fragment } from 'react'
import type { ListeVonUntenProps } from '@/platform/liste/ListeVonUnten'
import type { Nachricht } from '../typen'
import { mitNeuem } from '../verlauf/geladen'
import { Blase } from './Blase'
import { Nachrichten } from './Nachrichten'
import type { ZeilenTaten } from './NachrichtZeile'

jest.mock('./Blase', () => ({ Blase: jest.fn(() => null) }))
jest.mock('@/platform/liste/ListeVonUnten', () => ({ ListeVonUnten: mockListe }))

/** All rows at once: nothing scrolls in a test. */
function mockListe({ data, keyExtractor, renderItem }: ListeVonUntenProps<Nachricht>) {
  return data.map((item) => <Fragment key={keyExtractor(item)}>{renderItem({ item })}</Fragment>)
}

const nachricht = (id: number): Nachricht => ({ id, at: '2027-01-01 10:00:00', von_mir: id < 4, text: '' })
const taten = { haltenName: () => '' } as ZeilenTaten
const keine: never[] = []

test('a message that comes, and a tick that moves, draw their own row alone', async () => {
  const gezeichnet = () =>
    jest
      .mocked(Blase)
      .mock.calls.splice(0)
      .map(([{ nachricht }]) => nachricht.id)
  const bild = ({ nachrichten }: { nachrichten: Nachricht[] }) => (
    <Nachrichten nachrichten={nachrichten} benannt={false} auswahl={keine} taten={taten} ref={null} />
  )
  const vorher = { nachrichten: [1, 2, 3].map(nachricht) }
  const { rerender } = await render(bild(vorher))
  expect(gezeichnet()).toEqual([1, 2, 3])

  await rerender(bild(mitNeuem(vorher, { nachrichten: [nachricht(4)], haken: { 2: 'gelesen' } })))
  expect(gezeichnet()).toEqual([2, 4])
})
