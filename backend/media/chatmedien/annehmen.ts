import { openAsBlob } from 'node:fs'
import { dirname } from 'node:path'
import sharp, { type Sharp } from 'sharp'
import { BILDTEXT_MAX, KAMERA_MAX_S } from '../../../src/media/grenzen'
import type { Storysticker } from '../../../src/media/kreativ/story/typen'
import type { Overlay } from '../../../src/media/overlay/typen'
import { bremsen } from '../../bremsen'
import { versandPruefen } from '../../chats/schreiben/textPruefen'
import { bildLesen } from '../../hochgeladen/bildLesen'
import { mitFormular } from '../../hochgeladen/formular'
import { neueId } from '../../kennung'
import { reihe } from '../../reihe'
import type { Ruf } from '../../umgebung'
import { fertigesBild } from '../malen/fertig'
import { deckschicht, weichzeichnen } from './deckschicht'
import { filmDazu } from './filme'
import { filmbefund } from './filmpruefung'
import { overlayLesen } from './overlayLesen'
import { befundVon } from './pruefung'
import { stimmeLesen } from './stimme'
import type { GespeichertesMedium } from './typen'
import { ersterBlick, filmformat, videoDecken, videoLesen } from './video'

const MEGABYTE_MAX = 100
/** Two minutes in the best quality that a phone records. */
const STIMME_MEGABYTE_MAX = 8

/** More than three albums in ten minutes nobody looks at. */
const JE_ZEHN_MINUTEN = 100

/** A film takes far longer than a few words: those don't wait for it. */
const filme = reihe(3)
const toene = reihe(2)

export interface Angenommen {
  medium: Omit<GespeichertesMedium, 'id' | 'von' | 'chat' | 'nachricht' | 'at' | 'gesehen' | 'aufgedeckt'>
  /** What stands with it. */
  text: string
  versand?: string
  antwortAuf?: unknown
  /** It comes from another chat. */
  weitergeleitet?: boolean
}

/** Takes a photo or video as it comes from a member, and stores its bytes: whole, as a still, and blurred. */
export function mediumAnnehmen(c: Ruf): Promise<Angenommen> {
  bremsen(c, 'medium', JE_ZEHN_MINUTEN)
  return mitFormular(c, MEGABYTE_MAX, async ({ texte, datei }) => {
    const { text = '', album = '', versand } = texte
    const overlay = overlayLesen(texte.overlay)
    const inhalt = await inhaltLesen(c, datei, { live: texte.live === 'true', overlay })
    // A video that opens once could be opened nowhere.
    const einmal = texte.einmal === 'true' && inhalt.art === 'foto'
    const worte = text.trim().slice(0, BILDTEXT_MAX)
    return {
      text: einmal ? '' : worte,
      versand: versandPruefen(versand),
      medium: {
        ...inhalt,
        ...(album && { album: album.slice(0, 40) }),
        ...(einmal && { einmal, ...(worte && { worte }) }),
      },
    }
  })
}

/** Takes what a member has said. */
export function stimmeAnnehmen(c: Ruf): Promise<Angenommen> {
  bremsen(c, 'medium', JE_ZEHN_MINUTEN)
  return mitFormular(c, STIMME_MEGABYTE_MAX, async ({ texte, datei }) => {
    const { ton, dauer } = await toene(c, () => stimmeLesen(datei, dirname(datei)))
    const ganz = neueId()
    c.get('lager').dateien.uebernehmen(ganz, ton)
    return {
      text: '',
      versand: versandPruefen(texte.versand),
      antwortAuf: texte.antwort_auf || undefined,
      medium: { art: 'sprache', width: 0, height: 0, dauer, befund: {}, dateien: { ganz } },
    }
  })
}

interface Wie {
  live?: boolean
  overlay?: Overlay
  /** What else covers the picture. */
  karten?: readonly Storysticker[]
  /** From the camera, whose films are longer: what takes long happens after the reply. */
  kamera?: boolean
}

