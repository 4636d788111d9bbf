import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Linkvorschau } from '../../../src/chats/typen'
import { meins } from '../../profile/meinProfil'
import { modul } from '../../umgebung'

/** Sites whose titles are known here. */
const TITEL = new Map([
  ['www.sbb.ch', 'Fahrplan und Billette'],
  ['map.geo.admin.ch', 'Karten der Schweiz'],
  ['www.meteoschweiz.admin.ch', 'Wetter und Prognosen'],
])

const ICON = `data:image/png;base64,${readFileSync(join(__dirname, '../../../assets/icon-klein.png'), 'base64')}`

/** What a link in a chat leads to. No address that a member typed is ever fetched. */
export const linkVorschau = modul()

linkVorschau.get('/me/link-vorschau', (c) => {
  const { angaben } = meins(c)
  // Stored as false or 0 by whoever switched it off.
  if (!(angaben.link_vorschau ?? true)) return c.json<Linkvorschau>({ aus: true })
  return c.json(vorschau(c.req.query('url') ?? '', c.req.header('Host')))
})

function vorschau(adresse: string, hier?: string): Linkvorschau {
  const url = URL.canParse(adresse) ? new URL(adresse) : undefined
  if (!url || !/^https?:$/.test(url.protocol)) return { leer: true }
  const domain = url.hostname.replace(/^www\./, '')
  if (url.host === hier) return { titel: 'VELUN', domain, bild: ICON }
  return { titel: TITEL.get(url.hostname), domain }
}
