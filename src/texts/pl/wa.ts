/*
 * Guides Polish users through confirming by a WhatsApp message, and labels statuses.
 */
import type { Uebersetzung } from '../de'

/**
 * {text} and {nummer} must keep their spelling. status_neu_zahl puts the count after a colon, so
 * the noun need not inflect.
 */
export const wa: Uebersetzung['wa'] = {
  abgelaufen: 'Czas minął — zacznij od nowa.',
  kein_whatsapp: 'Nie udało się otworzyć WhatsAppa. Wyślij «{text}» na {nummer} — albo wybierz «Kod SMS-em».',
  knopf: 'Potwierdź przez WhatsApp',
  nochmal: 'Otwórz WhatsApp ponownie',
  warten: 'W WhatsAppie czeka już «{text}» — dotknij «Wyślij» i wróć. Czekamy tu na ciebie.',
  wartet: 'Czekamy na twoją wiadomość w WhatsAppie …',
  status: 'Status',
  besetzt: 'Zajęte',
  status_neu_zahl: 'Nowe statusy: {n}',
}
