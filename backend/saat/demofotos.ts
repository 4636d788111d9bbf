import type { Foto } from '../profile/typen'
import { betriebMalen } from './betriebe/bild'
import { GESICHTER } from './gesichter'
import { menschengesicht } from './menschen/menschengesicht'
import { figur, portraet } from './portraet'

/** The photos of the demo member in this place; their pictures are drawn later. */
export const demofotos = (mitglied: number): Foto[] =>
  (GESICHTER[mitglied]?.fotos ?? []).map((_, i) => {
    const name = `demo-${mitglied}-${i}`
    return { id: name, datei: name, status: 'approved' }
  })

/** "demo-0-1" is a photo of the first demo member, "avatar-0" their avatar, "mensch-0-1" one of somebody to be met; "betrieb-lindenhof-0" a business. */
export function demobildMalen(name: string): Promise<Buffer> {
  const [, betrieb = '', foto] = name.match(/^betrieb-(\w+)-(\d)$/) ?? []
  if (betrieb) return betriebMalen(betrieb, Number(foto))
  const [, art, mitglied, nummer] = name.match(/^(demo|avatar|mensch)-(\d+)(?:-(\d+))?$/) ?? []
  const merkmale = art === 'mensch' ? menschengesicht(Number(mitglied)) : GESICHTER[Number(mitglied)]
  if (!merkmale) throw new Error(`Das Bild ${name} fehlt.`)
  return art === 'avatar' ? figur(merkmale) : portraet(merkmale, Number(nummer))
}

/** The avatars of the first demo members; the others have none. */
export const demoavatare = (): Record<string, string> => ({ lea: 'avatar-0', noah: 'avatar-1' })
