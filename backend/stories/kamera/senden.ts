import { BILDTEXT_MAX, SNAP_ZEITEN } from '../../../src/media/grenzen'
import { BESCHRIFTUNG_MAX } from '../../../src/stories/grenzen'
import { KAMERA_ZIELE_MAX } from '../../../src/stories/kamera/grenzen'
import type { KameraGesendet, Zielergebnis } from '../../../src/stories/kamera/typen'
import { Abweisung } from '../../Abweisung'
import { bremsen } from '../../bremsen'
import { annehmen } from '../../chats/anfragen/anfrage'
import { schreibenPruefen } from '../../chats/chat'
import { handyPruefen } from '../../chats/schreiben/sendenPruefen'
import { versandPruefen } from '../../chats/schreiben/textPruefen'
import type { Chat } from '../../chats/typen'
import { mitFormular } from '../../hochgeladen/formular'
import { wahr, zahl } from '../../lesen'
import { type Angenommen, inhaltLesen } from '../../media/chatmedien/annehmen'
import { bytesLoeschen } from '../../media/chatmedien/chatmedien'
import { mediumSenden } from '../../media/chatmedien/mediumSenden'
import { overlayLesen } from '../../media/chatmedien/overlayLesen'
import { zweitmedium } from '../../media/chatmedien/zweitmedium'
import { istKameraziel, keinSnap } from '../../media/snaps/ziel'
import { t } from '../../texte'
import type { Ruf } from '../../umgebung'
import { storyAnlegen, storyBremsen } from '../anlegen'
import { auflageLesen } from '../auflageLesen'
import { gruppenVon } from './empfaenger'

/** Three minutes in the best quality that a phone records. */
const MEGABYTE_MAX = 600

const JE_ZEHN_MINUTEN = 60

/** Takes what the camera has made, once, and brings it to each target; which of them got it the reply says. */
export async function aufnahmeSenden(c: Ruf): Promise<KameraGesendet> {
  handyPruefen(c)
  bremsen(c, 'kamera', JE_ZEHN_MINUTEN)
  return mitFormular(c, MEGABYTE_MAX, async ({ texte, datei }) => {
    const ziele = zieleLesen(texte.ziele)
    const versand = versandPruefen(texte.versand)
    const text = (texte.text ?? '').trim().slice(0, BILDTEXT_MAX)
    const medium = await inhaltLesen(c, datei, { overlay: overlayLesen(texte.overlay), kamera: true })
    const sendung = { text, versand }
    const je = (ids: readonly string[], chatZu: (id: string) => Chat) =>
      Object.fromEntries(
        ids.map((id) => [
          id,
          versuchen(() => {
            const chat = chatZu(id)
            schreibenPruefen(c.get('zustand'), chat, c.get('ich'))
            const eigenes = zweitmedium(c, medium)
            if (ziele.snap) {
              const snap = { einmal: true, snap: { sekunden: ziele.sekunden }, ...(text && { worte: text }) }
              mediumSenden(c, chat, { versand, text: '', medium: { ...eigenes, ...snap } })
            } else mediumSenden(c, chat, { ...sendung, medium: eigenes })
            return { ok: true }
          }),
        ]),
      )
    const ergebnis: KameraGesendet = {
      freunde: je(ziele.freunde, (wer) => freundeschat(c, wer, ziele.snap)),
      gruppen: je(ziele.gruppen, (nummer) => gruppenchat(c, nummer)),
      ...(ziele.story && {
        story: versuchen(() => alsStory(c, medium, { ...sendung, overlay: texte.overlay })),
      }),
    }
    bytesLoeschen(c, medium)
    // Sent again, it is tried anew with whoever is missing; the others have it under its name.
    if (!alleOk(ergebnis)) c.header('Cache-Control', 'no-store')
    return ergebnis
  })
}

const alleOk = ({ story, freunde = {}, gruppen = {} }: KameraGesendet): boolean =>
  [...(story ? [story] : []), ...Object.values(freunde), ...Object.values(gruppen)].every(({ ok }) => ok)

/** One target's refusal is no reason to keep it from the others. */
function versuchen(tun: () => Zielergebnis): Zielergebnis {
  try {
    return tun()
  } catch (fehler) {
    if (!(fehler instanceof Abweisung)) throw fehler
    return { ok: false, fehler: fehler.message }
  }
}

function freundeschat(c: Ruf, wer: string, snap: boolean): Chat {
  const [zustand, ich] = [c.get('zustand'), c.get('ich')]
  if (!istKameraziel(zustand, ich, wer)) {
    throw new Abweisung(403, t('snap.nur_freunde', 'Das geht nur an Freunde.'))
  }
  const grund = snap && keinSnap(zustand, wer)
  if (grund) throw new Abweisung(403, grund)
  return annehmen(zustand, { von: ich.id, an: wer })
}

function gruppenchat(c: Ruf, nummer: string): Chat {
  const gruppe = gruppenVon(c.get('zustand'), c.get('ich')).find(({ id }) => id === nummer)
  if (gruppe) return gruppe.chat
  throw new Abweisung(403, t('abw.ziel_zu', 'Dieser Chat nimmt gerade nichts an.'))
}

function alsStory(
  c: Ruf,
  medium: Angenommen['medium'],
  { text, versand, overlay }: Pick<Angenommen, 'text' | 'versand'> & { overlay?: string },
): Zielergebnis {
  storyBremsen(c)
  const { weich, ...darueber } = auflageLesen(overlay)
  // In the story's own form a plain text looks different from the camera's: named, its style stays.
  const texte = darueber.texte?.map((s) => ({ ...s, stil: s.stil || 'klassisch' }))
  const { art, ...inhalt } = zweitmedium(c, medium)
  const beschriftung = text.slice(0, BESCHRIFTUNG_MAX)
  const { status, reason } = storyAnlegen(
    c,
    { ...inhalt, art: art === 'video' ? art : 'foto' },
    versand,
    () => ({
      fuer: 'freunde',
      overlay: { ...darueber, ...(texte && { texte }), ...(beschriftung && { beschriftung }) },
    }),
  )
  return { ok: status !== 'rejected', ...(reason && { reason }) }
}

function zieleLesen(json = '') {
  const gesagt = objekt(json)
  const freunde = ids(gesagt.freunde)
  const gruppen = ids(gesagt.gruppen)
  const story = wahr(gesagt.story)
  const n = freunde.length + gruppen.length
  if (!n && !story) {
    throw new Abweisung(
      400,
      t('kam.waehlen', 'Wähle mindestens einen Freund, eine Gruppe oder «Meine Story».'),
    )
  }
  if (n > KAMERA_ZIELE_MAX) {
    throw new Abweisung(
      400,
      t('kam.zu_viele', 'Höchstens {n} Empfänger auf einmal.', { n: KAMERA_ZIELE_MAX }),
    )
  }
  const sekunden = SNAP_ZEITEN.find((zeit) => zeit === zahl(gesagt.sekunden)) ?? 5
  return { freunde, gruppen, story, snap: wahr(gesagt.snap), sekunden }
}

function objekt(json: string): Record<string, unknown> {
  try {
    const gelesen: unknown = JSON.parse(json)
    if (typeof gelesen === 'object' && gelesen !== null) return { ...gelesen }
  } catch {
    // Told below.
  }
  throw new Abweisung(400, t('abw.angaben', 'Diese Angaben können wir so nicht lesen.'))
}

const ids = (wert: unknown): string[] =>
  Array.isArray(wert) ? [...new Set(wert.filter((id) => typeof id === 'string'))] : []
