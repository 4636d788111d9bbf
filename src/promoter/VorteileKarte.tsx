import { useDaten } from '@/shell/daten/useDaten'
import { Karte } from '@/shell/kit/Karte'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import type { Vorteile } from './typen'
import { vorteilZeilen } from './vorteilZeilen'

/** What inviting has brought the member, and what it would bring. */
export function VorteileKarte() {
  const { daten } = useDaten<Vorteile>('/me/einladen/vorteile')
  if (!daten) return null
  return (
    <Karte titel={t('vt.titel', 'Deine Vorteile')} icon="gift">
      {vorteilZeilen(daten).map((zeile) => (
        <Schrift key={zeile} art="neben">
          {zeile}
        </Schrift>
      ))}
      {daten.rolle === 'kunde' ? (
        <Schrift art="klein" farbe="nebel">
          {t(
            'vt.promoter_werden',
            'Werde Promoter — dann zählen alle, die du ab heute einlädst. Eine Rechnung, kein Guthaben.',
          )}
        </Schrift>
      ) : null}
    </Karte>
  )
}
