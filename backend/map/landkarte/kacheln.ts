import { readFile } from 'node:fs/promises'
import { join } from 'node:path'
import { gzipSync } from 'node:zlib'
import { fromGeojsonVt } from '@maplibre/vt-pbf'
import sharp, { type Sharp } from 'sharp'
import { KACHEL } from '../../../src/map/ansicht/projektion'
import { Abweisung } from '../../Abweisung'
import { bremsen } from '../../bremsen'
import { t } from '../../texte'
import { modul, type Ruf } from '../../umgebung'
import { eigeneWebsite } from '../../website/website'
import { nennung, vomDienst } from './dienst'
import { FARBEN, type Farben } from './farben'
import { aufKachel, QUELLE, TIEFSTE } from './formen'
import { kartenbild } from './kartenbild'
import { dienstStil, formenStil } from './stil'

/** What every map of the app is drawn from. It shows nobody, so it needs no sign-in. */
export const kacheln = modul()

const TAG_S = 86_400
/** A member who pans for ten minutes, on a large screen. */
const HOECHSTENS = 12_000

/** So many tiles are kept: a screen shows about thirty. */
const BEHALTEN = 2000
const gemalt = new Map<string, Uint8Array<ArrayBuffer>>()

async function gemerkt(name: string, malen: () => Promise<Uint8Array>): Promise<Uint8Array<ArrayBuffer>> {
  const bild = gemalt.get(name) ?? new Uint8Array(await malen())
  // The one asked for last goes last.
  gemalt.delete(name)
  gemalt.set(name, bild)
  const [aelteste = ''] = gemalt.keys()
  if (gemalt.size > BEHALTEN) gemalt.delete(aelteste)
  return bild
}

type Stelle = [z: number, x: number, y: number]

/** Phones have several points to a pixel: on them a plain tile would look soft. */
const feinheit = (c: Ruf): number => (c.req.query('fein') ? 2 : 1)

/** Which tile is asked for; the last part of the address also carries its kind. */
function stelle(c: Ruf<'/:z/:x/:y'>, endung: string): Stelle {
  bremsen(c, 'kacheln', HOECHSTENS)
  const teile = [c.req.param('z'), c.req.param('x'), c.req.param('y').replace(endung, '')]
  const [z = 0, x = 0, y = 0] = teile.map(Number)
  const gibtEs = teile.every((teil) => /^\d{1,6}$/.test(teil)) && z <= 18 && Math.max(x, y) < 2 ** z
  if (!gibtEs) throw new Abweisung(404, t('abw.kachel', 'Dieses Stück der Karte gibt es nicht.'))
  return [z, x, y]
}

const haltbar = (c: Ruf, typ: string) => {
  c.header('Cache-Control', `public, max-age=${TAG_S}`)
  c.header('Content-Type', typ)
}

kacheln.get('/karte/kachel/info', (c) => c.json({ namensnennung: nennung() }))

kacheln.get('/karte/satellit/info', (c) => c.json({ namensnennung: QUELLE }))

kacheln.get('/karte/kachel/:z/:x/:y', async (c) => {
  const [z, x, y] = stelle(c, '.png')
  const farben = c.req.query('dunkel') ? 'dunkel' : 'hell'
  const fein = feinheit(c)
  const dienst = process.env.KACHELN
  const bild = await gemerkt(`${dienst ? 'dienst' : farben + fein} ${z} ${x} ${y}`, () =>
    dienst ? vomDienst(dienst, z, x, y) : malen(FARBEN[farben], [z, x, y], fein).png().toBuffer(),
  )
  haltbar(c, 'image/png')
  return c.body(bild)
})

kacheln.get('/karte/satellit/:z/:x/:y', async (c) => {
  const [z, x, y] = stelle(c, '.jpg')
  const fein = feinheit(c)
  const bild = await gemerkt(`luft${fein} ${z} ${x} ${y}`, () =>
    malen(FARBEN.luft, [z, x, y], fein, false).jpeg({ quality: 85 }).toBuffer(),
  )
  haltbar(c, 'image/jpeg')
  return c.body(bild)
})

/** A tile as a picture, for maps that draw no shapes themselves. */
function malen(farben: Farben, [z, x, y]: Stelle, fein: number, mitNamen?: boolean): Sharp {
  const ansicht = { z, ox: x * KACHEL, oy: y * KACHEL, breite: KACHEL, hoehe: KACHEL }
  return sharp(
    Buffer.from(
      `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${KACHEL} ${KACHEL}" width="${KACHEL * fein}" height="${KACHEL * fein}">${kartenbild(farben, ansicht, mitNamen)}</svg>`,
    ),
  )
}

kacheln.get('/karte/vektor/stil/:name', (c) => {
  const wurzel = eigeneWebsite(c)
  const farben = c.req.param('name') === 'velun-dunkel.json' ? FARBEN.dunkel : FARBEN.hell
  return c.json(process.env.KACHELN ? dienstStil(wurzel) : formenStil(farben, wurzel))
})

const SCHRIFT = join(__dirname, 'namen.ttf')

kacheln.get('/karte/vektor/namen.ttf', async (c) => {
  haltbar(c, 'font/ttf')
  return c.body(new Uint8Array(await readFile(SCHRIFT)))
})

/** The font has every sign of the names. */
kacheln.get('/karte/vektor/zeichen/:schrift/:bereich', (c) => c.body(null, 204))

kacheln.get('/karte/vektor/:z/:x/:y', async (c) => {
  const [z, x, y] = stelle(c, '.pbf')
  if (z >= TIEFSTE) throw new Abweisung(404, t('abw.kachel', 'Dieses Stück der Karte gibt es nicht.'))
  const kachel = await gemerkt(`vektor ${z} ${x} ${y}`, async () => gzipSync(vektorkachel(z, x, y)))
  haltbar(c, 'application/x-protobuf')
  c.header('Content-Encoding', 'gzip')
  return c.body(kachel)
})

function vektorkachel(z: number, x: number, y: number): Uint8Array {
  const auf = (form: Parameters<typeof aufKachel>[0]) => aufKachel(form, z, x, y)
  // A name that only comes nearer has no business here yet.
  const namen = auf('namen').features.filter(({ tags }) => tags?.ab <= z + 2 || z === TIEFSTE - 1)
  return fromGeojsonVt(
    {
      land: auf('land'),
      ...(z > 6 && { gemeinden: auf('gemeinden') }),
      kantone: auf('kantone'),
      seen: auf('seen'),
      namen: { features: namen },
    },
    { version: 2, extent: 4096 },
  )
}
