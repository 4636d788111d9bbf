import type { Medium, Snapzustand } from '../../../src/media/typen'
import { nachrichtIn } from '../../chats/chat'
import { nurLesen } from '../../lager/beobachten'
import type { Zustand } from '../../zustand'
import { hatGesehen, istAbgelaufen } from '../chatmedien/frist'
import { stand } from '../chatmedien/pruefung'
import type { GespeichertesMedium } from '../chatmedien/typen'
import { darfNochmals } from './nochmal'

/** A snap as a member of its chat sees it. What lies over the picture is as short-lived as the picture. */
export function snapFuer(zustand: Zustand, ich: string, medium: GespeichertesMedium): Medium {
  const { id, von, art, width, height, dauer, snap, overlay, worte, screenshot } = medium
  const immer = {
    id,
    url: `/me/chatmedien/${id}/datei`,
    art,
    width,
    height,
    ...(dauer && { dauer }),
    snap: true,
    sekunden: snap?.sekunden ?? 0,
  }
  if (von === ich) {
    return {
      ...immer,
      von_mir: true,
      zustand: wieWeit(zustand, medium),
      ...(istZurueckholbar(medium) && { loeschbar: true }),
      ...(screenshot && { screenshot }),
    }
  }
  const status = stand(medium)
  const geoeffnet = hatGesehen(medium, ich)
  const abgelaufen = !geoeffnet && istAbgelaufen(medium)
  const sichtbar = status === 'approved' && !geoeffnet && !abgelaufen
  const nochmal = darfNochmals(zustand, medium, ich)
  return {
    ...immer,
    von_mir: false,
    status,
    sichtbar,
    geoeffnet,
    ...(abgelaufen && { abgelaufen }),
    ...(status === 'rejected' && { entfernt: true }),
    ...(nochmal && { nochmal }),
    ...(medium.gemeldet?.[ich] && { gemeldet: true }),
    ...((sichtbar || nochmal) && { overlay, worte }),
    ...(sichtbar && medium.befund.nackt && { unscharf_grund: 'nackt' }),
  }
}

/** How far it has come, as its sender may know. */
function wieWeit({ chats }: Zustand, medium: GespeichertesMedium): Snapzustand {
  if (medium.snap?.zurueck) return 'geloescht'
  const status = stand(medium)
  if (status !== 'approved') return status === 'rejected' ? 'abgelehnt' : 'pruefung'
  if (Object.keys(medium.gesehen).some((wer) => hatGesehen(medium, wer))) return 'geoeffnet'
  const chat = nurLesen(chats.chats)[medium.chat]
  return chat && nachrichtIn(chat, medium.nachricht)?.zugestellt ? 'zugestellt' : 'gesendet'
}

/** Whoever has begun to fetch it may never have seen it; on a screen already, it shows to its end. */
export const istZurueckholbar = (medium: GespeichertesMedium): boolean =>
  !medium.snap?.zurueck &&
  stand(medium) !== 'rejected' &&
  !Object.keys(medium.gesehen).some((wer) => hatGesehen(medium, wer)) &&
  !istAbgelaufen(medium)
