/*
 * Words elapsed time and reporting in Spanish.
 */
import type { Uebersetzung } from '../de'

/**
 * {n} is plain text here until replaced: 5 in vor_min reads "hace 5 min".
 */
export const ew: Uebersetzung['ew'] = {
  gerade: 'ahora mismo',
  vor_min: 'hace {n} min',
  vor_std: 'hace {n} h',
  melden_text: 'Una persona del equipo de VELUN lo mira en 24 horas.',
  grund_fake: 'Perfil falso',
  grund_belaestigung: 'Acoso',
  grund_betrug: 'Estafa',
  grund_inhalt: 'Contenido inapropiado',
  grund_kind: 'Menor de edad',
  grund_anderes: 'Otra cosa',
}
