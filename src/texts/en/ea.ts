import type { Uebersetzung } from '../de'

export const ea: Uebersetzung['ea'] = {
  tab_anrufen: 'Call',
  tab_hilfe: 'Help (PIMO)',
  gelesen: 'Read — they have seen your message.',
  zugestellt: 'Delivered — not read yet.',
  gesendet: 'Sent — not delivered yet.',
  alle: 'Show all features',
  frage: 'Would you like VELUN in simple view?',
  frage_text: 'Bigger text, fewer buttons.',
  frage_spaeter: 'You can change this any time in your account.',
  ja: 'Yes, simple view',
  nein: 'No, all features',
  titel: 'Simple view',
  schalter_text: 'Bigger text, fewer buttons: only Chats, Call and Help at the bottom.',
  konto: 'My account',
  person: 'Add person',
  person_nummer: 'Add person by phone number',
  adressbuch: 'From my address book',
  mehr: 'More',
  ablehnen_frage: "Really decline {name}'s request?",
  loeschen_frage: 'Really delete this message?',
}
