import type { Uebersetzung } from '../de'

export const af: Uebersetzung['af'] = {
  einfuegen: 'Pegar el código',
  kein_passwort: 'No hace falta contraseña: siempre entras con un código que te enviamos por correo.',
}
