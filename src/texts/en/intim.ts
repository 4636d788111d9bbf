import type { Uebersetzung } from '../de'

export const intim: Uebersetzung['intim'] = {
  sicher_text:
    'Meet in a public place first. Tell a friend where you are — «Share my meeting» helps. A yes only counts for now and can be taken back at any time. Offers for money, gifts or escort services are forbidden: please report them.',
}
