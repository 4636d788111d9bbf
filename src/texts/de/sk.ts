export const sk = {
  f_mail: 'Bitte deine E-Mail-Adresse eingeben.',
  titel: 'Hast du schon ein VELUN-Konto mit E-Mail?',
  text_nummer:
    'Ein Mensch, ein Konto: Hast du dich früher mit E-Mail angemeldet, melde dich damit an — deine Chats und Freunde bleiben, und die eben bestätigte Handynummer kommt gleich mit.',
  text: 'Ein Mensch, ein Konto: Hast du dich früher mit E-Mail angemeldet, melde dich damit an — deine Chats und Freunde bleiben. Deine Handynummer bestätigst du danach im Konto.',
  email: 'Deine E-Mail-Adresse',
  code: 'Anmeldecode senden',
  doch_neu: 'Doch neu anmelden',
  ja: 'Ja, mit meiner E-Mail anmelden',
  nein: 'Nein, ich bin neu',
}
