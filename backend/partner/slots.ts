import type { Slot } from '../../src/partner/typen'
import { MINUTE } from '../bremsen'
import type { NurLesbar } from '../lager/beobachten'
import { verzeichnis } from '../lager/verzeichnis'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { ortstag, tagNach, wochentag, zeitpunkt } from './ortszeit'
import type { Betrieb, Buchung, Oeffnung } from './typen'

/** So many days ahead a business can be booked, with today. */
const TAGE = 14
const MINUTEN_JE_TAG = 24 * 60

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
  // What opened yesterday may still be open.
  const tage = Array.from({ length: TAGE + 1 }, (_, i) => tagNach(heute, i - 1))
  return tage
    .flatMap((tag) =>
      zeiten
        .filter((offen) => offen.tage.includes(wochentag(tag)))
        .flatMap((offen) =>
          leistungen.flatMap(({ id: leistung_id, titel, plaetze = 0, minuten = 60 }) =>
            (plaetze ? beginne(tag, offen, minuten) : []).flatMap(([am, uhr]) => {
              const wann = zeitpunkt(am, uhr, zone)
              if (wann === undefined || wann <= jetzt()) return []
              const slot = `${leistung_id}_${am}_${uhr.replace(':', '')}`
              return {
                id: slot,
                wann,
                start: new Date(wann).toISOString(),
                start_lokal: `${am.split('-').reverse().join('.')} ${uhr}`,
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
function beginne(tag: string, { von, bis }: Oeffnung, minuten: number): [tag: string, uhr: string][] {
  const auf = alsMinuten(von)
  const zu = alsMinuten(bis) + (bisInDieNacht({ von, bis }) ? MINUTEN_JE_TAG : 0)
  const zweistellig = (zahl: number) => String(Math.floor(zahl)).padStart(2, '0')
  return Array.from({ length: Math.floor((zu - auf) / minuten) }, (_, i) => {
    const zeit = auf + i * minuten
    const uhr = zeit % MINUTEN_JE_TAG
    return [
      tagNach(tag, Math.floor(zeit / MINUTEN_JE_TAG)),
      `${zweistellig(uhr / 60)}:${zweistellig(uhr % 60)}`,
    ]
  })
}

const bisInDieNacht = ({ von, bis }: Pick<Oeffnung, 'von' | 'bis'>): boolean => bis <= von

function alsMinuten(uhr: string): number {
  const [stunden = 0, minuten = 0] = uhr.split(':').map(Number)
  return stunden * 60 + minuten
}

/** The day there, "2024-03-05". In a bar the hours after midnight still belong to the evening before. */
export function betriebstag(
  zeit: number,
  { zone, zeiten }: NurLesbar<Pick<Betrieb, 'zone' | 'zeiten'>>,
): string {
  const nacht = zeiten.filter(bisInDieNacht).map(({ bis }) => alsMinuten(bis))
  return ortstag(zeit - Math.max(0, ...nacht) * MINUTE, zone)
}
