import type { Teil } from '../../Teil'
import { tabelle } from '../../tabelle'

/** By member: when they earned what others could take away again, by leaving or parting. */
const tabellen = tabelle<Record<string, number>>(
  {},
  {
    wessen: { $: 'eigen' },
    vereinen: (bleibt, geht) => void Object.assign(bleibt, { ...geht, ...bleibt }),
  },
)

export const abzeichen: Teil<typeof tabellen> = { tabellen }
