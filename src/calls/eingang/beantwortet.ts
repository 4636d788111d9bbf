import { hoererkreis } from '@/shell/daten/hoererkreis'

const alle = new Set<string>()
const kreis = hoererkreis()

/** This device has seen to a call, by whatever road: it rings here no more, though the back end may still list it. */
export function beantworten(id: string): void {
  alle.add(id)
  kreis.melden()
}

export const beantwortet = (id: string): boolean => alle.has(id)

/** Hears of it until the answer is called. */
export const beimBeantworten = kreis.hoeren

let angenommen = ''

/** The call that the member has said yes to, until it is there. */
export const wirdAngenommen = {
  id: (): string => angenommen,
  hoeren: kreis.hoeren,
  setzen(id: string): void {
    angenommen = id
    kreis.melden()
  },
}
