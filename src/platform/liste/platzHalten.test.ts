import { platzHalten } from './platzHalten'

jest.mock('./zeigerRuhen', () => ({ zeigerRuhen: () => () => {} }))

const ZEILE = 50
const FENSTER = 400

/** A list of one block, as a browser lays it out, that says itself when the observer has its turn. */
function liste(zeilen: number, haeltSelbst: boolean) {
  let gemessen = () => {}
  const ohneWirkung = { observe() {}, unobserve() {}, disconnect() {} }
  Object.assign(globalThis, {
    CSS: { supports: () => haeltSelbst },
    IntersectionObserver: jest.fn(() => ohneWirkung),
    ResizeObserver: jest.fn((melden: () => void) => {
      gemessen = melden
      return ohneWirkung
    }),
  })
  const stelle = (oben: () => number, hoch: () => number) => ({
    isConnected: true,
    getBoundingClientRect: () => ({ top: oben(), bottom: oben() + hoch() }),
  })
  const alle: ReturnType<typeof stelle>[] = []
  const neue = () => {
    const zeile = stelle(
      () => alle.indexOf(zeile) * ZEILE - rolle.scrollTop,
      () => ZEILE,
    )
    return zeile
  }
  let stand = 0
  class Fenster extends EventTarget {
    clientHeight = FENSTER
    getBoundingClientRect = () => ({ top: 0, bottom: FENSTER })
    get scrollHeight() {
      return alle.length * ZEILE
    }
    get scrollTop() {
      return stand
    }
    set scrollTop(neu) {
      stand = Math.max(0, Math.min(neu, this.scrollHeight - FENSTER))
    }
  }
  const rolle = new Fenster()
  const block = {
    ...stelle(
      () => -rolle.scrollTop,
      () => rolle.scrollHeight,
    ),
    children: alle,
  }
  const davor = (anzahl: number) => {
    alle.unshift(...Array.from({ length: anzahl }, neue))
    if (haeltSelbst) rolle.scrollTop += anzahl * ZEILE
  }
  davor(zeilen)
  platzHalten(rolle as never, { children: [block] } as never, { offen: () => false, gerollt: () => {} })
  gemessen()
  return {
    rollen(weit: number) {
      rolle.scrollTop += weit
      rolle.dispatchEvent(new Event('scroll'))
    },
    davor,
    messen: () => gemessen(),
    /** The row at the window's upper edge. */
    oberste: () => alle[rolle.scrollTop / ZEILE],
    zeile: (nummer: number) => alle.at(nummer),
  }
}

test.each([
  { browser: 'that keeps rows in their place', haeltSelbst: true },
  { browser: 'that leaves it to the page', haeltSelbst: false },
])('older messages move no row in a browser $browser', ({ haeltSelbst }) => {
  const chat = liste(100, haeltSelbst)
  chat.rollen(-40 * ZEILE)
  for (let mal = 0; mal < 3; mal++) {
    const naechste = chat.zeile(-(FENSTER / ZEILE) - 41 - mal)
    chat.davor(30)
    // The wheel turns on before the list hears that it has grown.
    chat.rollen(-ZEILE)
    expect(chat.oberste()).toBe(naechste)
    chat.messen()
    expect(chat.oberste()).toBe(naechste)
  }
})

test('whoever leaves the end while older messages come is not taken back to it', () => {
  const chat = liste(100, false)
  const naechste = chat.zeile(-(FENSTER / ZEILE) - 1)
  chat.davor(30)
  chat.rollen(-ZEILE)
  chat.messen()
  expect(chat.oberste()).toBe(naechste)
})
