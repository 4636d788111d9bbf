import { fireEvent, render, screen } from '@testing-library/react-native'
import { ZahlBlatt } from './ZahlBlatt'

const onChange = jest.fn()
const onClose = jest.fn()

beforeEach(() => jest.clearAllMocks())

const oeffnen = (min: number, max: number, wert?: number) =>
  render(<ZahlBlatt offen titel="Grösse" {...{ min, max, wert, onChange, onClose }} />)

test.each([
  { min: 140, max: 220, wert: undefined, schritte: '', ergebnis: 180 },
  { min: 1, max: 2, wert: undefined, schritte: '', ergebnis: 2 },
  { min: 140, max: 220, wert: 175, schritte: '++-', ergebnis: 176 },
  { min: 140, max: 220, wert: 140, schritte: '-', ergebnis: 140 },
  { min: 140, max: 220, wert: 219, schritte: '++', ergebnis: 220 },
])(
  '$min to $max from $wert by "$schritte" gives $ergebnis',
  async ({ min, max, wert, schritte, ergebnis }) => {
    await oeffnen(min, max, wert)
    for (const schritt of schritte) {
      await fireEvent.press(screen.getByRole('button', { name: schritt === '+' ? 'Mehr' : 'Weniger' }))
    }
    expect(onChange).not.toHaveBeenCalled()
    await fireEvent.press(screen.getByRole('button', { name: 'Übernehmen' }))
    expect(onChange).toHaveBeenCalledWith(ergebnis)
    expect(onClose).toHaveBeenCalledTimes(1)
  },
)

test('closing applies nothing', async () => {
  await oeffnen(140, 220, 175)
  await fireEvent.press(screen.getByRole('button', { name: 'Mehr' }))
  await fireEvent.press(screen.getByRole('button', { name: 'Schliessen' }))
  expect(onClose).toHaveBeenCalledTimes(1)
  expect(onChange).not.toHaveBeenCalled()
})
