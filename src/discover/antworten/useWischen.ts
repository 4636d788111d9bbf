import { useState } from 'react'
import { spueren } from '@/platform/haptik'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { nacheinander } from '@/shell/daten/senden/nacheinander'
import { t } from '@/shell/texte'
import type { Stapel } from '../entdecken/useStapel'
import type { Antwortart, FuerDich, Vorschlag, Wischergebnis } from '../typen'
import type { Letztes } from './letztes'

interface Mehr {
  nachricht?: string
  grund?: string
  /** What of the person's the like is given on: "foto:0", "prompt:1". */
  bezug?: string
}

export interface Match {
  person: Vorschlag
  id?: string
}

interface Umgebung {
  stapel: Stapel
  letztes: Letztes
  melden: (text: string) => void
  /** Puts the card back to its place. */
  zurechtlegen: () => void
}

/** What a member can't do yet, and why. */
export const vorschauText = (vorschau?: string): string =>
  vorschau === 'selfie'
    ? t(
        'ent.vorschau_text',
        'Alle, die du hier siehst, haben ihr Gesicht gezeigt. Sie sehen dich erst, wenn du es auch tust — ein Selfie, 20 Sekunden, danach sofort gelöscht.',
      )
    : t(
        'ent.vorschau_foto',
        'Vorschau: Sobald dein Foto freigegeben ist, kannst du wischen — meist in Minuten.',
      )

/** The answers to people. None waits for another, but for an undo or a reason, which follow the answer they are about. */
export function useWischen({ stapel, letztes, melden, zurechtlegen }: Umgebung) {
  const [match, setMatch] = useState<Match>()
  const [grundFuer, setGrundFuer] = useState<Vorschlag>()
  const { seite } = stapel

  /** `uebrig`: the double hearts left, where the answer has changed them. */
  const merken = (ohne?: string, uebrig?: number) =>
    seite.ersetzen((stand) => stand && beantwortet(stand, uebrig ?? stand.sehr_uebrig, ohne))

  /** Throws when it has not arrived: then the person lies on top again. */
  async function senden(art: Antwortart, person: Vorschlag, mehr: Mehr = {}): Promise<void> {
    if (seite.daten?.vorschau) throw new Error(vorschauText(seite.daten.vorschau))
    const { user_id } = person
    const { nachricht = '', grund = '', bezug } = mehr
    // What went wrong before was about somebody else.
    melden('')
    stapel.personAus(user_id)
    letztes.merken({ person })
    try {
      const antwort = await nacheinander(`wischen ${user_id}`, () =>
        api<Wischergebnis>('/me/wischen', 'POST', {
          user_id,
          art,
          nachricht,
          grund,
          ...(bezug && { bezug }),
        }),
      )
      stapel.personAus(user_id, Date.now())
      await merken(user_id, art === 'sehr' ? antwort.sehr_uebrig : undefined)
      if (art === 'nein' && !grund) setGrundFuer(person)
      if (!antwort.match) return
      letztes.vergessen(user_id)
      spueren('erfolg')
      setMatch({ person, id: antwort.match_id })
    } catch (fehler) {
      letztes.gescheitert(user_id)
      // Who has gone meanwhile would lie on top for good.
      const fort = fehler instanceof ApiFehler && fehler.status === 404
      if (fort) stapel.personAus(user_id, Date.now())
      else stapel.personZurueck(person)
      throw fehler
    }
  }

  const wischen = (art: Antwortart, person: Vorschlag, mehr?: Mehr) =>
    senden(art, person, mehr).catch((fehler: Error) => {
      melden(fehler.message)
      zurechtlegen()
    })

  async function zuruecknehmen(person: Vorschlag) {
    letztes.vergessen(person.user_id)
    try {
      const antwort = await nacheinander(`wischen ${person.user_id}`, () =>
        api<Wischergebnis>(pfad`/me/wischen/${person.user_id}`, 'DELETE'),
      )
      await merken(undefined, antwort.sehr_uebrig)
      setGrundFuer(undefined)
      stapel.personZurueck(person, true)
    } catch (fehler) {
      melden((fehler as Error).message)
    }
  }

  /** Says why it was a no, where the member wants to. */
  function begruenden(grund: string) {
    const user_id = grundFuer?.user_id
    setGrundFuer(undefined)
    if (!grund) return
    nacheinander(`wischen ${user_id}`, () =>
      api('/me/wischen', 'POST', { user_id, art: 'nein', grund }),
    ).catch(() => undefined)
  }

  return { senden, wischen, zuruecknehmen, begruenden, grundFuer, match, matchZu: () => setMatch(undefined) }
}

/** The page without somebody who has their answer. */
function beantwortet<T extends FuerDich>(stand: T, sehr_uebrig: number, wer?: string): T {
  const andere = <K extends Vorschlag>(leute?: K[]) => leute?.filter(({ user_id }) => user_id !== wer)
  return { ...stand, sehr_uebrig, vorschlaege: andere(stand.vorschlaege), mag_dich: andere(stand.mag_dich) }
}
