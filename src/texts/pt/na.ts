/*
 * Supplies Portuguese texts for a message request from somebody outside the contacts.
 */
import type { Uebersetzung } from '../de'

/**
 * gemeinsam_1 is the singular and gemeinsam_n the plural, so 3 gives '3 contactos em comum'.
 */
export const na: Uebersetzung['na'] = {
  anfrage_text: '{name} gostava de te escrever',
  nur_name: 'Até aceitares, só veem o nome e a foto um do outro.',
  annehmen: 'Aceitar · aos contactos',
  ignorieren: 'Ignorar',
  nicht_kontakt: 'Não está nos teus contactos',
  gemeinsam_1: '1 contacto em comum',
  gemeinsam_n: '{n} contactos em comum',
  blockiert_ok: 'Pessoa bloqueada. {name} já não te pode escrever.',
  label: 'Pedido de mensagem',
}
