import { mitteilen } from '../mitteilungen/mitteilen'
import { demoStories } from '../saat/stories/stories'
import type { Teil } from '../Teil'
import { tabelle, wert } from '../tabelle'
import { t } from '../texte'
import { nichts } from '../trennung'
import { ablaufen } from './ablauf'
import { aktuelles } from './aktuelles'
import { strenger } from './ausschluss'
import { beitraege } from './beitraege'
import { bytes } from './bytes'
import { eigene } from './eigene'
import { kamera } from './kamera/kamera'
import { musik } from './musik/musik'
import { pinCode } from './pinCode'
import { entwicklung } from './pruefung'
import { alleVon } from './sichtbar'
import { statusprivat } from './statusprivat'
import { stories as routen } from './stories'
import type { Ausschluss, GespeicherteStory } from './typen'

const tabellen = {
  stories: tabelle<GespeicherteStory>(
    {
      von: '',
      at: 0,
      art: 'foto',
      width: 0,
      height: 0,
      overlay: {},
      fuer: 'freunde',
      dateien: {},
      gesehen: {},
      reaktionen: {},
      stimmen: {},
    },
    {
      wessen: { von: 'eigen', 'gesehen.#': 'intern', 'reaktionen.#': 'eigen', 'stimmen.#': 'eigen' },
      dateien: ['dateien.*'],
    },
  ),
  /** Those that their author has deleted, and what the app named them: a late second try must not bring one back. */
  geloeschte: tabelle<{ von: string; versand: string; at: number }>(
    { von: '', versand: '', at: 0 },
    { wessen: { von: 'intern' } },
  ),
  /** Whose stories a member does not want to hear of. */
  stumm: tabelle<Record<string, true>>(
    {},
    {
      wessen: { $: 'eigen', '#': 'fremd' },
      zwischen: true,
      vereinen: (bleibt, geht) => void Object.assign(bleibt, geht),
    },
  ),
  ausschluss: tabelle<Ausschluss>(
    { modus: 'kontakte', ausser: {}, nur: {} },
    {
      wessen: { $: 'eigen', 'ausser.#': 'fremd', 'nur.#': 'fremd', 'draussen.#': 'fremd' },
      vereinen: strenger,
    },
  ),
  /** When they were last looked through for what is over. */
  durchgesehen: wert(0, { wessen: {}, fluechtig: true }),
}

/** What members show for a day. */
export const stories: Teil<typeof tabellen> = {
  tabellen,
  nach: {
    ...nichts('block', 'ende', 'hinaus', 'raumWeg', 'abgesagt', 'abgemeldet', 'promoterende', 'geloescht'),
    vereint:
      (zustand, { mit }) =>
      () => {
        if (!alleVon(zustand, mit).some(([, { fuer }]) => fuer === 'freunde')) return
        mitteilen(zustand, mit, { art: 'konto.vereinen', ziel: '/beitraege' }, () =>
          t('push.vereint_storys', 'Deine Storys für Freunde sehen jetzt die Freunde aus beiden Konten.'),
        )
      },
  },
  // The first asks who calls wherever the others answer below "/stories".
  routen: [routen, eigene, beitraege, pinCode, aktuelles, statusprivat, bytes, musik, kamera],
  demo: demoStories,
  faellig: ablaufen,
  entwicklung,
}
