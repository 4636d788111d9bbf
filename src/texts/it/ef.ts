/*
 * Italian texts for finding out who invited the user: by search, from a link, from the clipboard
 * after installing, or added later.
 */
import type { Uebersetzung } from '../de'

/**
 * pflicht quotes the label of niemand word for word, so change both together. {name} is the person
 * who sent the invitation, never the reader.
 */
export const ef: Uebersetzung['ef'] = {
  frage: 'Chi ti ha invitato?',
  platz: 'Nome, @nome, codice o cellulare',
  nichts: 'Nessuno trovato. Controlla nome, @nome, codice o numero.',
  niemand: 'Nessuno / non so',
  pflicht: 'Dicci per favore chi ti ha invitato — oppure tocca «Nessuno / non so».',
  link_stimmt: 'Invitato da {name} — giusto?',
  nein_anderer: 'No, qualcun altro',
  doch: 'Invece sì, {name}',
  gewaehlt: 'Invitato da {name}',
  aendern: 'modifica',
  ablage: 'Ti hanno invitato?',
  ablage_t:
    "Hai scaricato VELUN da un link d'invito? Allora il tuo codice d'invito è negli appunti. VELUN guarda una volta sola — solo questo codice, nient'altro.",
  nachsehen: 'Guarda',
  nein_danke: 'No, grazie',
  von: 'Ti ha invitato {name}?',
  nachtrag_t: 'Qualcuno ti ha invitato su VELUN? Indica qui chi è stato — così fai parte del suo team.',
  nachtrag_ok: 'Grazie — ora risulta che ti ha invitato {name}.',
}
