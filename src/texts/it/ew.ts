/*
 * Italian texts for how long ago something happened and for reporting a person. With {n} = 5,
 * vor_min reads "5 min fa".
 */
import type { Uebersetzung } from '../de'

export const ew: Uebersetzung['ew'] = {
  gerade: 'proprio ora',
  vor_min: '{n} min fa',
  vor_std: '{n} h fa',
  melden_text: 'Una persona del team VELUN guarda entro 24 ore.',
  grund_fake: 'Profilo falso',
  grund_belaestigung: 'Molestie',
  grund_betrug: 'Truffa',
  grund_inhalt: 'Contenuto inappropriato',
  grund_kind: 'Persona minorenne',
  grund_anderes: "Qualcos'altro",
}
