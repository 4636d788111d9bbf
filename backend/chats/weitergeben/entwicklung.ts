import { html } from 'hono/html'
import sharp from 'sharp'
import type { Teil } from '../../Teil'
import { modul } from '../../umgebung'

const SEE = `<svg xmlns="http://www.w3.org/2000/svg" width="1200" height="800">
  <rect width="1200" height="800" fill="#f6c9a8"/><circle cx="860" cy="230" r="70" fill="#fff3d6"/>
  <path d="M0 480 260 200 430 380 640 140 1200 520V800H0Z" fill="#6d6a93"/>
  <rect y="500" width="1200" height="300" fill="#3f7f96"/></svg>`

const routen = modul()

routen.get('/see.jpg', async (c) => {
  const bild = await sharp(Buffer.from(SEE)).jpeg().toBuffer()
  return c.body(new Uint8Array(bild), 200, { 'Content-Type': 'image/jpeg' })
})

/** Shares something into the app, as other apps do on a phone. The app listens one port below. */
export const entwicklung: Teil['entwicklung'] = {
  routen,
  zeigen: (c) => {
    const { protocol, hostname, port } = new URL(c.req.url)
    const app = `${protocol}//${hostname}:${Number(port) - 1}/teilen`
    return html`<h2>In die App teilen</h2>
      <form action="${app}" target="_blank">
        <input type="hidden" name="bild" value="/dev/see.jpg" /><button>Foto</button>
      </form>
      <form action="${app}" target="_blank">
        <input type="hidden" name="url" value="https://www.sbb.ch" />
        <input type="hidden" name="title" value="Fahrplan und Billette" /><button>Link</button>
      </form>`
  },
}
