import type { Uebersetzung } from '../de'

export const launch: Uebersetzung['launch'] = {
  vertraulich_text:
    "Quello che vedi qui resta qui: nessuna idea, cifra o nome passa a terzi. Vedi i dettagli degli altri solo dopo questa conferma — alcuni solo dopo una connessione. Nessuna consulenza d'investimento, nessuna offerta pubblica.",
  vertraulich_ok: 'Confermo la riservatezza.',
}
