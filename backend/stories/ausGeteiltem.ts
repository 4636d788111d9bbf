import { BESCHRIFTUNG_MAX } from '../../src/stories/grenzen'
import type { Publikum } from '../../src/stories/typen'
import type { Angenommen } from '../media/chatmedien/annehmen'
import { zweitmedium } from '../media/chatmedien/zweitmedium'
import type { Ruf } from '../umgebung'
import { storyAnlegen, storyBremsen } from './anlegen'
import { TEXT_MAX, zuLang } from './auflageLesen'
import { verstoss } from './storyFuer'

interface Geteiltes {
  /** Names what was shared: a second try makes no second story. */
  id: string
  text: string
  dateien: readonly Angenommen['medium'][]
}

/** Fails where no story can come of it, before anything is sent. */
export function storyPruefen(c: Ruf, { text, dateien }: Omit<Geteiltes, 'id'>): void {
  storyBremsen(c)
  const max = dateien.length ? BESCHRIFTUNG_MAX : TEXT_MAX
  if (text.length > max) throw zuLang(max)
}

/** Shows what another app has shared: its photos and films one after the other, or its words alone. */
export function geteiltesZeigen(c: Ruf, { id, text, dateien }: Geteiltes) {
  const fuer: Publikum = c.get('ich').konto.nur_chat ? 'freunde' : 'meine_raeume'
  const serie = dateien.length > 1 ? { serie: id } : {}
  const stories = dateien.length
    ? dateien.map((datei, folge) => {
        const { art, ...inhalt } = zweitmedium(c, datei)
        const overlay = text && !folge ? { beschriftung: text } : {}
        const gezeigt = { ...inhalt, art: art === 'video' ? art : 'foto' } as const
        const neue = { fuer, overlay, ...serie, ...(folge && { folge }) }
        return storyAnlegen(c, gezeigt, `${id} ${folge}`, () => neue)
      })
    : [
        storyAnlegen(c, { art: 'foto', width: 9, height: 16, befund: {}, dateien: {} }, id, () => ({
          fuer,
          overlay: { textstatus: { text } },
        })),
      ]
  const fehler = stories.flatMap(({ status, reason }) =>
    status === 'rejected' ? (reason ?? verstoss()) : [],
  )
  return { ok: !fehler.length, fehler }
}
