/*
 * Words elapsed time and reporting in French.
 */
import type { Uebersetzung } from '../de'

/**
 * {n} is plain text here until replaced: 5 in vor_min reads "il y a 5 min".
 */
export const ew: Uebersetzung['ew'] = {
  gerade: "à l'instant",
  vor_min: 'il y a {n} min',
  vor_std: 'il y a {n} h',
  melden_text: "Une personne de l'équipe VELUN regarde ça dans les 24 heures.",
  grund_fake: 'Faux profil',
  grund_belaestigung: 'Harcèlement',
  grund_betrug: 'Arnaque',
  grund_inhalt: 'Contenu inapproprié',
  grund_kind: 'Personne mineure',
  grund_anderes: 'Autre chose',
}
