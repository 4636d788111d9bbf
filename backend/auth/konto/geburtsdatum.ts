import { Abweisung } from '../../Abweisung'
import { text } from '../../lesen'
import type { Mitglied } from '../../mitglied'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { volljaehrigAb, zuJung } from '../beitritt/zuJung'
import { ueberallAbmelden } from '../sitzungen'

const AELTESTE = 120

/** "1996-04-12": a day that there was, of somebody who is of age, or of the member who says so and is then kept out. */
export function geburtsdatumLesen(datum: unknown, wer?: { zustand: Zustand; ich: Mitglied }): string {
  const tag = text(datum)
  const zeit = /^\d{4}-\d{2}-\d{2}$/.test(tag) ? Date.parse(tag) : Number.NaN
  // Some days roll over: the 31st of April would become the first of May.
  const gibtEs = !Number.isNaN(zeit) && new Date(zeit).toISOString().startsWith(tag)
  if (!gibtEs || tag <= vorJahren(AELTESTE) || tag > vorJahren(0)) {
    throw new Abweisung(400, t('abw.datum', 'Dieses Datum gibt es nicht.'))
  }
  const ab = volljaehrigAb(tag)
  if (!ab) return tag
  if (wer) {
    wer.ich.zu_bis = ab
    ueberallAbmelden(wer.zustand, wer.ich.id)
  }
  throw zuJung(ab)
}

/** Today's date so many years ago. */
function vorJahren(jahre: number): string {
  const heute = new Date(jetzt()).toISOString().slice(0, 10)
  return String(Number(heute.slice(0, 4)) - jahre).padStart(4, '0') + heute.slice(4)
}
