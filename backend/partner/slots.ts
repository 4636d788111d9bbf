import type { Slot } from '../../src/partner/typen'
import type { NurLesbar } from '../lager/beobachten'
import { verzeichnis } from '../lager/verzeichnis'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { ortstag, tagNach, wochentag, zeitpunkt } from './ortszeit'
import type { Betrieb, Buchung } from './typen'

/** So many days ahead a business can be booked, with today. */
const TAGE = 14

export const lebt = ({ status }: Pick<Buchung, 'status'>): boolean =>
  status === 'offen' || status === 'bestaetigt'

const buchungenBei = verzeichnis<Buchung>(({ betrieb }) => betrieb)

export const hatKalender = ({ leistungen }: NurLesbar<Pick<Betrieb, 'leistungen'>>): boolean =>
  leistungen.some(({ plaetze }) => plaetze)

/** What can be booked at a business from now on, by its opening hours; what is free counts its live bookings. */
export function slotsVon(zustand: Zustand, id: string, betrieb: Betrieb): (Slot & { wann: number })[] {
  const { zone, zeiten, leistungen, abgesagt } = betrieb
  const belegt: Record<string, number> = {}
  for (const [, eine] of buchungenBei(zustand.partner.buchungen, id)) {
    if (lebt(eine)) belegt[eine.slot] = (belegt[eine.slot] ?? 0) + eine.personen
  }
  const heute = ortstag(jetzt(), zone)
  const tage = Array.from({ length: TAGE }, (_, i) => tagNach(heute, i))
  return tage
    .flatMap((tag) =>
      zeiten
        .filter((offen) => offen.tage.includes(wochentag(tag)))
        .flatMap(({ von, bis }) =>
          leistungen.flatMap(({ id: leistung_id, titel, plaetze = 0, minuten = 60 }) =>
            (plaetze ? uhrzeiten(von, bis, minuten) : []).flatMap((uhr) => {
              const wann = zeitpunkt(tag, uhr, zone)
              if (wann === undefined || wann <= jetzt()) return []
              const slot = `${leistung_id}_${tag}_${uhr.replace(':', '')}`
              return {
                id: slot,
                wann,
                start: new Date(wann).toISOString(),
                start_lokal: `${tag.split('-').reverse().join('.')} ${uhr}`,
                zone,
                leistung: titel,
                leistung_id,
                frei: Math.max(0, plaetze - (belegt[slot] ?? 0)),
                abgesagt: Object.hasOwn(abgesagt, slot),
              }
            }),
          ),
        ),
    )
    .sort((a, b) => a.wann - b.wann)
}

/** From opening on, one after the other, for as long as the last ends before it closes. */
function uhrzeiten(von: string, bis: string, minuten: number): string[] {
  const [auf, zu] = [von, bis].map((uhr) => {
    const [stunden = 0, rest = 0] = uhr.split(':').map(Number)
    return stunden * 60 + rest
  }) as [number, number]
  const zweistellig = (zahl: number) => String(zahl).padStart(2, '0')
  return Array.from({ length: Math.floor((zu - auf) / minuten) }, (_, i) => auf + i * minuten).map(
    (zeit) => `${zweistellig(Math.floor(zeit / 60))}:${zweistellig(zeit % 60)}`,
  )
}
