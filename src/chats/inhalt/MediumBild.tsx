import { bildBreite } from '@/media/medium/bildMasse'
import { lage } from '@/media/medium/lage'
import { MediumAnsicht } from '@/media/medium/MediumAnsicht'
import { useHier } from '../hier'
import type { Nachricht } from '../typen'
import type { BildProps } from './Ansicht'

/** A photo or video in its bubble. */
export function MediumBild({ nachricht: { medium }, zeit, onLongPress }: BildProps) {
  const { melden, auffrischen, snapAntworten } = useHier()
  if (!medium) return null
  return (
    <MediumAnsicht
      md={medium}
      zeit={zeit}
      onLongPress={onLongPress}
      onNeu={() => auffrischen()}
      onFehler={melden}
      antworten={snapAntworten}
    />
  )
}

/** So wide a picture fills its bubble; what stands in the place of one keeps the bubble's own room. */
export const mediumBreite = (
  { medium }: Nachricht,
  fenster: { width: number; height: number },
): number | undefined =>
  medium && !medium.snap && ['bild', 'unscharf', 'unterwegs'].includes(lage(medium))
    ? bildBreite(fenster)
    : undefined
