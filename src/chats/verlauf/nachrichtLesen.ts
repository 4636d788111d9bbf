import type { Mediumsatz } from '@/media/typen'
import { mitLeerem } from '@/shell/daten/mitLeerem'
import { eintrag } from '@/shell/eintrag'
import type { Beilage } from '../beilage/typen'
import type { Nachricht, Nachrichtsatz } from '../typen'

const MEDIUM = { id: '', url: '', art: 'foto' } as const
const TEXT = { text: '' }

/** What the pictures of these kinds count on. */
const BEILAGEN: Record<string, object> = {
  kontakt: { benutzername: '' },
  ort: { lat: 0, lng: 0 },
  sticker: { bild: '' },
  timer: { sekunden: 0 },
}

/** A message with all that its bubble counts on. */
export const nachrichtLesen = ({ medium, antwort, beilage, ...rest }: Nachrichtsatz): Nachricht => ({
  ...mitLeerem(rest, TEXT),
  ...(medium && { medium: mitLeerem<Mediumsatz, typeof MEDIUM>(medium, MEDIUM) }),
  ...(antwort && { antwort: mitLeerem(antwort, TEXT) }),
  ...(beilage && {
    beilage: mitLeerem<object, object>(beilage, eintrag(BEILAGEN, beilage.art) ?? {}) as Beilage,
  }),
})
