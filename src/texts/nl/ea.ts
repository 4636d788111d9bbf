import type { Uebersetzung } from '../de'

export const ea: Uebersetzung['ea'] = {
  tab_anrufen: 'Bellen',
  tab_hilfe: 'Hulp (PIMO)',
  gelesen: 'Gelezen — de ander heeft je bericht gezien.',
  zugestellt: 'Aangekomen — nog niet gelezen.',
  gesendet: 'Verstuurd — nog niet aangekomen.',
  alle: 'Alle functies tonen',
  frage: 'Wil je VELUN in de eenvoudige weergave?',
  frage_text: 'Grotere letters, minder knoppen.',
  frage_spaeter: 'Je kunt dit altijd wijzigen in je account.',
  ja: 'Ja, eenvoudige weergave',
  nein: 'Nee, alle functies',
  titel: 'Eenvoudige weergave',
  schalter_text: 'Grotere letters, minder knoppen: onderaan alleen Chats, Bellen en Hulp.',
  konto: 'Mijn account',
  person: 'Persoon toevoegen',
  person_nummer: 'Persoon toevoegen met telefoonnummer',
  adressbuch: 'Uit mijn adresboek',
  mehr: 'Meer',
  ablehnen_frage: 'Verzoek van {name} echt afwijzen?',
  loeschen_frage: 'Dit bericht echt verwijderen?',
}
