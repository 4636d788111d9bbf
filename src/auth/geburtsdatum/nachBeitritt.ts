import type { Href } from 'expo-router'
import type { Me } from '@/shell/typen'
import { steht } from '@/shell/wege/steht'

/** Where a new member goes on whose account is complete. */
export function nachBeitritt(me: Pick<Me, 'nur_promoter'>): Href {
  const ziel = me.nur_promoter ? '/promoter' : '/gespraech'
  return steht(ziel) ? ziel : '/'
}
