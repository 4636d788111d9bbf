import { type AuthZustand, neuesAuth } from './auth/typen'
import type { ChatsZustand } from './chats/typen'
import type { Mitglied } from './mitglied'
import { demoChats } from './saat/chats'
import { demoMitglieder } from './saat/mitglieder'

/** All that the back end knows. It is written whole, so every part of it must survive JSON. */
export interface Zustand {
  mitglieder: Record<string, Mitglied>
  auth: AuthZustand
  chats: ChatsZustand
}

/** What a new back end begins with: the demo members and what they have done so far. */
export const neuerZustand = (): Zustand => ({
  mitglieder: demoMitglieder(),
  auth: neuesAuth(),
  chats: demoChats(),
})
