import { MINDESTALTER } from '../../../src/shell/grenzen'
import { Abweisung } from '../../Abweisung'
import { text } from '../../lesen'
import { t } from '../../texte'
import { jetzt } from '../../uhr'

const AELTESTE = 120

/** "1996-04-12": a day that there was, of somebody who is of age. */
export function geburtsdatumLesen(datum: unknown): string {
  const tag = text(datum)
  const zeit = /^\d{4}-\d{2}-\d{2}$/.test(tag) ? Date.parse(tag) : Number.NaN
  // Some days roll over: the 31st of April would become the first of May.
  const gibtEs = !Number.isNaN(zeit) && new Date(zeit).toISOString().startsWith(tag)
  if (!gibtEs || tag <= vorJahren(AELTESTE) || tag > vorJahren(0)) {
    throw new Abweisung(400, t('abw.datum', 'Dieses Datum gibt es nicht.'))
  }
  if (tag > vorJahren(MINDESTALTER)) throw new Abweisung(400, t('abw.unter_18', 'VELUN ist ab 18.'))
  return tag
}

/** Today's date so many years ago; whoever was born on the 29th of February is of age on the first of March. */
function vorJahren(jahre: number): string {
  const heute = new Date(jetzt()).toISOString().slice(0, 10)
  return String(Number(heute.slice(0, 4)) - jahre).padStart(4, '0') + heute.slice(4)
}
