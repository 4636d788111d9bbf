/*
 * Warns in Spanish about safe first meetings, withdrawable consent and forbidden paid offers, in
 * one text.
 */
import type { Uebersetzung } from '../de'

export const intim: Uebersetzung['intim'] = {
  sicher_text:
    'Quedad primero en un lugar público. Dile a una amiga o a un amigo dónde estás: «Compartir el encuentro» ayuda. Un sí vale solo para ahora y se puede retirar en cualquier momento. Están prohibidas las ofertas a cambio de dinero, regalos o escort: denúncialas, por favor.',
}
