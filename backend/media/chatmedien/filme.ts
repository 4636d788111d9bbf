import { createWriteStream } from 'node:fs'
import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { Readable } from 'node:stream'
import { pipeline } from 'node:stream/promises'
import type { ReadableStream } from 'node:stream/web'
import { KAMERA_MAX_S } from '../../../src/media/grenzen'
import { anschluss, MINUTE } from '../../bremsen'
import { nachrichtIn } from '../../chats/chat'
import type { GespeichertesVideo } from '../../discover/kurzvideos/typen'
import { neueId } from '../../kennung'
import { nurLesen } from '../../lager/beobachten'
import type { Dateien } from '../../lager/lager'
import { verzeichnis } from '../../lager/verzeichnis'
import { reihe } from '../../reihe'
import type { GespeicherteStory } from '../../stories/typen'
import { jetzt } from '../../uhr'
import type { Ruf } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { zweitdatei } from '../zweitdatei'
import { filmbefund } from './filmpruefung'
import type { Befund, GespeichertesMedium } from './typen'
import { filmformat, videoDecken, videoLesen } from './video'

/** A film as it came from the camera. It is written anew after the reply: no phone waits for so long. */
export interface Rohfilm {
  von: string
  at: number
  datei: string
  /** What covers it. */
  schicht?: string
}

/** What became of it; without a video nobody can read it. */
interface Fertig {
  ordner: string
  video?: string
  /** What the review has found anywhere in it. */
  befund?: Befund
  dauer?: number
}

const anDerReihe = reihe(2)

/** Those at work, and those that wait to be taken over, by where their files lie. A restart begins anew. */
const arbeit = new WeakMap<Dateien, Map<string, Fertig | undefined>>()

/** How much of those at work is written, from 0 to 1. */
const anteile = new Map<string, number>()

/** From which internet address those came that were taken in since the start. */
const anschluesse = new Map<string, string>()

export const filmAnteil = (film: string): number => anteile.get(film) ?? 0

const medienMit = verzeichnis<GespeichertesMedium>(({ film }) => film)
const storiesMit = verzeichnis<GespeicherteStory>(({ film }) => film)
const videosMit = verzeichnis<GespeichertesVideo>(({ film }) => film)

/** Has the film written anew; whatever shows it names it by the answer until then. */
export function filmDazu(c: Ruf, datei: string, schicht?: Buffer): string {
  const id = neueId()
  const film: Rohfilm = { von: c.get('ich').id, at: jetzt(), datei: zweitdatei(c, datei) }
  if (schicht) {
    film.schicht = neueId()
    c.get('lager').dateien.schreiben(film.schicht, schicht)
  }
  c.get('zustand').media.filme[id] = film
  anschluesse.set(id, anschluss(c))
  return id
}

/** Begins with what is new, and puts what is done in the place of what came from the phone. */
export function filmeSchreiben(zustand: Zustand, dateien: Dateien): void {
  const { filme } = zustand.media
  const inArbeit = arbeit.get(dateien) ?? new Map<string, Fertig | undefined>()
  arbeit.set(dateien, inArbeit)
  for (const [id, film] of Object.entries(nurLesen(filme))) {
    const fertig = inArbeit.get(id)
    if (fertig) einsetzen(zustand, dateien, id, fertig)
    const da = gezeigt(zustand, id)
    // Other calls come between a film and what will show it.
    if (!fertig && !da && Math.abs(jetzt() - film.at) < MINUTE) continue
    // A second try has brought it once more, or it is deleted already.
    if (fertig || !da) {
      for (const name of [film.datei, film.schicht]) if (name) dateien.loeschen(name)
      delete filme[id]
      anschluesse.delete(id)
    } else if (!inArbeit.has(id)) {
      inArbeit.set(id, undefined)
      const schreibend = () => schreiben(film, dateien, (anteil) => anteile.set(id, anteil))
      anDerReihe(film.von, schreibend, anschluesse.get(id)).then(
        (neu) => inArbeit.set(id, neu),
        // Too many of theirs wait: its turn comes later.
        () => inArbeit.delete(id),
      )
    }
  }
  for (const [id, fertig] of inArbeit) {
    if (!fertig || filme[id]) continue
    inArbeit.delete(id)
    anteile.delete(id)
    rm(fertig.ordner, { recursive: true, force: true }).catch(console.error)
  }
}

