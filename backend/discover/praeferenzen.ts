import { GEWICHTE, PRAEFERENZEN } from '../../src/texts/kennungen/praeferenzen'
import { Abweisung } from '../Abweisung'
import { meins } from '../profile/meinProfil'
import { t } from '../texte'
import { koerper, modul } from '../umgebung'

/** What a member wishes for in a partner. */
export const praeferenzen = modul()

praeferenzen.put('/me/praeferenzen', async (c) => {
  const neue = await koerper<unknown[]>(c)
  const profil = meins(c)
  if (!Array.isArray(neue) || neue.length > PRAEFERENZEN.length) unlesbar()
  for (const eine of neue as unknown[]) {
    const { key, value, weight } = (eine ?? {}) as Record<string, unknown>
    const welche = PRAEFERENZEN.find((einer) => einer === key)
    const gewicht = GEWICHTE.find((eines) => eines === weight)
    if (!welche || !gewicht || !istWert(value)) return unlesbar()
    profil.praeferenzen = { ...profil.praeferenzen, [welche]: { value, weight: gewicht } }
  }
  return c.json(profil.praeferenzen)
})

function unlesbar(): never {
  throw new Abweisung(400, t('abw.unlesbar', 'Diese Angabe können wir so nicht lesen.'))
}

const FELDER = ['wert', 'km', 'von', 'bis', 'juenger', 'aelter', 'richtung']

const einfach = (wert: unknown): boolean =>
  wert === null || Number.isFinite(wert) || (typeof wert === 'string' && wert.length <= 60)

/** An object of plain values, or of short lists of them. */
const istWert = (value: unknown): boolean =>
  typeof value === 'object' &&
  value !== null &&
  !Array.isArray(value) &&
  Object.entries(value).every(
    ([feld, wert]) =>
      FELDER.includes(feld) &&
      (einfach(wert) || (Array.isArray(wert) && wert.length <= 60 && wert.every(einfach))),
  )
