import type { Uebersetzung } from '../de'

export const wa: Uebersetzung['wa'] = {
  status: 'Stato',
  knopf: 'Conferma con WhatsApp',
  warten: "In WhatsApp c'è già «{text}» — tocca «Invia» e torna qui. Ti aspettiamo.",
  wartet: 'In attesa del tuo messaggio WhatsApp …',
  nochmal: 'Riapri WhatsApp',
  abgelaufen: 'Il tempo è scaduto — ricomincia, per favore.',
  kein_whatsapp:
    'Non è stato possibile aprire WhatsApp. Invia «{text}» al {nummer} — oppure usa «Codice per SMS».',
  besetzt: 'Occupato',
  status_neu_zahl: '{n} nuovi stati',
}
