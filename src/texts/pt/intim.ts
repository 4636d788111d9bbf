/*
 * Gives Portuguese safety advice for meetings: public place, informed friend, revocable consent,
 * no paid offers.
 */
import type { Uebersetzung } from '../de'

export const intim: Uebersetzung['intim'] = {
  sicher_text:
    'Encontrem-se primeiro num lugar público. Diz a uma amiga ou a um amigo onde estás — «Partilhar o encontro» ajuda. Um sim vale só para agora e pode ser retirado a qualquer momento. Ofertas a troco de dinheiro, presentes ou acompanhantes são proibidas: denuncia, por favor.',
}
