import type { Uebersetzung } from '../de'

export const cw: Uebersetzung['cw'] = {
  verpasst_video: 'Videollamada perdida',
  verpasst_sprache: 'Llamada de voz perdida',
  sprachanruf: 'Llamada de voz',
  abgelehnt: 'Rechazada',
  keine_antwort: 'Sin respuesta',
  sek: '{n} s',
  min: '{n} min',
  std: '{h} h {m} min',
  nachricht: 'Mensaje',
  auswaehlen: 'Seleccionar mensaje',
  loeschen: 'Eliminar',
  loeschen_n: '¿Eliminar {n} mensajes?',
  info: 'Info',
  info_titel: 'Info del mensaje',
  info_ohne_lesen: 'Solo se ve si está leído cuando los dos tenéis activada la confirmación de lectura.',
  fixieren: 'Fijar',
  fix_loesen: 'Dejar de fijar',
  fixiert: 'Mensaje fijado',
}
