import type { Uebersetzung } from '../de'

export const intim: Uebersetzung['intim'] = {
  sicher_text:
    'Najpierw spotkajcie się w miejscu publicznym. Powiedz znajomej osobie, gdzie jesteś — pomoże «Udostępnij spotkanie». Zgoda dotyczy tylko tej chwili i można ją w każdej chwili wycofać. Oferty za pieniądze, prezenty lub escort są zabronione: prosimy, zgłoś je.',
}
