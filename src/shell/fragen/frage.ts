import { hoererkreis } from '../daten/hoererkreis'
import type { IconName } from '../kit/Icon'

export interface Antwort<W extends string = string> {
  wahl: W
  /** What was typed, where the question has a text field. */
  text: string
}

export interface Frage<W extends string = string> {
  titel: string
  text?: string
  /** Why the last answer did not do. */
  fehler?: string
  /** One main answer at most: equal choices are all quiet. */
  knoepfe: { wahl: W; titel: string; art?: 'haupt' | 'leise' | 'gefahr'; icon?: IconName }[]
  feld?: {
    label: string
    wert?: string
    platzhalter?: string
    geheim?: boolean
    ziffern?: boolean
    max?: number
  }
}

interface Offen {
  nummer: number
  frage: Frage
  antworten: (antwort: Antwort | null) => void
}

let offen: readonly Offen[] = []
let nummer = 0
const { hoeren, melden } = hoererkreis()

function setzen(neu: readonly Offen[]): void {
  offen = neu
  melden()
}

/** Shows a dialog and resolves with the member's answer; null when they cancel. */
export function fragen<W extends string>(frage: Frage<W>): Promise<Antwort<W> | null> {
  return new Promise((fertig) => {
    const diese: Offen = {
      nummer: ++nummer,
      frage,
      antworten: (antwort) => {
        setzen(offen.filter((andere) => andere !== diese))
        fertig(antwort as Antwort<W> | null)
      },
    }
    setzen([...offen, diese])
  })
}

/** Nobody will answer them any more. */
export function fragenVerwerfen(): void {
  for (const { antworten } of offen) antworten(null)
}

/** The questions still open, in the order they were asked. */
export const offeneFragen = () => offen

export const fragenHoeren = hoeren
