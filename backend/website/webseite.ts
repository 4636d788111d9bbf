import { html } from 'hono/html'

/** A page of the website. */
export const webseite = (titel: string, inhalt: unknown) => html`<!doctype html>
  <html>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width" />
    <title>VELUN ${titel}</title>
    <style>
      html { color-scheme: light dark }
      body { font: 16px/1.5 system-ui; max-width: 40rem; margin: 2rem auto; padding: 0 1rem }
      svg { display: block; width: 15rem; background: #fff; border-radius: 1rem }
      code { font-size: 1.1rem; overflow-wrap: anywhere; user-select: all }
    </style>
    <h1>${titel}</h1>
    ${inhalt}
  </html>`
