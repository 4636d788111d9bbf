import { demoavatare } from '../saat/demofotos'
import type { Teil } from '../Teil'
import { tabelle } from '../tabelle'
import { avatare } from './avatare'
import { sticker } from './sticker'

const tabellen = {
  /** The file of a member's avatar, by member; the others have none. */
  avatare: tabelle<string>('', { wessen: { $: 'eigen' }, dateien: [''] }),
}

export const media: Teil<typeof tabellen> = {
  tabellen,
  routen: [sticker, avatare],
  demo: ({ media }) => {
    media.avatare = demoavatare()
  },
}
