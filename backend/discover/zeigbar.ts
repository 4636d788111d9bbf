import { gruppenListe } from '../../src/profile/felder/feldwert'
import { hatProfil } from '../../src/shell/konto/hatProfil'
import { zuZweit } from '../chats/chat'
import { freundeVon } from '../friends/freundschaft'
import { geht, verstecktVor } from '../friends/zeigen'
import { vorbei } from '../friends/zueinander'
import { nurLesen } from '../lager/beobachten'
import { freigegebeneFotos } from '../profile/hauptfoto'
import type { Zustand } from '../zustand'
import { beideDaten, type Mensch, mensch } from './passung/mensch'

const GRUPPE: Record<string, string> = { frau: 'frauen', mann: 'maenner', andere: 'divers' }

/** Whether a member looks for people like this one: for love, and for everything else. */
function sucht(ich: Mensch, wer: Mensch): boolean {
  const gruppen = gruppenListe(beideDaten(ich, wer) ? ich.angaben.seeking : ich.angaben.nur_mit)
  const seine = GRUPPE[wer.geschlecht]
  return seine ? gruppen.includes(seine) : gruppen.length === Object.keys(GRUPPE).length
}

function suchenEinander(zustand: Zustand, a: string, b: string): boolean {
  const [einer, anderer] = [mensch(zustand, a), mensch(zustand, b)]
  return sucht(einer, anderer) && sucht(anderer, einer)
}

/** Whether somebody shows face and name to this member. */
export function zeigtSich(zustand: Zustand, wer: string, wem: string): boolean {
  const seines = nurLesen(zustand.mitglieder)[wer]
  return (
    seines !== undefined &&
    hatProfil(seines.konto) &&
    !geht(zustand, wer) &&
    seines.konto.selfie_verifiziert &&
    !verstecktVor(zustand, wer, wem) &&
    !vorbei(zustand, wem, wer)
  )
}

/**
 * Whether a member may be shown somebody. Deck, radar, profile, hearts and answers all ask here: what is promised about
 * who sees whom holds for each of them.
 */
export function zeigbar(zustand: Zustand, ich: string, wer: string): boolean {
  const meines = nurLesen(zustand.mitglieder)[ich]
  return (
    ich !== wer &&
    meines !== undefined &&
    hatProfil(meines.konto) &&
    zeigtSich(zustand, wer, ich) &&
    freigegebeneFotos(zustand, wer).length > 0 &&
    suchenEinander(zustand, ich, wer)
  )
}

/** Whom the member has met already: they write to each other, or are friends. */
function bekannte(zustand: Zustand, ich: string): Set<string> {
  const chats = Object.values(nurLesen(zustand.chats.chats)).filter(
    (chat) => zuZweit(chat) && chat.leute.includes(ich),
  )
  return new Set([...chats.flatMap(({ leute }) => leute), ...freundeVon(zustand, ich)])
}

/** The same for meeting them: friends are promised to see nothing of what is told for that. */
export function neueFuer(zustand: Zustand, ich: string): (wer: string) => boolean {
  const schon = bekannte(zustand, ich)
  return (wer) => !schon.has(wer) && zeigbar(zustand, ich, wer)
}
