import { stat } from 'node:fs/promises'
import { Abweisung } from '../../Abweisung'
import { bremsen } from '../../bremsen'
import { schonGesendet, senden } from '../../chats/nachricht'
import { versandPruefen } from '../../chats/schreiben/textPruefen'
import type { Chat } from '../../chats/typen'
import { mitFormular } from '../../hochgeladen/formular'
import { neueId } from '../../kennung'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Ruf } from '../../umgebung'
import { dokumentart } from './dokumentart'
import type { Dokument } from './typen'

const MEGABYTE_MAX = 20
const NAME_MAX = 80

/** They turn a name around, or lead out of its folder. */
const STOERENDES = /[\p{Cc}\p{Bidi_Control}/\\:*?"<>|]/gu

interface Angenommen {
  dokument: Omit<Dokument, 'von' | 'chat' | 'at'>
  versand?: string
}

/** Takes a document as it comes from a member, and stores its bytes. */
export function dokumentAnnehmen(c: Ruf): Promise<Angenommen> {
  bremsen(c, 'dokument', 30)
  return mitFormular(c, MEGABYTE_MAX, async ({ texte, datei: pfad }) => {
    const endung = await dokumentart(pfad)
    if (!endung) {
      throw new Abweisung(
        415,
        t('abw.dokument_art', 'Senden kannst du PDF, Text und Dokumente von Word, Excel oder PowerPoint.'),
      )
    }
    const name = (texte.name ?? '').replace(STOERENDES, '').replace(/\.[^.]*$/, '')
    const datei = neueId()
    c.get('lager').dateien.uebernehmen(datei, pfad)
    return {
      dokument: {
        name: name.trim().slice(0, NAME_MAX) || t('cb.dokument', 'Dokument'),
        endung,
        groesse: (await stat(pfad)).size,
        datei,
      },
      versand: versandPruefen(texte.versand),
    }
  })
}

/** Puts it into the chat, unless a second try brings what is there already. */
export function dokumentSenden(c: Ruf, chat: Chat, { dokument, versand }: Angenommen): void {
  const zustand = c.get('zustand')
  const von = c.get('ich').id
  if (schonGesendet(chat, von, versand)) {
    c.get('lager').dateien.loeschen(dokument.datei)
    return
  }
  const id = neueId()
  zustand.media.dokumente[id] = { ...dokument, von, chat: chat.id, at: jetzt() }
  senden(zustand, chat, von, { beilage: { art: 'dokument', id }, versand })
}
