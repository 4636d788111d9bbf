import type { Uebersetzung } from '../de'

export const hy: Uebersetzung['hy'] = {
  ab18: 'Ik ben 18 of ouder',
  ab18_fehlt: 'VELUN is vanaf 18 — bevestig dat alsjeblieft.',
  agb_hinweis: 'Met «Aan de slag» accepteer je de',
  code: '6-cijferige code',
  code_email:
    'Hoort dit nummer bij een account met een bevestigd e-mailadres, dan is de code nu per e-mail onderweg.',
  code_senden: 'Code sturen',
  code_sms: 'We hebben je de code per sms gestuurd naar {n}.',
  code_whatsapp: 'We hebben je de code via WhatsApp gestuurd naar {n}.',
  los: 'Aan de slag',
  nie_gezeigt: 'Niemand ziet je nummer. Vrienden vinden je alleen als jij het toestaat.',
  nummer: 'Mobiel nummer',
  nummer_aendern: 'Nummer wijzigen',
  per_email: 'Al een account met e-mail? Code per e-mail',
  per_sms: 'Code per sms sturen',
  titel: 'Met je mobiele nummer',
  unter: 'Chat gratis met je vrienden — zonder wachtwoord.',
  voll: 'Volledig VELUN-profiel maken',
  vorname: 'Je voornaam',
  willkommen: 'Welkom bij VELUN',
  zu_einladung: 'VELUN Chat start binnenkort — vraag de persoon die je heeft uitgenodigd om de link.',
  zu_mit_einlader:
    'VELUN Chat start binnenkort. Meld je nu aan met e-mail — {name} blijft degene die je heeft uitgenodigd.',
  zweit_info:
    'Je account is een tijd niet gebruikt. Voor de zekerheid hebben we nog een code naar {email} gestuurd.',
}
