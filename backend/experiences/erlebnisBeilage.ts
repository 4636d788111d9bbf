import type { ErlebnisBeilage } from '../../src/chats/beilage/typen'
import { eintrag } from '../../src/shell/eintrag'
import { serverZeit } from '../../src/shell/schreibweise/serverZeit'
import { Abweisung } from '../Abweisung'
import type { Beilagenart } from '../chats/beilagen/beilagen'
import { text } from '../lesen'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { darfSehen } from './sichtbar'

export const erlebnisBeilage: Beilagenart<ErlebnisBeilage> = {
  lesen(c, _chat, { erlebnis_id }) {
    const id = text(erlebnis_id)
    const ich = c.get('ich').id
    const eines = eintrag(c.get('zustand').experiences.erlebnisse, id)
    const dabei = eines && (eines.gastgeber === ich || eines.leute[ich]?.stand === 'dabei')
    if (!dabei || eines.status !== 'offen' || eines.ende < jetzt()) {
      throw new Abweisung(400, t('abw.erlebnis_teilen', 'Teilen kannst du nur, wo du selbst dabei bist.'))
    }
    return { art: 'erlebnis', id }
  },
  fuer(zustand, ich, { art, id }) {
    const eines = eintrag(zustand.experiences.erlebnisse, id)
    if (!eines || !darfSehen(zustand, ich.id, eines)) return { art, id, weg: true }
    const { titel, start, treffpunkt: ort, ende } = eines
    return { art, id, titel, start: serverZeit(start), ort, vorbei: ende < jetzt() }
  },
  worte: () => `📅 ${t('cb.erlebnis', 'Erlebnis')}`,
}
