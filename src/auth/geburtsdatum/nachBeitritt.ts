import type { Href } from 'expo-router'
import type { Me } from '@/shell/typen'

/** Where a new member goes on whose account is complete. */
export const nachBeitritt = (me: Pick<Me, 'nur_promoter'>): Href =>
  me.nur_promoter ? '/promoter' : '/gespraech'
