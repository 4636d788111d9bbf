import type { Mediumsatz } from '@/media/typen'
import { mitLeerem } from '@/shell/daten/mitLeerem'
import type { Nachricht, Nachrichtsatz } from '../typen'

const MEDIUM = { id: '', url: '', art: 'foto' } as const
const TEXT = { text: '' }

/** A message with all that its bubble counts on. */
export const nachrichtLesen = ({ medium, antwort, ...rest }: Nachrichtsatz): Nachricht => ({
  ...mitLeerem(rest, TEXT),
  ...(medium && { medium: mitLeerem<Mediumsatz, typeof MEDIUM>(medium, MEDIUM) }),
  ...(antwort && { antwort: mitLeerem(antwort, TEXT) }),
})
