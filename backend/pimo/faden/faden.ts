import { TAG } from '../../bremsen'
import { neueId } from '../../kennung'
import { fristen } from '../../lager/fristen'
import { mitteilen } from '../../mitteilungen/mitteilen'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { einrichtungVon } from '../einrichtung'
import type { Faden, Fadeneintrag } from '../typen'
import { erinnerungAn, satz } from './saetze'

/** Days until Pimo asks after a set-up that has come to a halt; after the last one it lets it be. */
const ERINNERN = [1, 3, 7]

const HOECHSTENS = 200

/** What Pimo and a member have written to each other. It begins with a welcome. */
export function fadenVon(zustand: Zustand, wer: string): Faden {
  const { faeden } = zustand.pimo
  if (!faeden[wer]) {
    faeden[wer] = { nachrichten: [], erinnert: 0, erinnern: jetzt() + TAG }
    pimoSchreibt(zustand, wer, 'willkommen')
  }
  return faeden[wer] as Faden
}

/** Whoever has just asked has the answer before them. */
export const pimoSchreibt = (
  zustand: Zustand,
  wer: string,
  satz: string,
  gelesen = false,
  mehr: Pick<Fadeneintrag, 'text' | 'ziel' | 'wink'> = {},
): void => schreiben(zustand, wer, { satz, gelesen, ...mehr })

export const mitgliedSchreibt = (zustand: Zustand, wer: string, text: string): void =>
  schreiben(zustand, wer, { text, gelesen: true })

function schreiben(
  zustand: Zustand,
  wer: string,
  was: Pick<Fadeneintrag, 'satz' | 'text' | 'gelesen' | 'ziel' | 'wink'>,
): void {
  const { nachrichten } = fadenVon(zustand, wer)
  nachrichten.push({ id: neueId(), wann: jetzt(), getan: [], ...was })
  if (nachrichten.length > HOECHSTENS) nachrichten.shift()
}

const zuErinnernde = fristen<Faden>(({ erinnern }) => erinnern)

/** Asks after a set-up that has come to a halt. */
export function erinnern(zustand: Zustand): void {
  for (const [wer] of zuErinnernde(zustand.pimo.faeden)) {
    const ich = zustand.mitglieder[wer]
    if (!ich) continue
    const faden = fadenVon(zustand, wer)
    delete faden.erinnern
    // A photo that is being checked asks nothing of the member.
    const fehlt = einrichtungVon(zustand, ich).schritte.find(({ erledigt, wartet }) => !erledigt && !wartet)
    if (!fehlt || ich.konto.nur_chat) continue
    const name = erinnerungAn(fehlt.schritt)
    pimoSchreibt(zustand, wer, name)
    mitteilen(zustand, wer, { art: 'pimo', ziel: '/pimo' }, () => `PIMO: ${satz(name)?.text(ich)}`)
    faden.erinnert++
    const tage = ERINNERN[faden.erinnert]
    if (tage) faden.erinnern = jetzt() + tage * TAG
  }
}
