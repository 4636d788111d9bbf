/*
 * Guides Portuguese users through confirming by a WhatsApp message, with waiting, retry and
 * timeout texts.
 */
import type { Uebersetzung } from '../de'

/**
 * warten and kein_whatsapp both show {text}, the message to send; kein_whatsapp also needs
 * {nummer}.
 */
export const wa: Uebersetzung['wa'] = {
  status: 'Estado',
  knopf: 'Confirmar por WhatsApp',
  warten: 'No WhatsApp já está pronto «{text}» — toca em «Enviar» e volta. Esperamos aqui por ti.',
  wartet: 'À espera da tua mensagem de WhatsApp …',
  nochmal: 'Abrir o WhatsApp de novo',
  abgelaufen: 'O tempo acabou — começa de novo, por favor.',
  kein_whatsapp: 'Não foi possível abrir o WhatsApp. Envia «{text}» para {nummer} — ou usa «Código por SMS».',
  besetzt: 'Ocupado',
  status_neu_zahl: '{n} novos estados',
}
