import { zeigerRuhen } from './zeigerRuhen'

jest.useFakeTimers()

test.each([
  ['the wheel rests', () => jest.advanceTimersByTime(100)],
  ['the list goes out of sight meanwhile', (enden: () => void) => enden()],
])('rows answer to the mouse again once %s', (_, dann) => {
  const inhalt = { style: { pointerEvents: '' } }
  const rolle = Object.assign(new EventTarget(), { firstElementChild: inhalt }) as unknown as HTMLElement
  const enden = zeigerRuhen(rolle)
  rolle.dispatchEvent(Object.assign(new Event('wheel'), { deltaY: 5 }))
  expect(inhalt.style.pointerEvents).toBe('none')
  dann(enden)
  expect(inhalt.style.pointerEvents).toBe('')
})
