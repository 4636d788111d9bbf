import { demoavatare } from '../saat/demofotos'
import { demoSnaps } from '../saat/snaps'
import type { Teil } from '../Teil'
import { tabelle, wert } from '../tabelle'
import { avatare } from './avatare'
import { ablaufen } from './chatmedien/ablauf'
import { chatmedien } from './chatmedien/chatmedien'
import { filmeSchreiben, type Rohfilm } from './chatmedien/filme'
import type { GespeichertesMedium } from './chatmedien/typen'
import { dokumente } from './dokumente/dokumente'
import type { Dokument } from './dokumente/typen'
import { gesichter } from './kreativ/gesichter'
import { kreativ } from './kreativ/kreativ'
import { nach } from './nachTrennung'
import type { Serienstand } from './snaps/serie'
import { snaps } from './snaps/snaps'
import { sticker } from './sticker'

const tabellen = {
  /** The file of a member's avatar, by member; the others have none. */
  avatare: tabelle<string>('', { wessen: { $: 'eigen' }, dateien: [''] }),
  /** The photos, videos and voice messages of all chats. */
  medien: tabelle<GespeichertesMedium>(
    {
      id: '',
      von: '',
      chat: '',
      nachricht: 0,
      at: 0,
      art: 'foto',
      width: 0,
      height: 0,
      befund: {},
      dateien: {},
      gesehen: {},
      aufgedeckt: {},
    },
    {
      wessen: {
        von: 'eigen',
        'gesehen.#': 'intern',
        'aufgedeckt.#': 'intern',
        'abgeschrieben.#': 'intern',
        'nochmals.#': 'intern',
        'gemeldet.#': 'intern',
      },
      dateien: ['dateien.*'],
    },
  ),
  /** The camera's films that are still to be written anew. */
  filme: tabelle<Rohfilm>(
    { von: '', at: 0, datei: '' },
    { wessen: { von: 'intern' }, dateien: ['datei', 'schicht'] },
  ),
  dokumente: tabelle<Dokument>(
    { von: '', chat: '', at: 0, name: '', endung: 'txt', groesse: 0, datei: '' },
    { wessen: { von: 'eigen' }, dateien: ['datei'] },
  ),
  /** The days on which two have sent each other snaps. */
  serien: tabelle<Serienstand>(
    { von: '', an: '', tage: 0, letzter: 0, tag: 0, je: {} },
    { wessen: { von: 'eigen', an: 'eigen', 'je.#': 'eigen' }, zwischen: true },
  ),
  /** When a member first had a run of so many days. */
  serienziele: tabelle<Record<string, number>>(
    {},
    {
      wessen: { $: 'eigen' },
      vereinen: (bleibt, geht) => void Object.assign(bleibt, { ...geht, ...bleibt }),
    },
  ),
  /** The day on which members were last told of runs that end. */
  serienErinnert: wert(0, { wessen: {} }),
  /** The day of a member's latest second look at a snap. */
  nochmalAm: tabelle<number>(0, { wessen: { $: 'intern' } }),
  /** The addresses given out that need no token. */
  links: tabelle(
    { medium: '', wer: '', anmeldung: '', bis: 0 },
    { wessen: { wer: 'zugang' }, fluechtig: true },
  ),
  /** When the media were last looked through for what has run out. */
  durchgesehen: wert(0, { wessen: {}, fluechtig: true }),
}

export const media: Teil<typeof tabellen> = {
  tabellen,
  nach,
  routen: [sticker, avatare, chatmedien, snaps, dokumente, kreativ, gesichter],
  faellig: (zustand, dateien) => {
    filmeSchreiben(zustand, dateien)
    ablaufen(zustand, dateien)
  },
  demo: (zustand) => {
    zustand.media.avatare = demoavatare()
    demoSnaps(zustand)
  },
}
