import type { DokumentBeilage } from '../../../src/chats/beilage/typen'
import { eintrag } from '../../../src/shell/eintrag'
import type { Beilagenart } from '../../chats/beilagen/beilagen'
import { t } from '../../texte'

/** Its file comes by a call of its own (`annehmen.ts`). When no message shows it any more, `ablauf.ts` deletes it. */
export const dokumentBeilage: Beilagenart<DokumentBeilage> = {
  fuer({ media }, _ich, { art, id }) {
    const dokument = eintrag(media.dokumente, id)
    if (!dokument) return { art, id, weg: true }
    const { name, endung, groesse, datei } = dokument
    return { art, id, name: `${name}.${endung}`, endung, groesse, ...(!datei && { abgelaufen: true }) }
  },
  worte: () => `📄 ${t('cb.dokument', 'Dokument')}`,
}
