import type { Uebersetzung } from '../de'

export const ef: Uebersetzung['ef'] = {
  ablage: 'Ti hanno invitato?',
  ablage_t:
    "Hai scaricato VELUN da un link d'invito? Allora il tuo codice d'invito è negli appunti. VELUN guarda una volta sola — solo questo codice, nient'altro.",
  aendern: 'modifica',
  doch: 'Invece sì, {name}',
  frage: 'Chi ti ha invitato?',
  gewaehlt: 'Invitato da {name}',
  link_stimmt: 'Invitato da {name} — giusto?',
  nachsehen: 'Guarda',
  nein_anderer: 'No, qualcun altro',
  nein_danke: 'No, grazie',
  nichts: 'Nessuno trovato. Controlla nome, @nome, codice o numero.',
  niemand: 'Nessuno / non so',
  pflicht: 'Dicci per favore chi ti ha invitato — oppure tocca «Nessuno / non so».',
  platz: 'Nome, @nome, codice o numero di cellulare',
  von: 'Ti ha invitato {name}?',
}
