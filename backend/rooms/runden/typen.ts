/** What is kept beside the chat of a room that a member has opened, and of a group of friends. */
export interface Runde {
  /** The first leads, the others help. */
  gastgeber: string[]
  art: 'privat' | 'offen'
  beschreibung: string
  unterthema?: string
  region?: string
  /** An open room shows to others once the team has looked at it. */
  freigabe?: 'wartet' | 'abgelehnt'
  grund?: string
  /** Whoever opened it is gone, and its host came to it without asking. */
  geerbt?: true
  eingefroren?: boolean
  archiviert?: boolean
  /** Only its hosts write. */
  kanal?: boolean
  /** Of the link by which others join. */
  token?: string
  /** Whom a host has asked in, and who that was. */
  eingeladen: Record<string, string>
  /** Who was sent away, and when: they come back by a host's invitation alone. */
  entfernt: Record<string, number>
}
