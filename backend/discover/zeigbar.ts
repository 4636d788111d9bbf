import { hatProfil } from '../../src/shell/konto/hatProfil'
import { chatsMit, zuZweit } from '../chats/chat'
import { freundeVon } from '../friends/freundschaft'
import { verstecktVor } from '../friends/zeigen'
import { vorbei, vorbeiMit } from '../friends/zueinander'
import { nurLesen } from '../lager/beobachten'
import { distanz } from '../map/ort'
import type { Zustand } from '../zustand'
import { type Mensch, mensch } from './passung/mensch'
import { trifft } from './passung/trifft'
import { ausgeschlossen } from './passung/wuensche'

/**
 * Whether a member wants to meet this person. Whoever looks for love is asked by those wishes, whatever the other has
 * come for: else a man who unticks love would stand before a woman who looks for women.
 */
function will(ich: Mensch, wer: Mensch, km: number | null): boolean {
  return ich.daten
    ? trifft(ich, wer, 'seeking') && !ausgeschlossen(ich, wer, km)
    : trifft(ich, wer, 'nur_mit')
}

/** Whether the two want to meet. */
function wollenEinander(ich: Mensch, wer: Mensch): boolean {
  const km = distanz(ich.wo, wer.wo)
  return will(ich, wer, km) && will(wer, ich, km)
}

/** Whether somebody shows face and name to this member. */
export const zeigtSich = (zustand: Zustand, wer: string, wem: string): boolean =>
  mensch(zustand, wer).gesicht && !verstecktVor(zustand, wer, wem) && !vorbei(zustand, wem, wer)

/**
 * Whether a member may be shown somebody. Deck, radar, profile, hearts and answers all ask here: what is promised about
 * who sees whom holds for each of them.
 */
export const zeigbar = (zustand: Zustand, ich: string, wer: string): boolean => zeigbare(zustand, ich)(wer)

/** The same for many: what is the member's own is looked up once. */
function zeigbare(zustand: Zustand, ich: string): (wer: string) => boolean {
  const meines = nurLesen(zustand.mitglieder)[ich]
  if (!meines || !hatProfil(meines.konto)) return () => false
  const [selbst, ende] = [mensch(zustand, ich), vorbeiMit(zustand, ich)]
  return (wer) => {
    const anderer = mensch(zustand, wer)
    return (
      ich !== wer &&
      anderer.gesicht &&
      anderer.foto &&
      !verstecktVor(zustand, wer, ich) &&
      !ende(wer) &&
      wollenEinander(selbst, anderer)
    )
  }
}

/** Whom the member has met already: they write to each other, or are friends. */
function bekannte(zustand: Zustand, ich: string): Set<string> {
  const leute = chatsMit(zustand, ich).flatMap(([, chat]) => (zuZweit(chat) ? chat.leute : []))
  return new Set([...leute, ...freundeVon(zustand, ich)])
}

/** The same for meeting them: friends are promised to see nothing of what is told for that. */
export function neueFuer(zustand: Zustand, ich: string): (wer: string) => boolean {
  const schon = bekannte(zustand, ich)
  const darf = zeigbare(zustand, ich)
  return (wer) => !schon.has(wer) && darf(wer)
}
