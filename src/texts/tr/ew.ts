/*
 * Supplies Turkish relative times and the reasons offered when reporting someone.
 */
import type { Uebersetzung } from '../de'

/**
 * With n=5, vor_min reads "5 dk önce".
 */
export const ew: Uebersetzung['ew'] = {
  gerade: 'az önce',
  vor_min: '{n} dk önce',
  vor_std: '{n} sa önce',
  melden_text: 'VELUN ekibinden bir insan 24 saat içinde bakacak.',
  grund_fake: 'Sahte profil',
  grund_belaestigung: 'Taciz',
  grund_betrug: 'Dolandırıcılık',
  grund_inhalt: 'Uygunsuz içerik',
  grund_kind: 'Reşit değil',
  grund_anderes: 'Başka bir şey',
}
