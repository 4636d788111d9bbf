import type { Foto } from '../profile/typen'
import { GESICHTER } from './gesichter'
import { figur, portraet } from './portraet'

/** The photos of the demo member in this place; their pictures are drawn later. */
export const demofotos = (mitglied: number): Foto[] =>
  (GESICHTER[mitglied]?.fotos ?? []).map((_, i) => {
    const name = `demo-${mitglied}-${i}`
    return { id: name, datei: name, status: 'approved' }
  })

export function demofotoMalen(name: string): Promise<Buffer> {
  const [, mitglied, nummer] = name.match(/^demo-(\d+)-(\d+)$/) ?? []
  const merkmale = GESICHTER[Number(mitglied)]
  if (!merkmale) throw new Error(`Das Bild ${name} fehlt.`)
  return portraet(merkmale, Number(nummer))
}

/** The avatars of the first demo members; the others have none. */
export const demoavatare = (): Record<string, string> => ({ lea: 'avatar-0', noah: 'avatar-1' })

export function demoavatarMalen(name: string): Promise<Buffer> {
  const merkmale = GESICHTER[Number(name.split('-')[1])]
  if (!merkmale) throw new Error(`Der Avatar ${name} fehlt.`)
  return figur(merkmale)
}
