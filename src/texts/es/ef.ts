import type { Uebersetzung } from '../de'

export const ef: Uebersetzung['ef'] = {
  frage: '¿Quién te ha invitado?',
  platz: 'Nombre, @nombre, código o móvil',
  nichts: 'No se ha encontrado a nadie. Revisa el nombre, el @nombre, el código o el número.',
  niemand: 'Nadie / no lo sé',
  pflicht: 'Dinos quién te ha invitado, por favor, o toca «Nadie / no lo sé».',
  link_stimmt: 'Invitado por {name}: ¿es correcto?',
  nein_anderer: 'No, otra persona',
  doch: 'Sí, {name}',
  gewaehlt: 'Invitado por {name}',
  aendern: 'cambiar',
  ablage: '¿Te han invitado?',
  ablage_t:
    '¿Descargaste VELUN con un enlace de invitación? Entonces tu código de invitación está en el portapapeles. VELUN mira una sola vez: solo este código, nada más.',
  nachsehen: 'Mirar',
  nein_danke: 'No, gracias',
  von: '¿Te ha invitado {name}?',
  nachtrag_t: '¿Te ha invitado alguien a VELUN? Indica aquí quién fue y formarás parte de su equipo.',
  nachtrag_ok: 'Gracias: queda anotado que te invitó {name}.',
}
