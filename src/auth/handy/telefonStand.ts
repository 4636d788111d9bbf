import type { Tippgeber } from '@/promoter/typen'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import type { TelefonOffen } from '../typen'

/** Whether the phone road is open to a person with this invitation. */
export const telefonStand = (einladung: Pick<Tippgeber, 'art' | 'code'> | null): Promise<TelefonOffen> =>
  api(einladung ? pfad`/auth/telefon/stand?${einladung.art}=${einladung.code}` : '/auth/telefon/stand')
