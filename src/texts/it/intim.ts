import type { Uebersetzung } from '../de'

export const intim: Uebersetzung['intim'] = {
  sicher_text:
    "Incontratevi prima in un luogo pubblico. Di' a un'amica o a un amico dove sei — «Condividi l'incontro» aiuta. Un sì vale solo per adesso e si può ritirare in ogni momento. Offerte in cambio di denaro, regali o escort sono vietate: segnalale, per favore.",
}
