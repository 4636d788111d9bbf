import type { Uebersetzung } from '../de'

export const wa: Uebersetzung['wa'] = {
  abgelaufen: 'Se ha acabado el tiempo: empieza de nuevo, por favor.',
  kein_whatsapp: 'No se ha podido abrir WhatsApp. Envía «{text}» al {nummer} o usa «Código por SMS».',
  knopf: 'Confirmar por WhatsApp',
  nochmal: 'Abrir WhatsApp otra vez',
  warten: 'En WhatsApp ya está listo «{text}»: toca «Enviar» y vuelve. Te esperamos aquí.',
  wartet: 'Esperando tu mensaje de WhatsApp …',
  status: 'Estado',
}
