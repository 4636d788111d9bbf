/*
 * Italian texts for signing up with a mobile number: age check, number entry, the code by SMS,
 * WhatsApp or e-mail, and the notices for when chat is not open yet.
 */
import type { Uebersetzung } from '../de'

/**
 * In the code_ entries {n} is the phone number, not a count. agb_hinweis quotes the button label
 * los and ends on an article, so the names of the terms must follow it. code_email is worded with
 * "if", which avoids telling whether an account exists for the number.
 */
export const hy: Uebersetzung['hy'] = {
  ab18: 'Ho 18 anni o più',
  ab18_fehlt: 'VELUN è dai 18 anni — conferma, per favore.',
  agb_hinweis: 'Con «Si parte» accetti le',
  code: 'Codice di 6 cifre',
  code_email:
    'Se questo numero appartiene a un account con e-mail confermata, il codice è ora in arrivo per e-mail.',
  code_senden: 'Invia il codice',
  code_sms: 'Ti abbiamo mandato il codice per SMS al {n}.',
  code_whatsapp: 'Ti abbiamo mandato il codice per WhatsApp al {n}.',
  los: 'Si parte',
  nie_gezeigt: 'Nessuno vede il tuo numero. Gli amici ti trovano solo se lo permetti.',
  nummer: 'Numero di cellulare',
  nummer_aendern: 'Cambia numero',
  per_email: 'Hai già un account con e-mail? Codice per e-mail',
  per_sms: 'Invia il codice per SMS',
  titel: 'Con il tuo numero di cellulare',
  unter: 'Chatta gratis con i tuoi amici — senza password.',
  voll: 'Crea il profilo VELUN completo',
  vorname: 'Il tuo nome',
  willkommen: 'Benvenuti su VELUN',
  zu_einladung: 'VELUN Chat arriva presto — chiedi il link alla persona che ti ha invitato.',
  zu_mit_einlader:
    "VELUN Chat arriva presto. Iscriviti ora con l'e-mail — {name} resta la persona che ti ha invitato.",
  zweit_info:
    'Il tuo account non è stato usato da molto tempo. Per sicurezza ti abbiamo mandato ancora un codice a {email}.',
}
