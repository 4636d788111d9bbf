import type { Uebersetzung } from '../de'

export const wa: Uebersetzung['wa'] = {
  status: 'Status',
  knopf: 'Confirm by WhatsApp',
  warten: "In WhatsApp, «{text}» is ready — tap «Send» and come back. We'll wait for you here.",
  wartet: 'Waiting for your WhatsApp message …',
  nochmal: 'Open WhatsApp again',
  abgelaufen: 'Time is up — please start again.',
  kein_whatsapp: 'WhatsApp could not be opened. Send «{text}» to {nummer} — or use «Code by text message».',
  besetzt: 'Busy',
  status_neu_zahl: '{n} new status updates',
}
