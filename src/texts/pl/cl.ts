import type { Uebersetzung } from '../de'

export const cl: Uebersetzung['cl'] = {
  entdecken_text:
    'Czatujesz ze znajomymi za darmo. Z pełnym profilem VELUN poznasz też nowych ludzi, którzy do ciebie pasują — dzięki pokojom, wydarzeniom i PIMO.',
  kamera: 'Aparat',
  freunde: 'Znajomi',
}
