import type { Uebersetzung } from '../de'

export const launch: Uebersetzung['launch'] = {
  vertraulich_text:
    'Co tu widzisz, zostaje tutaj: żadnego przekazywania pomysłów, liczb ani nazwisk osobom trzecim. Szczegóły innych widzisz dopiero po tym potwierdzeniu — niektóre dopiero po nawiązaniu znajomości. To nie jest doradztwo inwestycyjne ani oferta publiczna.',
  vertraulich_ok: 'Potwierdzam poufność.',
}
