import { TAG } from '../../bremsen'
import { fristen } from '../../lager/fristen'
import type { Teil } from '../../Teil'
import { tabelle } from '../../tabelle'
import { entwicklung } from './entwicklung'
import { type Entwurf, teilen } from './teilen'
import { weiterleiten } from './weiterleiten'

const tabellen = {
  entwuerfe: tabelle<Entwurf>(
    { von: '', at: 0, text: '', dateien: [] },
    { wessen: { von: 'eigen' }, dateien: ['dateien.*.dateien.*'] },
  ),
}

const liegengebliebene = fristen<Entwurf>(({ at }) => at + TAG)

/** What goes to several chats at once: messages passed on, and what other apps share into this one. */
export const weitergeben: Teil<typeof tabellen> = {
  tabellen,
  routen: [weiterleiten, teilen],
  entwicklung,
  /** Who has not sent it within a day has thought better of it. */
  faellig: ({ weitergeben: { entwuerfe } }, ablage) => {
    for (const [id, { dateien }] of liegengebliebene(entwuerfe)) {
      for (const medium of dateien) for (const name of Object.values(medium.dateien)) ablage.loeschen(name)
      delete entwuerfe[id]
    }
  },
}
