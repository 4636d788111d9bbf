import type { Uebersetzung } from '../de'

export const wa: Uebersetzung['wa'] = {
  abgelaufen: 'Time is up — please start again.',
  kein_whatsapp: 'WhatsApp could not be opened. Send «{text}» to {nummer} — or use «Code by text message».',
  knopf: 'Confirm by WhatsApp',
  nochmal: 'Open WhatsApp again',
  warten: "In WhatsApp, «{text}» is ready — tap «Send» and come back. We'll wait for you here.",
  wartet: 'Waiting for your WhatsApp message …',
  status: 'Status',
}
