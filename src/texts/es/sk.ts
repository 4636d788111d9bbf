/*
 * Asks in Spanish whether someone already has an e-mail account, to avoid a second one.
 */
import type { Uebersetzung } from '../de'

/**
 * text says the mobile number is confirmed after login; text_nummer is for a number already
 * confirmed, which moves along. Swapping them would misinform the user.
 */
export const sk: Uebersetzung['sk'] = {
  code: 'Enviar el código de acceso',
  doch_neu: 'Registrarme de todos modos',
  email: 'Tu correo electrónico',
  f_mail: 'Escribe tu correo electrónico, por favor.',
  ja: 'Sí, entrar con mi correo',
  nein: 'No, es mi primera vez',
  text: 'Una persona, una cuenta: si te registraste con correo, entra con él; tus chats y tus amigos se quedan. Después confirmas tu número de móvil en la cuenta.',
  text_nummer:
    'Una persona, una cuenta: si te registraste con correo, entra con él; tus chats y tus amigos se quedan, y el número de móvil que acabas de confirmar va contigo.',
  titel: '¿Ya tienes una cuenta de VELUN con correo?',
}
