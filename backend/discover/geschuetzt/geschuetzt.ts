import { GESCHUETZTE_ANGABEN } from '../../../src/texts/kennungen/praeferenzen'
import { Abweisung } from '../../Abweisung'
import { entschluesseln, verschluesseln } from '../../lager/verschluesseln'
import { text } from '../../lesen'
import { meins } from '../../profile/meinProfil'
import { t } from '../../texte'
import { koerper, modul, type Ruf } from '../../umgebung'
import type { Geschuetzt } from '../typen'

const SICHTBARKEIT: readonly Geschuetzt['visibility'][] = ['none', 'matching', 'profile']
const WERT_MAX = 500

/** Sensitive facts about the member: kept encrypted, and only with their consent. */
export const geschuetzt = modul()

geschuetzt.get('/me/geschuetzt', (c) => c.json(werte(c)))

geschuetzt.put('/me/geschuetzt', async (c) => {
  const neue = await koerper<unknown[]>(c)
  const eigene = { ...meine(c) }
  if (!Array.isArray(neue)) throw unlesbar()
  for (const eine of neue as unknown[]) {
    const { field, value, visibility } = (eine ?? {}) as Record<string, unknown>
    const feld = GESCHUETZTE_ANGABEN.find((eines) => eines === field)
    const sicht = SICHTBARKEIT.find((einer) => einer === visibility)
    const wert = text(value)
    if (!feld || !sicht || wert.length > WERT_MAX) throw unlesbar()
    if (wert) eigene[feld] = { inhalt: verschluesseln(c.get('lager'), wert, feld), visibility: sicht }
    else delete eigene[feld]
  }
  c.get('zustand').discover.geschuetzt[c.get('ich').id] = eigene
  return c.json(werte(c))
})

/** Taking everything back needs no consent. */
geschuetzt.delete('/me/geschuetzt', (c) => {
  delete c.get('zustand').discover.geschuetzt[c.get('ich').id]
  return c.json({})
})

function meine(c: Ruf): Record<string, Geschuetzt> {
  if (!meins(c).einwilligungen.sensibel) {
    throw new Abweisung(403, t('abw.sensibel', 'Dafür brauchen wir zuerst deine Einwilligung.'))
  }
  return c.get('zustand').discover.geschuetzt[c.get('ich').id] ?? {}
}

const werte = (c: Ruf) =>
  Object.fromEntries(
    Object.entries(meine(c)).map(([feld, { inhalt, visibility }]) => [
      feld,
      { value: entschluesseln(c.get('lager'), inhalt, feld), visibility },
    ]),
  )

const unlesbar = () => new Abweisung(400, t('abw.unlesbar', 'Diese Angabe können wir so nicht lesen.'))
