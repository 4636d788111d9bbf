import type { FuerDich } from '../typen'

/** The page with the next one behind it; nobody comes twice. */
export function angehaengt<T extends FuerDich>(bisher: T, neu: FuerDich): T {
  const schon = new Set(bisher.vorschlaege?.map(({ user_id }) => user_id))
  const dazu = (neu.vorschlaege ?? []).filter(({ user_id }) => !schon.has(user_id))
  return {
    ...bisher,
    vorschlaege: [...(bisher.vorschlaege ?? []), ...dazu],
    cursor: neu.cursor,
    ende: neu.ende || !neu.vorschlaege?.length,
  }
}

const tagVon = ({ tag }: FuerDich) => tag?.split(':')[0]

/** New picks have come since the page was loaded. */
export const andererTag = (bisher: FuerDich, neu: FuerDich): boolean =>
  Boolean(tagVon(bisher) && tagVon(neu) && tagVon(bisher) !== tagVon(neu))
