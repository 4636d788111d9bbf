import { chatZuZweit } from '../../chats/chat'
import { status } from '../../friends/freundschaft'
import { vorbei } from '../../friends/zueinander'
import type { Mitglied } from '../../mitglied'
import { t } from '../../texte'
import type { Zustand } from '../../zustand'

export const befreundet = (zustand: Zustand, a: string, b: string): boolean =>
  status(zustand, a, b) === 'freunde' && !vorbei(zustand, a, b)

/** What the camera takes goes to friends. Whose chat lies behind the phone's lock is in no list that others may see. */
export const istKameraziel = (zustand: Zustand, ich: Mitglied, wer: string): boolean =>
  befreundet(zustand, ich.id, wer) && !chatZuZweit(zustand, ich.id, wer)?.je[ich.id]?.gesperrt

/** Why a friend gets no snaps, though they get photos; undefined for those who do. */
export const keinSnap = ({ mitglieder }: Zustand, wer: string) =>
  mitglieder[wer]?.konto.telefon_bestaetigt
    ? undefined
    : t('snap.ohne_nummer', 'Hat noch keine bestätigte Handynummer.')

/** Every button that sends somebody a snap asks this, and so does the sending. */
export const darfSnap = (zustand: Zustand, ich: Mitglied, wer: string): boolean =>
  istKameraziel(zustand, ich, wer) && !keinSnap(zustand, wer)
