/*
 * Guides Spanish users through confirming by WhatsApp, including waiting, timeout and failure to
 * open.
 */
import type { Uebersetzung } from '../de'

/**
 * {text} is the same prepared message in warten and kein_whatsapp; the latter also needs {nummer}.
 */
export const wa: Uebersetzung['wa'] = {
  status: 'Estado',
  knopf: 'Confirmar por WhatsApp',
  warten: 'En WhatsApp ya está listo «{text}»: toca «Enviar» y vuelve. Te esperamos aquí.',
  wartet: 'Esperando tu mensaje de WhatsApp …',
  nochmal: 'Abrir WhatsApp otra vez',
  abgelaufen: 'Se ha acabado el tiempo: empieza de nuevo, por favor.',
  kein_whatsapp: 'No se ha podido abrir WhatsApp. Envía «{text}» al {nummer} o usa «Código por SMS».',
  besetzt: 'Ocupado',
  status_neu_zahl: '{n} estados nuevos',
}
