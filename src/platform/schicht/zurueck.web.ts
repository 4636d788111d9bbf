/** What "back" ends before it leaves the page, the front one last. */
const vorn: { tun: () => void }[] = []

/** The browser's back button does this instead of leaving the page, until the answer is called. */
export function zurueckInSchicht(tun: () => void): () => void {
  const einer = { tun }
  vorn.push(einer)
  bodenLegen()
  return () => void vorn.splice(vorn.indexOf(einer), 1)
}

/** The same for what is no layer, with Escape, which layers hear by themselves. */
export function zurueckTaste(tun: () => void): () => void {
  const ende = zurueckInSchicht(tun)
  const hoeren = ({ key }: KeyboardEvent) => key === 'Escape' && tun()
  // Dialogs listen to the same key on the document, and keep it from coming here.
  window.addEventListener('keyup', hoeren)
  return () => {
    ende()
    window.removeEventListener('keyup', hoeren)
  }
}

/** Before the first page of the app "back" would leave it without a word to us: one more page lies below. */
function bodenLegen(): void {
  // Older browsers don't tell: there it leaves.
  if (window.navigation?.canGoBack !== false) return
  const { state } = window.history
  window.history.replaceState({ ...state, boden: true }, '')
  window.history.pushState(state, '')
}

/** The page that the browser has just left. */
let verlassen: string | undefined
/** Waits until the browser is on the page again that it was about to leave. */
let heim: { seite?: string } | undefined
let routerGeht = false

/** The browser has gone already when it says so: it is sent back, and then the front layer closes instead. */
function gegangen(ereignis: PopStateEvent): void {
  if (heim || (vorn.length && !routerGeht)) {
    ereignis.stopImmediatePropagation()
    if (heim && heim.seite === window.navigation?.currentEntry?.key) {
      heim = undefined
      vorn.at(-1)?.tun()
    } else {
      heim ??= { seite: verlassen }
      heimkehren(heim.seite)
    }
  } else if (ereignis.state?.boden && !routerGeht) {
    ereignis.stopImmediatePropagation()
    gehen(-1)
  }
  routerGeht = false
}

function heimkehren(seite?: string): void {
  // Whoever taps twice is two pages away; older browsers don't tell, and have mostly gone one back.
  if (seite) window.navigation.traverseTo(seite).finished?.catch(() => undefined)
  else gehen(1)
}

const gehen = typeof window === 'undefined' ? () => undefined : window.history.go.bind(window.history)

if (typeof window !== 'undefined') {
  // Listeners are called in their order, and what this one keeps to itself must not reach the router.
  window.addEventListener('popstate', gegangen)
  window.navigation?.addEventListener('currententrychange', ({ from }) => {
    verlassen = from.key
  })
  // The router's own steps look the same, and are no wish of the member's to close something.
  window.history.go = (weite) => {
    routerGeht = true
    gehen(weite)
  }
}
