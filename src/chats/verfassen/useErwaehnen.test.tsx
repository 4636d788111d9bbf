import { notifyManager, QueryClientProvider } from '@tanstack/react-query'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { TextInput } from 'react-native'
import { abfragen } from '@/shell/daten/abfragen'
import { api } from '@/shell/daten/api'
import { type Entwuerfe, type Entwurf, erwaehnte, geaendert, imFeld } from './entwurf'
import { useErwaehnen } from './useErwaehnen'

jest.mock('@/shell/daten/api', () => ({ api: jest.fn() }))
jest.mock('@/shell/konto/KontoProvider', () => ({ useKonto: () => ({ token: 'geheim' }) }))

notifyManager.setScheduler(queueMicrotask)

const NAMEN = ['Anna', 'Anna Maria', 'Noah', 'Mia', 'Luca', 'Elif', 'Samuel']

let entwurf: Entwurf

function Feld() {
  const [alle, setAlle] = useState<Entwuerfe>([])
  entwurf = imFeld(alle)
  const { text, gemeint } = entwurf
  const setText = (neu: string) => setAlle(geaendert(alle, { text: neu }))
  const liste = useErwaehnen('/me/raumchats/k_1', text, (neu, name, nr) =>
    setAlle(geaendert(alle, { text: neu, gemeint: { ...gemeint, [name]: nr } })),
  )
  return (
    <>
      {liste}
      <TextInput aria-label="Text" value={text} onChangeText={setText} />
    </>
  )
}

/** Types the text; answers with the names then offered. */
async function schreiben(text: string) {
  await fireEvent.changeText(screen.getByLabelText('Text'), text)
  return screen.queryAllByText(/^@/).map((zeile) => [zeile.props.children].flat().join(''))
}
const geschrieben = () => screen.getByLabelText('Text').props.value

beforeEach(async () => {
  jest.mocked(api).mockResolvedValue({ leute: NAMEN.map((name, i) => ({ name, nr: i + 1 })) })
  await render(
    <QueryClientProvider client={abfragen}>
      <Feld />
    </QueryClientProvider>,
  )
})
afterEach(() => {
  abfragen.clear()
  jest.clearAllMocks()
})

test.each([
  ['@', ['@Anna', '@Anna Maria', '@Noah', '@Mia', '@Luca', '@Elif']],
  ['Hoi @aN', ['@Anna', '@Anna Maria']],
  ['Hoi\n@sam', ['@Samuel']],
  ['mia@', []],
  ['@Anna ', []],
  ['@@', []],
  [`@${'a'.repeat(31)}`, []],
])('"%s" offers %j', async (text, namen) => {
  await schreiben('@')
  expect(await schreiben(text)).toEqual(namen)
})

test('a message mentions whom the member picked and left in it', async () => {
  await schreiben('Kommt @no')
  await fireEvent.press(screen.getByText('@Noah'))
  expect(geschrieben()).toBe('Kommt @Noah ')
  expect(screen.queryByRole('button')).toBeNull()
  await schreiben('Kommt @Noah und @mi')
  await fireEvent.press(screen.getByText('@Mia'))

  await schreiben('Kommt @Noah und @Mia mit @Luca?')
  expect(erwaehnte(entwurf)).toEqual([3, 4])
  await schreiben('Kommt @Mia?')
  expect(erwaehnte(entwurf)).toEqual([4])
  expect(api).toHaveBeenCalledTimes(1)
})
