import { mediumAuftrag, type Sendung } from '@/media/senden/sendung'
import { ausgang } from '@/shell/ausgang/ausgang'
import { neuerName } from '@/shell/daten/neuerName'
import { KAMERA, type Kamerabild } from './ergebnis'

/** Hands it to the outbox, which brings it to all of them whatever the line does. */
export async function abschicken(sendung: Sendung, bild: Kamerabild): Promise<void> {
  const { datei, felder } = await mediumAuftrag(sendung)
  const { text, overlay } = felder
  const id = neuerName()
  ausgang.dazu({
    id,
    reihe: KAMERA,
    ruf: {
      weg: '/me/kamera/senden',
      datei,
      felder: { text, overlay, ziele: JSON.stringify(bild.ziele), versand: id },
    },
    bild,
    mitAntwort: true,
    mitDatei: true,
  })
}
