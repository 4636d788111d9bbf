/*
 * Provides the Spanish texts for joining with a mobile number: age confirmation, number entry,
 * code delivery by SMS, WhatsApp or e-mail, and notices for invited people.
 */
import type { Uebersetzung } from '../de'

/**
 * agb_hinweis stops at "las" so that reg's agb_name, agb_und and datenschutz can complete the
 * sentence. It also quotes the label in los, so both must change together. {n} in code_sms and
 * code_whatsapp stands for the phone number, not a count.
 */
export const hy: Uebersetzung['hy'] = {
  ab18: 'Tengo 18 años o más',
  ab18_fehlt: 'VELUN es a partir de los 18 años: confírmalo, por favor.',
  agb_hinweis: 'Con «Vamos» aceptas las',
  code: 'Código de 6 cifras',
  code_email:
    'Si este número pertenece a una cuenta con el correo confirmado, el código ya está en camino por correo.',
  code_senden: 'Enviar el código',
  code_sms: 'Te hemos enviado el código por SMS al {n}.',
  code_whatsapp: 'Te hemos enviado el código por WhatsApp al {n}.',
  los: 'Vamos',
  nie_gezeigt: 'Nadie ve tu número. Tus amigos solo te encuentran si lo permites.',
  nummer: 'Número de móvil',
  nummer_aendern: 'Cambiar el número',
  per_email: '¿Ya tienes una cuenta con correo? Código por correo',
  per_sms: 'Enviar el código por SMS',
  titel: 'Con tu número de móvil',
  unter: 'Chatea gratis con tus amigos, sin contraseña.',
  voll: 'Crear un perfil completo de VELUN',
  vorname: 'Tu nombre',
  willkommen: 'Te damos la bienvenida a VELUN',
  zu_einladung: 'VELUN Chat llega pronto: pide el enlace a la persona que te invitó.',
  zu_mit_einlader:
    'VELUN Chat llega pronto. Regístrate ahora con tu correo: {name} sigue siendo quien te invitó.',
  zweit_info: 'Tu cuenta llevaba tiempo sin usarse. Por seguridad te hemos enviado otro código a {email}.',
}
