import type { ChatVerlauf } from '../../src/chats/verlauf/typen'
import type { Posteingang } from '../../src/chats/zeile/typen'

/**
 * What this back end gives beyond the contract with the app. To the app each of it is a gift: without it every screen
 * still works, if plainer or slower. So the compiler lets only fields stand here that may be missing.
 */

/** Of calls. That a back end knows them it says in each reply (`X-Velun-Kennt`). */
export const KOPFZEILEN = ['X-Velun-Vorgang', 'X-Velun-Abwesend', 'X-Velun-Geraet']

export const ROUTEN: ReadonlySet<string> = new Set(['POST /buendel'])

/** By the route, each field with its way through the record. */
export const ZUGABEN: Readonly<Record<string, readonly string[]>> = {
  // Signing in, the account, the profile and what reaches members by itself

  // Chats, friends and media
  'GET /me/posteingang': felder<Posteingang>('einstieg'),
  'GET /me/chats/:id': felder<ChatVerlauf>('darf_snap'),

  // Discover, stories, Pimo and the map

  // Calls, rooms, experiences and partner businesses

  // Promoters
}

/** Not additions, but the changes whose reply the app reads; to all others nothing need be answered. */
export const GELESEN: ReadonlySet<string> = new Set([
  // Signing in, the account, the profile and what reaches members by itself
  'POST /auth/verify',

  // Chats, friends and media

  // Discover, stories, Pimo and the map

  // Calls, rooms, experiences and partner businesses

  // Promoters
])

/** The ways to all fields of a record that may be missing, so many levels deep. */
type Wahlfrei<T, Ebenen extends 0[] = [0, 0, 0, 0]> = Ebenen extends [0, ...infer Rest extends 0[]]
  ? T extends readonly (infer E)[]
    ? Wahlfrei<E, Ebenen>
    : T extends object
      ? {
          [K in keyof T & string]:
            | (object extends Pick<T, K> ? K : never)
            | `${string extends K ? '*' : K}.${Wahlfrei<NonNullable<T[K]>, Rest>}`
        }[keyof T & string]
      : never
  : never

function felder<T>(...wege: Wahlfrei<T>[]): readonly string[] {
  return wege
}
