import { html } from 'hono/html'
import { sprache } from '../texte'

/** A page of the website. */
export const webseite = (titel: string, inhalt: unknown) => html`<!doctype html>
  <html lang="${sprache()}">
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width" />
    <title>VELUN ${titel}</title>
    <style>
      html { color-scheme: light dark }
      body { font: 16px/1.5 system-ui; max-width: 40rem; margin: 2rem auto; padding: 0 1rem; overflow-wrap: anywhere }
      svg { display: block; width: 15rem; background: #fff; border-radius: 1rem }
      section { margin: 2rem 0; padding-top: 1rem; border-top: 1px solid #8886 }
      label { display: block; margin: .75rem 0 }
      form + form { margin-top: .75rem }
      input:not([type=checkbox]), textarea, select { display: block; width: 100%; box-sizing: border-box; padding: .6rem; font: inherit }
      button, .knopf { display: inline-block; padding: .7rem 1.4rem; border: 0; border-radius: 2rem; font: inherit; font-weight: 700; color: #fff; background: #c0264f; text-decoration: none }
      .fehler { padding: .75rem 1rem; border: 1px solid #d33; border-radius: .75rem }
      .ok { padding: .75rem 1rem; border: 1px solid #2a8; border-radius: .75rem }
      code { font-size: 1.1rem; overflow-wrap: anywhere; user-select: all }
    </style>
    <h1>${titel}</h1>
    ${inhalt}
  </html>`
