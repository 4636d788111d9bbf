import type { Eintrag, Fundort, Satz } from './auftrag'

/** What the outbox asks the back end, in the name of an entry's author. */
export interface Auskunft {
  /** Fails unless the back end can be reached. */
  erreichen: (token: string) => Promise<unknown>
  /** Whether all tries of one name count once. Fails where the back end has not said so yet and can't be reached. */
  zaehltNamen: (token: string) => Promise<boolean>
  /** The records that are like the entry's. */
  gleiche: (fundort: Fundort, token: string) => Promise<readonly Satz[]>
}

interface Urteil extends Pick<Eintrag, 'fraglich' | 'fundort'> {
  /** An earlier try has arrived after all: this is its record. */
  da?: Satz
  /** Only the member can tell. */
  unklar?: true
}

/**
 * Before a try: what the entry has to keep before it leaves, or why it does not. Where a back end would take a second
 * try for a second message, none leaves before we have looked.
 */
export async function klaeren(
  { ruf, fundort, fraglich, beliebigOft }: Eintrag,
  token: string,
  auskunft: Auskunft,
): Promise<Urteil> {
  const wieBisher = { fraglich, fundort }
  if (beliebigOft || (ruf.method ?? 'POST') !== 'POST') return wieBisher
  if (fraglich && !fundort) return { unklar: true }
  const benannt = await auskunft.zaehltNamen(token)
  if (benannt && !fraglich) return wieBisher
  if (!fundort) {
    // What fails on a line known to be dead has gone nowhere, and nobody needs to be asked.
    await auskunft.erreichen(token)
    return { fraglich: true }
  }
  const { frueher } = fundort
  if (!fraglich && frueher) return { fraglich: true, fundort }
  const gleiche = await auskunft.gleiche(fundort, token)
  const neu = fraglich && gleiche.find(({ id }) => !frueher?.includes(id))
  if (neu) return { da: neu }
  return {
    fraglich: !benannt,
    fundort: { ...fundort, frueher: frueher ?? gleiche.map(({ id }) => id) },
  }
}