const gezeigt = ({ media, stories, kurzvideos }: Zustand, film: string): boolean =>
  medienMit(media.medien, film).length > 0 ||
  storiesMit(stories.stories, film).length > 0 ||
  videosMit(kurzvideos.videos, film).length > 0

async function schreiben(
  { datei, schicht }: Rohfilm,
  dateien: Dateien,
  weit: (anteil: number) => void,
): Promise<Fertig> {
  const ordner = await mkdtemp(join(tmpdir(), 'velun-'))
  try {
    const roh = join(ordner, 'datei')
    const inhalt = (await dateien.oeffnen(datei))?.stream() ?? new Blob().stream()
    await pipeline(Readable.fromWeb(inhalt as ReadableStream), createWriteStream(roh))
    const format = (await filmformat(roh)) ?? ''
    const wie = { sekunden: KAMERA_MAX_S, klein: true, weit }
    const { video, dauer } = await videoLesen(roh, ordner, format, wie)
    const darueber = schicht && dateien.lesen(schicht)
    const befund = await filmbefund(video, ordner)
    return { ordner, dauer, befund, video: darueber ? await videoDecken(video, ordner, darueber) : video }
  } catch {
    return { ordner }
  }
}

function einsetzen(zustand: Zustand, dateien: Dateien, film: string, fertig: Fertig): void {
  const { media, stories, kurzvideos, chats } = zustand
  const { video, dauer, befund = {} } = fertig
  const neu = (eines: Pick<GespeichertesMedium, 'dateien' | 'dauer' | 'film'>) => {
    const { ganz } = eines.dateien
    if (ganz) dateien.loeschen(ganz)
    delete eines.film
    delete eines.dateien.ganz
    // Refused at first sight it has none.
    if (!video || !ganz) return
    eines.dauer = dauer
    eines.dateien.ganz = neueId()
    dateien.uebernehmen(eines.dateien.ganz, video)
  }
  for (const [id] of medienMit(media.medien, film)) {
    const medium = media.medien[id]
    if (!medium) continue
    neu(medium)
    Object.assign(medium.befund, befund)
    if (!video) medium.befund.grund = 'film'
    const chat = chats.chats[medium.chat]
    const nachricht = chat && nachrichtIn(chat, medium.nachricht)
    if (!nachricht?.medium) continue
    nachricht.medium.geprueftAm = Math.max(nachricht.medium.geprueftAm, jetzt())
    nachricht.geaendert = jetzt()
  }
  for (const [id] of storiesMit(stories.stories, film)) {
    const story = stories.stories[id]
    if (!story) continue
    neu(story)
    if (!video) story.stand = 'rejected'
    else beurteilen(dateien, story, befund)
  }
  for (const [id] of videosMit(kurzvideos.videos, film)) {
    const eines = kurzvideos.videos[id]
    if (!eines) continue
    neu(eines)
    if (!video) Object.assign(eines, { stand: 'rejected', unlesbar: true })
    else beurteilen(dateien, eines, befund)
  }
}

/** Its first picture has let it pass, or not. What may show naked skin people look at first. */
function beurteilen(
  dateien: Dateien,
  eines: Pick<GespeicherteStory, 'stand' | 'dateien'>,
  { grund, nackt }: Befund,
): void {
  if (eines.stand !== 'approved') return
  if (nackt) delete eines.stand
  if (!grund) return
  eines.stand = 'rejected'
  for (const name of Object.values(eines.dateien)) if (name) dateien.loeschen(name)
  eines.dateien = {}
}
