/*
 * Warns in French about safe first meetings, consent that can be withdrawn and forbidden paid
 * offers, in one text.
 */
import type { Uebersetzung } from '../de'

export const intim: Uebersetzung['intim'] = {
  sicher_text:
    "Rencontrez-vous d'abord dans un lieu public. Dis à une amie ou à un ami où tu es — «Partager la rencontre» t'aide. Un oui ne vaut que pour maintenant et peut être retiré à tout moment. Les offres contre de l'argent, des cadeaux ou de l'escorting sont interdites : merci de les signaler.",
}
