/*
 * Provides the French texts for a message request from someone outside the contacts.
 */
import type { Uebersetzung } from '../de'

/**
 * One shared contact has its own singular text; gemeinsam_n is plural, so 3 reads "3 contacts en
 * commun".
 */
export const na: Uebersetzung['na'] = {
  anfrage_text: "{name} aimerait t'écrire",
  nur_name: "Jusqu'à ce que tu acceptes, vous ne voyez que vos noms et vos photos.",
  annehmen: 'Accepter · aux contacts',
  ignorieren: 'Ignorer',
  nicht_kontakt: 'Pas dans tes contacts',
  gemeinsam_1: '1 contact en commun',
  gemeinsam_n: '{n} contacts en commun',
  blockiert_ok: "Personne bloquée. {name} ne peut plus t'écrire.",
  label: 'Demande de message',
}
