/*
 * Supplies Portuguese ages such as 'há 5 min', and reasons for reporting somebody.
 */
import type { Uebersetzung } from '../de'

/**
 * melden_text promises a human look within 24 hours.
 */
export const ew: Uebersetzung['ew'] = {
  gerade: 'agora mesmo',
  vor_min: 'há {n} min',
  vor_std: 'há {n} h',
  melden_text: 'Uma pessoa da equipa da VELUN vê isto no prazo de 24 horas.',
  grund_fake: 'Perfil falso',
  grund_belaestigung: 'Assédio',
  grund_betrug: 'Burla',
  grund_inhalt: 'Conteúdo impróprio',
  grund_kind: 'Menor de idade',
  grund_anderes: 'Outra coisa',
}
