import type { EinstiegStand } from '../typen'

/** Behind every new member by now: number, name and welcome. */
const SCHON = ['nummer', 'name', 'gruss']

/** One bar for each step of the way in; the one being taken counts as done. */
export const balken = ({ schritte, naechster }: Pick<EinstiegStand, 'schritte' | 'naechster'>) => [
  ...SCHON.map((name) => ({ name, voll: true })),
  ...schritte
    .filter(({ optional }) => !optional)
    .map(({ schritt, erledigt }) => ({ name: schritt, voll: erledigt || schritt === naechster?.schritt })),
]
