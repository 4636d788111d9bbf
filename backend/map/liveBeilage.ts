import type { LiveBeilage } from '../../src/chats/beilage/typen'
import { LIVE_MINUTEN } from '../../src/chats/grenzen'
import { eintrag } from '../../src/shell/eintrag'
import { serverZeit } from '../../src/shell/schreibweise/serverZeit'
import { Abweisung } from '../Abweisung'
import type { Beilagenart } from '../chats/beilagen/beilagen'
import { neueId } from '../kennung'
import { zahl } from '../lesen'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { anmeldungZu } from '../umgebung'
import { fruehereBeenden } from './live'
import { karteVon, punktLesen } from './punkt'

export const liveBeilage: Beilagenart<LiveBeilage> = {
  lesen(c, chat, gesendet) {
    const minuten = LIVE_MINUTEN.find((eine) => eine === gesendet.minuten)
    if (!minuten) throw new Abweisung(400, t('abw.live_dauer', 'So lange kannst du deinen Ort nicht teilen.'))
    const id = neueId()
    const punkt = punktLesen(gesendet)
    fruehereBeenden(c.get('zustand'), chat.id, c.get('ich').id)
    c.get('zustand').map.live[id] = {
      chat: chat.id,
      von: c.get('ich').id,
      anmeldung: anmeldungZu(c),
      bis: jetzt() + minuten * 60_000,
      ...punkt,
      genauigkeit_m: zahl(gesendet.genauigkeit_m),
      um: jetzt(),
    }
    return { art: 'live', id }
  },
  fuer(zustand, ich, { art, id }) {
    const live = eintrag(zustand.map.live, id)
    if (!live) return { art, id }
    return {
      art,
      id,
      aktiv: true,
      bis: serverZeit(live.bis),
      karte: karteVon(zustand, id, ich.id),
      meins: live.von === ich.id,
    }
  },
  worte: () => `🛰 ${t('cb.live', 'Live-Standort')}`,
  loeschen({ map }, { id }) {
    delete map.live[id]
  },
}
