import { alsDatum } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { bewegungText } from '../freunde/statusText'
import type { GanzeKarte } from '../ganz'
import type { Freigabe } from '../typen'

/** How long a share still runs. */
function noch({ bis }: Freigabe, ohneEnde: string): string {
  if (!bis) return ohneEnde
  const minuten = Math.max(1, Math.round(((alsDatum(bis)?.getTime() ?? 0) - Date.now()) / 60_000))
  return minuten < 90
    ? t('ka.noch_min', 'noch {n} Min.', { n: minuten })
    : t('ka.noch_std', 'noch {n} h', { n: Math.round(minuten / 60) })
}

/** Who sees the member, for how long, and how they are on their way. */
export function freigabeText({ freigabe, auswahl, ich }: GanzeKarte): string {
  const { modus } = freigabe
  if (modus === 'geist') return `👻 ${t('ka.p_geist', 'Geistermodus')}`
  if (modus === 'aus') return t('ka.p_aus', 'Nicht sichtbar')
  return [
    modus === 'alle'
      ? t('ka.p_alle', 'Sichtbar für alle Freunde')
      : auswahl.length === 1
        ? t('ka.p_einer', 'Sichtbar für 1 Freund')
        : t('ka.p_auswahl', 'Sichtbar für {n} Freunde', { n: auswahl.length }),
    noch(freigabe, t('ka.bis_aus', 'bis du es ausschaltest')),
    bewegungText(ich?.bewegung, false),
  ]
    .filter(Boolean)
    .join(' · ')
}

/** The same where there is little room. */
export function freigabeKurz(daten: GanzeKarte): string {
  const { freigabe, auswahl } = daten
  const dauer = noch(freigabe, t('ka.bis_aus_kurz', 'unbefristet'))
  if (freigabe.modus === 'alle') return `👥 ${t('ka.p_alle_kurz', 'Alle Freunde')} · ${dauer}`
  if (freigabe.modus === 'auswahl') {
    const n = auswahl.length
    const wie = n === 1 ? t('ka.p_einer_kurz', '1 Freund') : t('ka.p_auswahl_kurz', '{n} Freunde', { n })
    return `✅ ${wie} · ${dauer}`
  }
  return freigabeText(daten)
}
