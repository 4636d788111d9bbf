/*
 * Italian medical notice and consent text for the health room. The emergency numbers differ by
 * country, and the consent states how the data is used, so rewording it changes what users agree
 * to.
 */
import type { Uebersetzung } from '../de'

export const ges: Uebersetzung['ges'] = {
  hinweis:
    'VELUN non sostituisce il parere di un medico. In caso di emergenza: Svizzera 144 (emergenza), 143 (Telefono Amico), 147 (bambini e giovani) · Germania 112, 0800 111 0 111 (ascolto telefonico) · Austria 144, 142 (ascolto telefonico).',
  einwilligung:
    "Acconsento espressamente che VELUN salvi in forma cifrata i miei dati in questa stanza (dati sulla salute) e li usi solo per i suggerimenti nella stanza «Salute» — mai per la pubblicità, mai per un'IA, mai su schede al di fuori. Revocabile nell'account.",
}
