import { MINDESTALTER } from '@/shell/grenzen'
import { geschrieben, uhr, wann } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { ALTER_BIS } from '../grenzen'
import type { Erlebnis } from '../typen'
import type { Geladenes } from './useErlebnis'

export const istDabei = ({ ich }: Pick<Erlebnis, 'ich'>): boolean => ich === 'host' || ich === 'dabei'

export const laeuft = ({ status, vorbei }: Pick<Erlebnis, 'status' | 'vorbei'>): boolean =>
  status === 'offen' && !vorbei

/** Who keeps a safety net, and has the others no longer around them: the first thing to ask is whether they are home. */
export const aufHeimweg = (
  e: Pick<Geladenes, 'ich' | 'status' | 'vorbei' | 'begonnen' | 'sicher'>,
): boolean => e.begonnen && e.sicher?.checkin === true && !(laeuft(e) && istDabei(e))

/** A code as links carry it; anything else counts as none. */
export const einladungscode = (text = ''): string => (/^[\w-]{1,64}$/.test(text) ? text : '')

/** "Sa., 05.06. 14:00 – 17:00" */
export const zeitraum = ({ start, ende }: Pick<Erlebnis, 'start' | 'ende'>): string =>
  [wann(start), uhr(ende)].filter(Boolean).join(' – ')

/** Of a trip: "3 Tage, bis Fr., 08.01." */
export const tageText = ({ ende, tage = 1 }: Pick<Erlebnis, 'ende' | 'tage'>): string =>
  tage > 1
    ? t('ui.e_tage_bis', '{n} Tage, bis {tag}', {
        n: tage,
        tag: geschrieben(ende, { weekday: 'short', day: '2-digit', month: '2-digit' }),
      })
    : ''

/** Joining takes a seat without the host's word. */
export const sofort = ({ teilnahme, einladung }: Pick<Erlebnis, 'teilnahme' | 'einladung'>): boolean =>
  teilnahme === 'sofort' || einladung?.gastgeber === true

/** Friends or matches whom the host has asked by name: an alias would only puzzle them. */
export const unterFreunden = ({ privat, kunden_raum }: Pick<Erlebnis, 'privat' | 'kunden_raum'>): boolean =>
  privat === true && !kunden_raum

/** Whether the name shows from the start: on a date of two it is the host who has asked. */
export const zeigtSich = (
  e: Pick<Erlebnis, 'ich_zeige' | 'privat' | 'kunden_raum' | 'plaetze' | 'einladung'>,
): boolean => e.ich_zeige || unterFreunden(e) || (e.plaetze <= 2 && e.einladung?.gastgeber === true)

interface Ort {
  id: string
  name: string
}

/** The businesses to rate, each once: where they met, then those along the way. */
export function betriebe({ treffpunkt, zwischenhalte = [] }: Pick<Erlebnis, 'treffpunkt' | 'zwischenhalte'>) {
  const orte = [treffpunkt, ...zwischenhalte].flatMap(({ partner_id, name }): Ort[] =>
    partner_id ? [{ id: String(partner_id), name }] : [],
  )
  return orte.filter(({ id }, i) => orte.findIndex((ort) => ort.id === id) === i)
}

/** Not for everybody: whoever has not said yet how old they are has to do that first. */
export const mitAltersgrenze = ({
  alter_von,
  alter_bis,
}: Pick<Erlebnis, 'alter_von' | 'alter_bis'>): boolean => alter_von > MINDESTALTER || alter_bis < ALTER_BIS
