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

const zoom = (um) => () => {
  const svg = bild.querySelector('svg')
  if (svg) zeichnen({ z: Number(svg.dataset.z) + um })
}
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
let ort
let beginnt
let zuletzt = -Infinity
function beenden(worte = '') {
  if (folgen === undefined) return
  navigator.geolocation.clearWatch(folgen)
  folgen = ort = undefined
  knopf.textContent = knopf.dataset.an
  meldung.textContent = worte
  navigator.sendBeacon('/tour/ende?id=' + encodeURIComponent(id))
}
function beginnen() {
  beginnt = true
  knopf.textContent = knopf.dataset.aus
  meldung.textContent = ''
  folgen = navigator.geolocation.watchPosition(({ coords }) => {
    ort = { lat: coords.latitude, lon: coords.longitude }
    melden()
  }, ({ code }) => {
    // Once it was there, it is only lost for a while, as in a tunnel; 1 is a no of the member's.
    if (code === 1 || !ort) beenden(meldung.dataset.nein)
  }, { enableHighAccuracy: true })
}
async function melden() {
  if (performance.now() - zuletzt < 8000) return
  zuletzt = performance.now()
  const headers = { 'Content-Type': 'application/json' }
  const body = JSON.stringify({ id, ...ort, beginnt })
  const antwort = await fetch('/tour/live', { method: 'POST', headers, body }).catch(() => undefined)
  if (antwort?.ok) beginnt = false
  // Ended in the app, or the tour is over.
  else if (antwort) beenden((await antwort.json()).fehler)
  zeichnen()
}
knopf.onclick = () => { zuletzt = -Infinity; folgen === undefined ? beginnen() : beenden(); zeichnen() }
addEventListener('pagehide', () => beenden())
addEventListener('resize', () => zeichnen())
// A phone that lies still tells of no new place.
setInterval(() => document.hidden || griff || (ort ? melden() : zeichnen()), 15000)
zeichnen()
`
