import { zeigerRuhen } from './zeigerRuhen'

jest.useFakeTimers()

test.each([
  ['the wheel rests', () => jest.advanceTimersByTime(100)],
  ['the list goes out of sight meanwhile', (enden: () => void) => enden()],
])('rows answer to the mouse again once %s', (_, dann) => {
  const inPage = new Set<object>()
  const scheibe = { style: { display: '', height: '' }, remove: () => inPage.delete(scheibe) }
  Object.assign(globalThis, { document: { createElement: () => scheibe } })
  const liegtDarueber = () => inPage.has(scheibe) && scheibe.style.display !== 'none'
  const rolle = Object.assign(new EventTarget(), {
    clientHeight: 300,
    append: (teil: object) => inPage.add(teil),
  }) as unknown as HTMLElement
  const enden = zeigerRuhen(rolle)
  expect(liegtDarueber()).toBe(false)
  rolle.dispatchEvent(Object.assign(new Event('wheel'), { deltaY: 5 }))
  expect(liegtDarueber()).toBe(true)
  dann(enden)
  expect(liegtDarueber()).toBe(false)
})
