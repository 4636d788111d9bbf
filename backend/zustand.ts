import { type AnmeldungZustand, type AuthZustand, neueAnmeldung, neuesAuth } from './auth/typen'
import type { ChatsZustand, Runde } from './chats/typen'
import type { MediaZustand } from './media/typen'
import type { Mitglied } from './mitglied'
import type { MeinProfil } from './profile/typen'
import type { PromoterZustand } from './promoter/typen'
import { demoChats } from './saat/chats'
import { demoCodes } from './saat/codes'
import { demoavatare } from './saat/demofotos'
import { demoMitglieder } from './saat/mitglieder'
import { demoProfile } from './saat/profile'
import { demoRunden } from './saat/runden'

/** All that the back end knows. It is written whole, so every part of it must survive JSON. */
export interface Zustand {
  mitglieder: Record<string, Mitglied>
  auth: AuthZustand
  anmeldung: AnmeldungZustand
  chats: ChatsZustand
  media: MediaZustand
  profile: Record<string, MeinProfil>
  promoter: PromoterZustand
  runden: Record<string, Runde>
}

/** What a new back end begins with: the demo members and what they have done so far. */
export const neuerZustand = (): Zustand => ({
  mitglieder: demoMitglieder(),
  auth: neuesAuth(),
  anmeldung: neueAnmeldung(),
  chats: demoChats(),
  media: { avatare: demoavatare() },
  profile: demoProfile(),
  promoter: demoCodes(),
  runden: demoRunden(),
})
