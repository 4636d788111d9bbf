import type { Bekannter } from '../../src/friends/typen'
import { eintrag } from '../../src/shell/eintrag'
import type { Person } from '../../src/shell/typen'
import { Abweisung } from '../Abweisung'
import { anfragenZwischen } from '../chats/anfragen/anfrage'
import { blockiert, chatZuZweit } from '../chats/chat'
import { gegenueber } from '../chats/wer'
import type { Mitglied } from '../mitglied'
import { hauptfoto } from '../profile/hauptfoto'
import { t } from '../texte'
import type { Ruf } from '../umgebung'
import type { Zustand } from '../zustand'
import { status } from './freundschaft'
import { gemeinsameRaeume } from './gemeinsames'
import { geht, verstecktVor } from './zeigen'
import { zueinander } from './zueinander'

/** What everybody may see of a member. */
export const person = (zustand: Zustand, id: string): Person => ({
  user_id: id,
  name: zustand.mitglieder[id]?.konto.display_name ?? '',
  foto: hauptfoto(zustand, id),
})

/** The same as the member knows them: once what the two had has ended, as they were then. */
export function personFuer(zustand: Zustand, ich: string, id: string): Person {
  const { user, ...wie } = gegenueber(zustand, id, chatZuZweit(zustand, ich, id))
  return { user_id: user, ...wie }
}

export const bekannter = (zustand: Zustand, ich: string, id: string): Bekannter => ({
  ...personFuer(zustand, ich, id),
  gemeinsame_raeume: gemeinsameRaeume(zustand, ich, id),
})

export const personWeg = () =>
  new Abweisung(404, t('abw.person_weg', 'Diese Person gibt es hier nicht (mehr).'))

/** The member whom a call names. Who is blocked, by either side, is as good as not there. */
export function gemeinter(c: Ruf, id: unknown): Mitglied {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const wer = eintrag(zustand.mitglieder, id)
  if (!wer || blockiert(zustand, ich.id, wer.id)) throw personWeg()
  if (wer.id === ich.id) throw new Abweisung(400, t('abw.nur_andere', 'Das geht nur bei anderen.'))
  return wer
}

/** A stranger who hides or leaves shows only where one of the two has asked the other. */
export const zeigtSichNicht = (zustand: Zustand, ich: string, wer: string): boolean =>
  (geht(zustand, wer) || verstecktVor(zustand, wer, ich)) &&
  zueinander(zustand, ich, wer) === 'fremd' &&
  status(zustand, ich, wer) === 'keins' &&
  !anfragenZwischen(zustand, ich, wer).length
