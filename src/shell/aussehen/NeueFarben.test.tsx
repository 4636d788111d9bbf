/*
 * Checks when a new language reaches a screen inside `NeueFarben` and when the change has to wait.
 * The tests switch the language, a running call and the focus in different orders, then read from
 * the visible text whether the screen was mounted anew or kept its state.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Text } from 'react-native'
import { Blatt } from '../kit/blatt/Blatt'
import { Eingabe } from '../kit/feld/Eingabe'
import { spracheSetzen, t } from '../texte'
import { NeueFarben } from './NeueFarben'
import { useLaeuft } from './useLaeuft'

/**
 * Jest lifts `jest.mock` above the imports and lets a factory use outer variables only if their
 * names begin with `mock`.
 */
let mockZuSehen = true
jest.mock('expo-router', () => ({ useIsFocused: () => mockZuSehen }))
jest.mock('@/texts/pakete', () => ({
  PAKETE: { de: { g: { ja: 'Ja' } }, fr: { g: { ja: 'Oui' } } },
  paketLaden: async () => undefined,
}))

/** Holds on to the text that it began with, as memoised parts do; a tap begins or ends a call. */
function Bildschirm({ gleichDanach }: { gleichDanach?: boolean }) {
  // The initialiser runs once per mount, so "Oui" can only appear after a fresh mount, which also
  // resets `anruf`.
  const [text] = useState(() => t('g.ja', ''))
  const [anruf, setAnruf] = useState(false)
  useLaeuft(anruf, gleichDanach)
  return <Text onPress={() => setAnruf(!anruf)}>{`${text} ${anruf ? 'im Anruf' : 'frei'}`}</Text>
}

const baum = (gleichDanach?: boolean) => (
  <NeueFarben>
    <Bildschirm gleichDanach={gleichDanach} />
  </NeueFarben>
)
const gezeigt = (text: string) => expect(screen.getByText(text)).toBeTruthy()
const wechseln = (code: string) => act(() => spracheSetzen(code))
const tippen = (text: string) => fireEvent.press(screen.getByText(text))

async function sehen(zuSehen: boolean) {
  // A plain variable triggers no render, so the tree must be drawn again for `useIsFocused` to
  // return the new value.
  mockZuSehen = zuSehen
  await screen.rerender(baum())
}

beforeEach(async () => {
  mockZuSehen = true
  // The language outlives a test, and the text is fixed at mount, so German has to be back before
  // rendering.
  await wechseln('de')
  await render(baum())
})

test('a new language reaches what a screen has kept', async () => {
  gezeigt('Ja frei')
  await wechseln('fr')
  gezeigt('Oui frei')
})

test('a call goes on, and the screen changes when the member leaves it afterwards', async () => {
  await tippen('Ja frei')
  await wechseln('fr')
  gezeigt('Ja im Anruf')
  await tippen('Ja im Anruf')
  gezeigt('Ja frei')
  await sehen(false)
  gezeigt('Oui frei')
})

test('what is half written in any form stays, and an open sheet does', async () => {
  function Formular() {
    const [name, setName] = useState('')
    const [offen, setOffen] = useState(true)
    return (
      <>
        <Eingabe label="Name" value={name} onChangeText={setName} />
        <Blatt offen={offen} titel={t('g.ja', '')} onClose={() => setOffen(false)} />
      </>
    )
  }
  await screen.rerender(
    <NeueFarben>
      <Formular />
    </NeueFarben>,
  )
  await wechseln('fr')
  gezeigt('Ja')
  await fireEvent.changeText(screen.getByLabelText('Name'), 'Jassrunde')
  await fireEvent.press(screen.getByRole('button', { name: 'Schliessen' }))
  // The name lives in the state of `Formular`; a fresh mount would have emptied it.
  expect(screen.getByDisplayValue('Jassrunde')).toBeTruthy()
})

test('a call that the member leaves goes on too', async () => {
  await tippen('Ja frei')
  await sehen(false)
  await wechseln('fr')
  await sehen(true)
  gezeigt('Ja im Anruf')
})

test('where nothing is left to show of it, the screen changes as it ends', async () => {
  await screen.rerender(baum(true))
  await tippen('Ja frei')
  await wechseln('fr')
  gezeigt('Ja im Anruf')
  await tippen('Ja im Anruf')
  // Here the focus never changes: with `gleichDanach`, ending the call is enough.
  gezeigt('Oui frei')
})
