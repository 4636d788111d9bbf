import type { Uebersetzung } from '../de'

export const sk: Uebersetzung['sk'] = {
  code: 'Invia il codice di accesso',
  doch_neu: 'Iscrivimi comunque',
  email: 'Il tuo indirizzo e-mail',
  f_mail: 'Inserisci il tuo indirizzo e-mail, per favore.',
  ja: 'Sì, accedi con la mia e-mail',
  nein: 'No, è la prima volta',
  text: "Una persona, un account: se ti eri iscritto con l'e-mail, accedi con quella — le tue chat e i tuoi amici restano. Il numero di cellulare lo confermi poi nell'account.",
  text_nummer:
    "Una persona, un account: se ti eri iscritto con l'e-mail, accedi con quella — le tue chat e i tuoi amici restano, e il numero di cellulare appena confermato viene con te.",
  titel: 'Hai già un account VELUN con e-mail?',
}
