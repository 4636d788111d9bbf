/*
 * Italian texts for the simple view with larger type and fewer buttons: the offer, the switch, the
 * tabs, the spelled-out message states and the questions asked before declining or deleting.
 */
import type { Uebersetzung } from '../de'

/**
 * schalter_text names the tabs in running text, so a new wording for tab_anrufen or tab_hilfe has
 * to be repeated there. The same holds for titel, whose term returns in frage and ja.
 */
export const ea: Uebersetzung['ea'] = {
  tab_anrufen: 'Chiama',
  tab_hilfe: 'Aiuto (PIMO)',
  gelesen: 'Letto — la persona ha visto il tuo messaggio.',
  zugestellt: 'Arrivato — non ancora letto.',
  gesendet: 'Inviato — non ancora arrivato.',
  alle: 'Mostra tutte le funzioni',
  frage: 'Vuoi VELUN nella vista semplice?',
  frage_text: 'Testo più grande, meno pulsanti.',
  frage_spaeter: "Puoi cambiarlo in ogni momento nell'account.",
  ja: 'Sì, vista semplice',
  nein: 'No, tutte le funzioni',
  titel: 'Vista semplice',
  schalter_text: 'Testo più grande, meno pulsanti: in basso solo Chat, Chiama e Aiuto.',
  konto: 'Il mio account',
  person: 'Aggiungi persona',
  person_nummer: 'Aggiungi persona con il numero di telefono',
  adressbuch: 'Dalla mia rubrica',
  mehr: 'Altro',
  ablehnen_frage: 'Vuoi davvero rifiutare la richiesta di {name}?',
  loeschen_frage: 'Vuoi davvero eliminare questo messaggio?',
}
