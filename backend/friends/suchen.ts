import { falten } from '../../src/shell/schreibweise/falten'
import { mitEmail } from '../auth/adresse'
import { hatNummer } from '../auth/codeAnMich'
import { langeWeg, mitNummer } from '../auth/nummer/mitNummer'
import { blockiert, meineChats } from '../chats/chat'
import { bekannteAus } from '../experiences/bekannte'
import { type NurLesbar, nurLesen } from '../lager/beobachten'
import type { Mitglied } from '../mitglied'
import { nachBenutzername } from '../profile/konto/freierName'
import { ausSuche, codeInhaber } from '../promoter/codes'
import { leuteIn, raeumeVon } from '../rooms/angekreuzt'
import { istOffen } from '../rooms/themen'
import type { Zustand } from '../zustand'
import { freundeVon } from './freundschaft'
import { geht, verstecktVor } from './zeigen'

const HOECHSTENS = 20
const NAME_MIN = 3

export type Gefunden = NurLesbar<Mitglied>

/**
 * Whom a member may mean by this text: a whole number, e-mail address or @name, or a scanned code, each as its owner
 * allows; by their name only people who are not far.
 */
export function suchen(zustand: Zustand, ich: Mitglied, worte: string, nummer?: string): Gefunden[] {
  return gemeinte(zustand, ich, worte, nummer)
    .filter(({ id }) => id !== ich.id && !geht(zustand, id) && !blockiert(zustand, ich.id, id))
    .slice(0, HOECHSTENS)
}

/**
 * Who knows the number may learn whose it is. One long unused may be somebody else's by now: to them the name of its former
 * owner would open that account.
 */
export const ueberNummerFindbar = (wer: Gefunden): boolean =>
  wer.findbar === true && hatNummer(wer) && !langeWeg(wer)

function gemeinte(zustand: Zustand, ich: Mitglied, worte: string, nummer?: string): Gefunden[] {
  const [, art, code] = /^\/([fp])\/([\w-]{2,20})$/.exec(worte) ?? []
  if (code) {
    // A code out of a search was never handed on by its owner.
    const inhaber = ausSuche(zustand, code) ? undefined : codeInhaber(zustand, art, code)
    return inhaber ? [inhaber] : []
  }
  if (nummer) {
    const wer = mitNummer(zustand, nummer)
    return wer && ueberNummerFindbar(wer) ? [wer] : []
  }
  const klein = worte.toLowerCase()
  if (/^[^\s@]+@[^\s@]+$/.test(klein)) {
    const wer = mitEmail(zustand, klein)
    return wer?.findbar_email ? [wer] : []
  }
  const mitAtName = nachBenutzername(zustand, klein.replace(/^@/, ''))
    .filter(({ findbar_benutzername }) => findbar_benutzername !== false)
    .map((wer) => nurLesen(wer))
  if (klein.startsWith('@')) return mitAtName
  return [...new Set([...mitAtName, ...mitNamen(zustand, ich, falten(worte))])]
}

/** Friends, whom the member writes with, who shares a room, and friends of friends. */
function mitNamen(zustand: Zustand, ich: Mitglied, gesucht: string): Gefunden[] {
  if (gesucht.length < NAME_MIN) return []
  const freunde = freundeVon(zustand, ich.id)
  const bekannte = new Set([
    ...freunde,
    ...meineChats(zustand, ich)
      .filter(({ art }) => art !== 'thema' && art !== 'event')
      .flatMap(({ leute }) => leute),
    ...bekannteAus(zustand, ich.id).flat(),
    ...leuteIn(zustand, raeumeVon(zustand, ich.id).filter(istOffen)),
    ...freunde.flatMap((freund) => freundeVon(zustand, freund)),
  ])
  return [...bekannte].flatMap((id) => {
    const wer = nurLesen(zustand.mitglieder)[id]
    const zeigtSich = wer?.findbar_name !== false && !verstecktVor(zustand, id, ich.id)
    const will = wer && (zeigtSich || freunde.includes(id))
    return will && ` ${falten(wer.konto.display_name)}`.includes(` ${gesucht}`) ? [wer] : []
  })
}
