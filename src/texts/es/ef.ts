import type { Uebersetzung } from '../de'

export const ef: Uebersetzung['ef'] = {
  ablage: '¿Te han invitado?',
  ablage_t:
    '¿Descargaste VELUN con un enlace de invitación? Entonces tu código de invitación está en el portapapeles. VELUN mira una sola vez: solo este código, nada más.',
  aendern: 'cambiar',
  doch: 'Sí, {name}',
  frage: '¿Quién te ha invitado?',
  gewaehlt: 'Invitado por {name}',
  link_stimmt: 'Invitado por {name}: ¿es correcto?',
  nachsehen: 'Mirar',
  nein_anderer: 'No, otra persona',
  nein_danke: 'No, gracias',
  nichts: 'No se ha encontrado a nadie. Revisa el nombre, el @nombre, el código o el número.',
  niemand: 'Nadie / no lo sé',
  pflicht: 'Dinos quién te ha invitado, por favor, o toca «Nadie / no lo sé».',
  platz: 'Nombre, @nombre, código o número de móvil',
  von: '¿Te ha invitado {name}?',
}
