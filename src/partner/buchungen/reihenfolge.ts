import type { PartnerAnfrage, PartnerBuchung } from '../typen'

/** What still goes on comes first; within both parts the back end's order stays. */
export const offeneZuerst = <V extends Pick<PartnerAnfrage | PartnerBuchung, 'status'>>(
  liste: readonly V[],
): V[] => {
  const laeuft = ({ status }: V) => status === 'offen' || status === 'bestaetigt'
  return [...liste.filter(laeuft), ...liste.filter((eine) => !laeuft(eine))]
}
