import type { Abschrift, Medium } from '../../../src/media/typen'
import { serverZeit } from '../../../src/shell/schreibweise/serverZeit'
import { nachrichtIn, zuZweit } from '../../chats/chat'
import { anonym } from '../../chats/wer'
import { type NurLesbar, nurLesen } from '../../lager/beobachten'
import { t } from '../../texte'
import type { Zustand } from '../../zustand'
import { istFertig } from '../snaps/nochmal'
import { snapFuer } from '../snaps/snapFuer'
import { abschriftVon } from './abschrift'
import { baldWeg, endet, hatGesehen, istAbgelaufen } from './frist'
import { stand } from './pruefung'
import type { GespeichertesMedium } from './typen'
import { videoUnlesbar } from './video'

/** What opens once, when nobody is left to open it. */
export function ausgesehen({ chats }: Zustand, medium: NurLesbar<GespeichertesMedium>): boolean {
  if (!medium.einmal) return false
  const chat = nurLesen(chats.chats)[medium.chat]
  const weg = chat && nachrichtIn(chat, medium.nachricht)?.entferntVon
  return (chat?.leute ?? []).every(
    (wer) => wer === medium.von || weg?.[wer] || (medium.snap ? istFertig : hatGesehen)(medium, wer),
  )
}

/** A medium as a member of its chat sees it. */
export function mediumFuer(zustand: Zustand, ich: string, id: string): Medium {
  const medium = zustand.media.medien[id]
  // It went with the account that sent it.
  if (!medium) return { id, url: '', art: 'foto', entfernt: true }
  if (medium.snap) return snapFuer(zustand, ich, medium)
  const { art, width, height, dauer, live, einmal, album, overlay, worte, screenshot } = medium
  const abschrift = geschriebenFuer(medium, ich)
  const von_mir = medium.von === ich
  const status = stand(medium)
  const geoeffnet = von_mir
    ? Object.keys(medium.gesehen).some((wer) => hatGesehen(medium, wer))
    : hatGesehen(medium, ich)
  const abgelaufen = istAbgelaufen(medium) || (!einmal && !medium.dateien.ganz)
  const sichtbar =
    !abgelaufen &&
    (von_mir ? !einmal && status !== 'rejected' : status === 'approved' && !(einmal && geoeffnet))
  const grund =
    !von_mir && sichtbar && !einmal && art !== 'sprache' ? warumUnscharf(zustand, medium, ich) : undefined
  return {
    id,
    url: `/me/chatmedien/${id}/datei`,
    art,
    ...(width && { width, height }),
    von_mir,
    status,
    sichtbar,
    ...(dauer && { dauer }),
    ...(live && { live }),
    ...(einmal && { einmal, geoeffnet }),
    ...(album && { album }),
    ...(overlay && (sichtbar || !einmal) && { overlay }),
    ...(worte && sichtbar && { worte }),
    ...(abschrift && { abschrift }),
    ...(abgelaufen && { abgelaufen }),
    ...(status === 'rejected' && (von_mir ? { reason: warumNicht(medium) } : { entfernt: true })),
    ...(grund && { unscharf: true, unscharf_grund: grund }),
    ...(von_mir && screenshot && { screenshot }),
    ...(sichtbar && !einmal && !grund && { speichern: true }),
    ...(baldWeg(medium) && { bald_weg: true, weg_am: serverZeit(endet(medium)).slice(0, 10) }),
  }
}

const geschriebenFuer = (medium: GespeichertesMedium, ich: string): Abschrift | undefined =>
  medium.abgeschrieben?.[ich] ? abschriftVon(medium) : undefined

const warumNicht = ({ befund }: GespeichertesMedium) =>
  befund.grund === 'film'
    ? videoUnlesbar()
    : t('abw.bild_regeln', 'Dieses Bild verstösst gegen unsere Regeln. Deshalb sieht es niemand.')

/** Why this member first sees it blurred, if so. */
function warumUnscharf(zustand: Zustand, medium: GespeichertesMedium, ich: string): string | undefined {
  if (ich in medium.aufgedeckt) return undefined
  if (medium.befund.nackt) return 'nackt'
  // A picture that comes clear would say that it is from a friend.
  const verdeckt = anonym(zustand.chats.chats[medium.chat] ?? {}, medium.von)
  return !verdeckt && kennenSich(zustand, ich, medium.von) ? undefined : 'fremd'
}

/** They are friends, or the member has answered them before. */
const kennenSich = ({ chats }: Zustand, ich: string, wer: string): boolean =>
  Object.values(nurLesen(chats.chats)).some(
    (chat) =>
      zuZweit(chat) &&
      chat.leute.includes(ich) &&
      chat.leute.includes(wer) &&
      (chat.art === 'freund' || chat.nachrichten.some(({ von }) => von === ich)),
  )
