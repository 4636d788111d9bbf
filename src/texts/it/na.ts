import type { Uebersetzung } from '../de'

export const na: Uebersetzung['na'] = {
  anfrage_text: '{name} vorrebbe scriverti',
  nur_name: "Finché non accetti, vedete solo il nome e la foto l'uno dell'altro.",
  annehmen: 'Accetta · nei contatti',
  ignorieren: 'Ignora',
  nicht_kontakt: 'Non è nei tuoi contatti',
  gemeinsam_1: '1 contatto in comune',
  gemeinsam_n: '{n} contatti in comune',
  blockiert_ok: 'Persona bloccata. {name} non può più scriverti.',
  label: 'Richiesta di messaggio',
}
