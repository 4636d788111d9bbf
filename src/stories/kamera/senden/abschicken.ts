import { mediumAuftrag, type Sendung } from '@/media/senden/sendung'
import { ausgang } from '@/shell/ausgang/ausgang'
import { neuerName } from '@/shell/daten/senden/neuerName'
import { type Wahl, zieleVon } from './empfaenger'
import { KAMERA, type Kamerabild } from './ergebnis'

/** Hands it to the outbox, which brings it to all of them whatever the line does. */
export async function abschicken(sendung: Sendung, wahl: Wahl): Promise<void> {
  const { datei, felder } = await mediumAuftrag(sendung)
  const { text, overlay } = felder
  const id = neuerName()
  const namen = Object.fromEntries(wahl.gewaehlt.map(({ schluessel, name }) => [schluessel, name]))
  const bild: Kamerabild = { ziele: zieleVon(wahl), namen }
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
