/*
 * Provides the Spanish texts for a message request from someone outside the contacts.
 */
import type { Uebersetzung } from '../de'

/**
 * One shared contact has its own singular text; gemeinsam_n is plural, so 3 reads "3 contactos en
 * común".
 */
export const na: Uebersetzung['na'] = {
  anfrage_text: '{name} quiere escribirte',
  nur_name: 'Hasta que aceptes, solo os veis el nombre y la foto.',
  annehmen: 'Aceptar · a contactos',
  ignorieren: 'Ignorar',
  nicht_kontakt: 'No está en tus contactos',
  gemeinsam_1: '1 contacto en común',
  gemeinsam_n: '{n} contactos en común',
  blockiert_ok: 'Persona bloqueada. {name} ya no puede escribirte.',
  label: 'Solicitud de mensaje',
}