/** Stores the bytes of a photo or video that lies on the disk. */
export async function inhaltLesen(c: Ruf, datei: string, wie: Wie = {}) {
  const format = await filmformat(datei)
  return format ? alsVideo(c, datei, format, wie) : alsFoto(c, datei, wie)
}

async function alsFoto(c: Ruf, datei: string, { overlay = {}, karten }: Wie) {
  const gelesen = await bildLesen(c, await openAsBlob(datei))
  // The blur stays in the picture; all else the app can draw anew.
  const { weich, ...darueber } = overlay
  const scharf = weich ? await weichzeichnen(gelesen, weich) : gelesen
  const bild = await mit(scharf, await deckschicht(scharf, darueber, karten))
  const { data, info } = await jpeg(bild).toBuffer({ resolveWithObject: true })
  const { width, height } = info
  const fertig = await fertigesBild(bild, darueber, karten)
  return {
    art: 'foto' as const,
    width,
    height,
    ...(Object.keys(darueber).length > 0 && { overlay: darueber }),
    befund: await befundVon(data),
    dateien: {
      ganz: ablegen(c, data),
      unscharf: ablegen(c, await unscharf(bild)),
      ...(fertig && { fertig: ablegen(c, await jpeg(fertig).toBuffer()) }),
    },
  }
}

async function alsVideo(c: Ruf, datei: string, format: string, wie: Wie) {
  const { live = false, karten, kamera } = wie
  // Only its still would be blurred: whoever sends it must not believe the film is.
  const { weich, ...darueber } = wie.overlay ?? {}
  const overlay = Object.keys(darueber).length ? darueber : undefined
  const ordner = dirname(datei)
  const { still, dauer, video } = await filme(c, async () =>
    kamera
      ? { ...(await ersterBlick(datei, ordner, format, KAMERA_MAX_S)), video: undefined }
      : videoLesen(datei, ordner, format, { stumm: live }),
  )
  // Upright, however the phone was held.
  const gelesen = await bildLesen(c, await openAsBlob(still))
  const schicht = await deckschicht(gelesen, overlay, karten)
  const bild = await mit(gelesen, schicht)
  const { data, info } = await jpeg(bild).toBuffer({ resolveWithObject: true })
  // A film from the camera is looked through as it is written anew.
  const ganzer = video ? await filme(c, () => filmbefund(video, ordner)) : {}
  const befund = { ...ganzer, ...(await befundVon(data)) }
  const fertig = await fertigesBild(bild, overlay, karten)
  const ganz = neueId()
  const gedeckt = video && schicht ? await filme(c, () => videoDecken(video, ordner, schicht)) : video
  c.get('lager').dateien.uebernehmen(ganz, gedeckt ?? datei)
  return {
    art: 'video' as const,
    width: info.width,
    height: info.height,
    dauer,
    ...(overlay && { overlay }),
    ...(live && { live: true }),
    ...(!video && { film: filmDazu(c, ganz, schicht) }),
    befund,
    dateien: {
      ganz,
      still: ablegen(c, data),
      unscharf: ablegen(c, await unscharf(bild)),
      ...(fertig && { fertig: ablegen(c, await jpeg(fertig).toBuffer()) }),
    },
  }
}

async function mit(bild: Sharp, schicht?: Buffer): Promise<Sharp> {
  if (!schicht) return bild
  const { data, info } = await bild
    .clone()
    .composite([{ input: schicht }])
    .raw()
    .toBuffer({ resolveWithObject: true })
  return sharp(data, { raw: info })
}

const jpeg = (bild: Sharp): Sharp => bild.clone().flatten({ background: '#fff' }).jpeg({ quality: 85 })

/** Nothing of it can be made out again, however one looks at it. */
const unscharf = (bild: Sharp): Promise<Buffer> =>
  jpeg(bild).resize(48, 48, { fit: 'inside' }).blur(3).toBuffer()

function ablegen(c: Ruf, inhalt: Buffer): string {
  const name = neueId()
  c.get('lager').dateien.schreiben(name, inhalt)
  return name
}
