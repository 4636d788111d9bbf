/** Moves the map, and tells where the reader is while the page is open. It runs in their browser. */
export const SKRIPT = `
const id = document.querySelector('main').dataset.id
const bild = document.getElementById('bild')
const knopf = document.getElementById('teilen')
const meldung = document.getElementById('meldung')
let nummer = 0

async function zeichnen(wie = {}) {
  const diese = ++nummer
  const svg = bild.querySelector('svg')
  const frage = new URLSearchParams({ id, b: bild.clientWidth, h: bild.clientHeight, ...svg?.dataset, ...wie })
  const antwort = await fetch('/tour/karte?' + frage).catch(() => undefined)
  if (!antwort) return
  // Over, left, or signed out: the page itself says what is left.
  if (!antwort.ok) return antwort.status === 404 ? location.reload() : undefined
  const neu = await antwort.text()
  if (diese === nummer) bild.innerHTML = neu
}

const zoom = (um) => () => zeichnen({ z: Number(bild.querySelector('svg')?.dataset.z) + um })
document.getElementById('naeher').onclick = zoom(1)
document.getElementById('weiter').onclick = zoom(-1)

let griff
bild.onpointerdown = (e) => { griff = { x: e.clientX, y: e.clientY }; bild.setPointerCapture(e.pointerId) }
bild.onpointermove = (e) => {
  const svg = bild.querySelector('svg')
  if (griff && svg) svg.style.transform = 'translate(' + (e.clientX - griff.x) + 'px,' + (e.clientY - griff.y) + 'px)'
}
bild.onpointerup = bild.onpointercancel = (e) => {
  if (griff) zeichnen({ dx: e.clientX - griff.x, dy: e.clientY - griff.y })
  griff = undefined
}

let folgen
let zuletzt = -Infinity
function beenden(worte = '') {
  if (folgen === undefined) return
  navigator.geolocation.clearWatch(folgen)
  folgen = undefined
  knopf.textContent = knopf.dataset.an
  meldung.textContent = worte
  navigator.sendBeacon('/tour/ende?id=' + encodeURIComponent(id))
}
function beginnen() {
  let beginnt = true
  knopf.textContent = knopf.dataset.aus
  meldung.textContent = ''
  folgen = navigator.geolocation.watchPosition(async ({ coords }) => {
    if (folgen === undefined || performance.now() - zuletzt < 8000) return
    zuletzt = performance.now()
    const body = JSON.stringify({ id, lat: coords.latitude, lon: coords.longitude, beginnt })
    const headers = { 'Content-Type': 'application/json' }
    const antwort = await fetch('/tour/live', { method: 'POST', headers, body }).catch(() => undefined)
    if (antwort?.ok) beginnt = false
    // Ended in the app, or the tour is over.
    else if (antwort) beenden((await antwort.json()).fehler)
    zeichnen()
  }, () => beenden(meldung.dataset.nein), { enableHighAccuracy: true })
}
knopf.onclick = () => { zuletzt = -Infinity; folgen === undefined ? beginnen() : beenden(); zeichnen() }
addEventListener('pagehide', () => beenden())
addEventListener('resize', () => zeichnen())
setInterval(() => document.hidden || griff || zeichnen(), 15000)
zeichnen()
`
