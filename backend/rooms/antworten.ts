import { ANTWORT_MAX } from '../../src/rooms/grenzen'
import type { Themenantwort, Themenfrage } from '../../src/rooms/typen'
import { RAUMFRAGEN, type Raumfrage } from '../../src/texts/kennungen/raumfragen'
import { RAUMOPTIONEN } from '../../src/texts/kennungen/raumoptionen'
import { Abweisung } from '../Abweisung'
import { nurLesen } from '../lager/beobachten'
import type { Lager } from '../lager/lager'
import { entschluesseln, verschluesseln } from '../lager/verschluesseln'
import { text } from '../lesen'
import { t } from '../texte'
import { type Thema, themaVon } from './themen'
import type { Antworten } from './typen'

export function frageVon(id: Raumfrage): Themenfrage {
  const frage = RAUMFRAGEN[id]
  if (!('liste' in frage)) return { id, art: frage.art }
  return { id, ...frage, optionen: RAUMOPTIONEN[frage.liste] }
}

const fragenIn = ({ fragen, tiefer = [] }: Thema): readonly Raumfrage[] => [...fragen, ...tiefer]

/** Binds what lies encrypted to its room: in another it can't be read. */
const zweck = (raum: string) => `raum ${raum}`

/** What a member has told in a topic. */
export function antwortenVon(lager: Lager, wer: string, raum: string): Antworten {
  const { antworten = {}, geheim } = nurLesen(lager.zustand.rooms.themen)[wer]?.[raum] ?? {}
  return geheim ? JSON.parse(entschluesseln(lager, geheim, zweck(raum))) : (antworten as Antworten)
}

/** Answers that come as null go; those that don't come stay. */
export function antworten(lager: Lager, wer: string, raum: string, neue: unknown): void {
  const hier = lager.zustand.rooms.themen[wer]?.[raum]
  const thema = themaVon(raum)
  if (!hier || !thema) throw new Abweisung(403, t('abw.nicht_im_raum', 'In diesem Raum bist du nicht.'))
  const alle = { ...antwortenVon(lager, wer, raum) }
  for (const [id, neu] of Object.entries((neue ?? {}) as Record<string, unknown>)) {
    const frage = fragenIn(thema).find((eine) => eine === id)
    if (!frage) throw unlesbar()
    const antwort = neu === null ? undefined : antwortLesen(frageVon(frage), neu)
    if (antwort) alle[frage] = antwort
    else delete alle[frage]
  }
  delete hier.antworten
  delete hier.geheim
  if (!Object.keys(alle).length) return
  if (thema.schutz) hier.geheim = verschluesseln(lager, JSON.stringify(alle), zweck(raum))
  else hier.antworten = alle
}

function antwortLesen({ art, optionen = [] }: Themenfrage, neu: unknown): Themenantwort | undefined {
  const { w, t: worte, s } = (neu ?? {}) as Partial<Record<keyof Themenantwort, unknown>>
  const sicht = s === 'profil' ? s : 'matching'
  if (art === 'text') {
    const eigene = text(worte).trim().slice(0, ANTWORT_MAX)
    return eigene ? { t: eigene, s: sicht } : undefined
  }
  const gewaehlt = [...new Set([w].flat())]
  const gibt = gewaehlt.filter((eines) => typeof eines === 'string' && optionen.includes(eines)) as string[]
  if (gibt.length !== gewaehlt.length || Array.isArray(w) !== (art === 'mehrfach')) throw unlesbar()
  return gibt[0] ? { w: art === 'mehrfach' ? gibt : gibt[0], s: sicht } : undefined
}

const unlesbar = () => new Abweisung(400, t('abw.angabe', 'Diese Angabe können wir so nicht lesen.'))
