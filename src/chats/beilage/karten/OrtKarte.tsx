import { t } from '@/shell/texte'
import type { BildProps } from '../../inhalt/Ansicht'
import { Kachel } from './Kachel'

export const inDerKarte = () => t('cb.ort_karte', 'In der Karte öffnen')

/** A place, which a tap shows on a map. */
export function OrtKarte({ nachricht: { beilage: b, von_mir }, onLongPress }: BildProps) {
  if (b?.art !== 'ort') return null
  return (
    <Kachel
      symbol="📍"
      titel={b.name || t('cb.ort', 'Standort')}
      unter={`${b.lat.toFixed(5)}, ${b.lng.toFixed(5)} · ${inDerKarte()}`}
      vonMir={von_mir}
      karte={b.karte}
      onLongPress={onLongPress}
    />
  )
}
