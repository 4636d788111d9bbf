import { mediumAuftrag, type Sendung } from '@/media/senden/sendung'
import { ausgang } from '@/shell/ausgang/ausgang'
import { neuerName } from '@/shell/daten/neuerName'
import type { Kameraziele } from '../typen'
import { fehlende, KAMERA, type Kamerabild, type Kamerapost } from './ergebnis'

/** Hands it to the outbox, which brings it to all of them whatever the line does. */
export async function abschicken(sendung: Sendung, bild: Kamerabild): Promise<void> {
  const { datei, felder } = await mediumAuftrag(sendung)
  const { text, overlay } = felder
  ausgang.dazu(auftrag(bild, { text, overlay }, datei))
}

/** Sends it once more, to those who have not got it. */
export async function nochmalSenden(post: Kamerapost): Promise<void> {
  if (post.fehler) return ausgang.nochmal(post.id)
  const { felder = {}, datei } = post.ruf
  if (!datei) return
  await ausgang.dazu(auftrag({ ...post.bild, ziele: fehlende(post) }, felder, datei))
  ausgang.gezeigt(post.id)
}

type Datei = NonNullable<Kamerapost['ruf']['datei']>

function auftrag(bild: Kamerabild, felder: Record<string, unknown>, datei: Datei) {
  const id = neuerName()
  return {
    id,
    reihe: KAMERA,
    ruf: {
      weg: '/me/kamera/senden',
      datei,
      felder: { ...felder, ziele: zieleText(bild.ziele), versand: id },
    },
    bild,
    mitAntwort: true,
    mitDatei: true,
  }
}

const zieleText = (ziele: Kameraziele): string => JSON.stringify(ziele)
