import type { OrtBeilage } from '../../src/chats/beilage/typen'
import { ORTSNAME_MAX } from '../../src/chats/grenzen'
import type { Beilagenart } from '../chats/beilagen/beilagen'
import { neueId } from '../kennung'
import { text } from '../lesen'
import { t } from '../texte'
import { karteVon, punktLesen } from './punkt'

export const ortBeilage: Beilagenart<OrtBeilage> = {
  lesen(c, chat, gesendet) {
    const id = neueId() + neueId()
    c.get('zustand').map.orte[id] = chat.id
    const name = text(gesendet.name).trim().slice(0, ORTSNAME_MAX)
    return { art: 'ort', id, ...punktLesen(gesendet), ...(name && { name }), karte: '' }
  },
  fuer: (zustand, ich, beilage) => ({
    ...beilage,
    karte: karteVon(zustand, beilage.id, ich.id),
  }),
  worte: () => `📍 ${t('cb.ort', 'Standort')}`,
  loeschen({ map }, { id }) {
    delete map.orte[id]
  },
}
