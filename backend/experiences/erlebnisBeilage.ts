import type { ErlebnisBeilage, TeilbareErlebnisse } from '../../src/chats/beilage/typen'
import { eintrag } from '../../src/shell/eintrag'
import { serverZeit } from '../../src/shell/schreibweise/serverZeit'
import { Abweisung } from '../Abweisung'
import type { Beilagenart } from '../chats/beilagen/beilagen'
import { anderer, zuZweit } from '../chats/chat'
import type { Chat } from '../chats/typen'
import { werHier } from '../chats/wer'
import { nurLesen } from '../lager/beobachten'
import { text } from '../lesen'
import type { Mitglied } from '../mitglied'
import { t } from '../texte'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { darfSehen, laeuft } from './sichtbar'
import { dazubitten, istDabei } from './teilnehmen'
import type { Eines } from './typen'

export const erlebnisBeilage: Beilagenart<ErlebnisBeilage> = {
  lesen(c, chat, { erlebnis_id }) {
    const id = text(erlebnis_id)
    const [zustand, ich] = [c.get('zustand'), c.get('ich')]
    const eines = eintrag(zustand.experiences.erlebnisse, id)
    if (!eines || !istDabei(eines, ich.id) || !laeuft(eines)) {
      throw new Abweisung(400, t('abw.erlebnis_teilen', 'Teilen kannst du nur, wo du selbst dabei bist.'))
    }
    if (!gehoertHierher(chat, ich.id, eines)) {
      throw new Abweisung(400, t('abw.erlebnis_privat', 'Das sehen nur, die dazu eingeladen sind.'))
    }
    if (eines.nurGeladene) {
      const wer = anderer(zustand, chat, ich).id
      const neu = !eines.eingeladen[wer]
      // The message itself tells them.
      dazubitten(eines, ich.id, wer)
      if (neu) Object.assign(eines.eingeladen[wer] ?? {}, { karte: true })
    }
    return { art: 'erlebnis', id }
  },
  fuer(zustand, ich, { art, id }) {
    const eines = eintrag(zustand.experiences.erlebnisse, id)
    if (!eines || !darfSehen(zustand, ich.id, eines)) return { art, id, weg: true }
    return alsBeilage(id, eines)
  },
  worte: () => `📅 ${t('cb.erlebnis', 'Erlebnis')}`,
  /** Whoever has no other invitation and has not said yes yet is no longer asked. */
  loeschen(zustand, { id }, { leute, nachrichten }) {
    const eines = eintrag(zustand.experiences.erlebnisse, id)
    const karten = nachrichten.filter(({ beilage }) => beilage?.art === 'erlebnis' && beilage.id === id)
    // One that vanishes by itself takes nothing back.
    const vonSelbst = karten.some(({ verschwindet }) => verschwindet && verschwindet <= jetzt())
    if (!eines || karten.length > 1 || vonSelbst) return
    for (const wer of leute)
      if (eines.eingeladen[wer]?.karte && !eines.leute[wer]) delete eines.eingeladen[wer]
  },
}

const alsBeilage = (id: string, { titel, start, treffpunkt: ort, ende }: Eines): ErlebnisBeilage => ({
  ...{ art: 'erlebnis', id, titel, start: serverZeit(start), ort, vorbei: ende < jetzt() },
})

/**
 * What a few plan among themselves the others here could not open. Its host sends it to one other all the same: that
 * invites them.
 */
function gehoertHierher(chat: Chat, ich: string, { runde, nurGeladene, gastgeber }: Eines): boolean {
  if (nurGeladene) return runde === undefined && gastgeber === ich && zuZweit(chat)
  return runde === undefined || runde === chat.id
}

/** What the member takes part in and can tell of in this chat. */
export function teilbareErlebnisse(zustand: Zustand, chat: Chat, ich: Mitglied): TeilbareErlebnisse {
  const meine = Object.entries(nurLesen(zustand.experiences.erlebnisse)).filter(
    ([, eines]) =>
      istDabei(eines, ich.id) &&
      laeuft(eines) &&
      darfSehen(zustand, ich.id, eines) &&
      gehoertHierher(chat, ich.id, eines),
  )
  const wer = zuZweit(chat) ? anderer(zustand, chat, ich) : undefined
  return {
    erlebnisse: meine.sort(([, a], [, b]) => a.start - b.start).map(([id, eines]) => alsBeilage(id, eines)),
    ...(wer?.id && !wer.teamrolle && { mit: werHier(zustand, chat, wer.id).name }),
  }
}
