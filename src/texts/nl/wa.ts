import type { Uebersetzung } from '../de'

export const wa: Uebersetzung['wa'] = {
  abgelaufen: 'De tijd is om — begin alsjeblieft opnieuw.',
  kein_whatsapp: 'WhatsApp kon niet worden geopend. Stuur «{text}» naar {nummer} — of neem «Code per sms».',
  knopf: 'Via WhatsApp bevestigen',
  nochmal: 'WhatsApp nog eens openen',
  warten: 'In WhatsApp staat «{text}» al klaar — tik op «Verzenden» en kom terug. We wachten hier op je.',
  wartet: 'Wacht op je WhatsApp-bericht …',
  status: 'Status',
  besetzt: 'In gesprek',
  status_neu_zahl: '{n} nieuwe statussen',
}
