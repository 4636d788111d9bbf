import { html, raw } from 'hono/html'
import { CODES } from '../../../src/texts/sprachen'
import { hash } from '../../kennung'
import { text } from '../../lesen'
import { inSprache, t } from '../../texte'
import { modul } from '../../umgebung'
import { ausweisen } from './entwicklung'

/** What whoever tries the app sees of the stand-in for Google: its script, its button and its window. */
export const anbieterseite = modul()

const worte = () =>
  Object.fromEntries(
    CODES.map((code) => [code, inSprache(code, () => t('app.weiter_google', 'Weiter mit Google'))]),
  )

/** Has the functions that the app uses of Google's own script. */
const skript = () => `(() => {
  const worte = ${JSON.stringify(worte())}
  const hier = document.currentScript.src.replace(/[^/]*$/, '')
  let einstellung
  const id = {
    initialize(neue) { einstellung = neue },
    renderButton(ort, { width, locale }) {
      const knopf = document.createElement('button')
      knopf.textContent = worte[locale]
      knopf.style.cssText = 'width:' + width + 'px;height:44px;border:1px solid #747775;border-radius:22px;' +
        'background:#fff;color:#1f1f1f;font:500 15px system-ui;cursor:pointer'
      knopf.onclick = () => {
        const { client_id, nonce, callback } = einstellung
        const frage = new URLSearchParams({ client_id, nonce, herkunft: location.origin })
        const fenster = open(hier + 'konto?' + frage, '', 'width=420,height=560')
        addEventListener('message', function hoeren({ source, data }) {
          if (source !== fenster) return
          removeEventListener('message', hoeren)
          callback(data)
        })
      }
      ort.replaceChildren(knopf)
    },
  }
  window.google = { accounts: { id } }
})()`

anbieterseite.get('/google/skript', (c) => c.body(skript(), 200, { 'Content-Type': 'text/javascript' }))

anbieterseite.get('/google/konto', (c) => {
  const { client_id = '', nonce = '', herkunft = '' } = c.req.query()
  return c.html(html`<!doctype html>
    <html lang="de">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <title>Google (Entwicklung)</title>
      <style>
        html { color-scheme: light dark }
        body { font: 16px/1.5 system-ui; margin: 2rem }
        input, button { display: block; font: inherit; width: 100%; box-sizing: border-box; margin: 0 0 1rem; padding: 0.5rem }
      </style>
      <h1>Konto wählen</h1>
      <form method="post">
        <input type="hidden" name="client_id" value="${client_id}" />
        <input type="hidden" name="nonce" value="${nonce}" />
        <input type="hidden" name="herkunft" value="${herkunft}" />
        <label>E-Mail<input name="email" type="email" value="lea@velun.example" required /></label>
        <label>Vorname<input name="vorname" value="Lea" /></label>
        <label>Nachname<input name="nachname" value="Muster" /></label>
        <button>Weiter</button>
      </form>
    </html>`)
})

anbieterseite.post('/google/konto', async (c) => {
  const angaben = await c.req.parseBody()
  const feld = (name: string) => text(angaben[name])
  const email = feld('email')
  const credential = await ausweisen(
    {
      sub: hash(email),
      email,
      email_verified: true,
      given_name: feld('vorname'),
      family_name: feld('nachname'),
      nonce: feld('nonce'),
      azp: feld('client_id'),
    },
    feld('client_id'),
  )
  // In a script, "<" could end it.
  const alsSkript = (wert: unknown) => raw(JSON.stringify(wert).replaceAll('<', '\\u003c'))
  return c.html(
    html`<script nonce="${c.get('secureHeadersNonce')}">opener.postMessage(${alsSkript({ credential })}, ${alsSkript(feld('herkunft'))}); close()</script>`,
  )
})
