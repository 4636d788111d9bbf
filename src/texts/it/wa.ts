import type { Uebersetzung } from '../de'

export const wa: Uebersetzung['wa'] = {
  abgelaufen: 'Il tempo è scaduto — ricomincia, per favore.',
  kein_whatsapp:
    'Non è stato possibile aprire WhatsApp. Manda «{text}» al {nummer} — oppure usa «Codice per SMS».',
  knopf: 'Conferma con WhatsApp',
  nochmal: 'Riapri WhatsApp',
  warten: "In WhatsApp c'è già «{text}» — tocca «Invia» e torna qui. Ti aspettiamo.",
  wartet: 'In attesa del tuo messaggio WhatsApp …',
  status: 'Stato',
}
