export const hy = {
  code: '6-stelliger Code',
  per_sms: 'Code per SMS senden',
  nummer_aendern: 'Nummer ändern',
  zweit_info:
    'Dein Konto wurde länger nicht benutzt. Zur Sicherheit haben wir dir noch einen Code an {email} geschickt.',
  willkommen: 'Willkommen bei VELUN',
  vorname: 'Dein Vorname',
  ab18: 'Ich bin 18 oder älter',
  agb_hinweis: "Mit «Los geht's» akzeptierst du die",
  los: "Los geht's",
  zu_mit_einlader:
    'VELUN Chat startet bald. Registriere dich jetzt mit E-Mail — {name} bleibt dein Einlader.',
  zu_einladung: 'VELUN Chat startet bald – frag die Person, die dich eingeladen hat, nach ihrem Link.',
  voll: 'Volles VELUN-Profil erstellen',
  titel: 'Mit deiner Handynummer',
  unter: 'Chatte gratis mit deinen Freunden — ohne Passwort.',
  nummer: 'Handynummer',
  nie_gezeigt: 'Deine Nummer sieht niemand. Freunde finden dich nur, wenn du es erlaubst.',
  code_senden: 'Code senden',
  per_email: 'Schon ein Konto mit E-Mail? Code per E-Mail',
  code_whatsapp: 'Wir haben dir den Code per WhatsApp an {n} geschickt.',
  code_email:
    'Gehört diese Nummer zu einem Konto mit bestätigter E-Mail, ist der Code jetzt per E-Mail unterwegs.',
  code_sms: 'Wir haben dir den Code per SMS an {n} geschickt.',
  ab18_fehlt: 'VELUN ist ab 18 — bitte bestätigen.',
}
