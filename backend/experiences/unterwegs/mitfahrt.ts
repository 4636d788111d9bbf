import { ABFAHRT_MAX, FAHRT_PLAETZE_MAX } from '../../../src/experiences/grenzen'
import type { Fahrt } from '../../../src/experiences/typen'
import { Abweisung } from '../../Abweisung'
import { darfNoch, TAG } from '../../bremsen'
import { schreibenPruefen } from '../../chats/chat'
import { senden } from '../../chats/nachricht'
import type { Chat } from '../../chats/typen'
import { verborgen, werHier } from '../../chats/wer'
import { zahl } from '../../lesen'
import { funktionAn } from '../../shell/funktionenAn'
import { t } from '../../texte'
import { koerper, modul, type Ruf } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { eventchatId } from '../eventchat'
import { hier } from '../hier'
import { einesVon, ganze, kurz, unlesbar } from '../planen/lesen'
import { geschuetzt, istDort, laeuft } from '../sichtbar'
import { istDabei } from '../teilnehmen'
import type { Eines, Mitfahrt } from '../typen'
import { fahrtAbsagen } from './fahrtAbsagen'

/** So many changes a day the others read of in their chat. */
const ZEILEN_JE_TAG = 5

/** Who drives to an experience, and who looks for a seat. */
export const mitfahrten = modul()

mitfahrten.put('/me/erlebnisse/:id/mitfahrt', async (c) => {
  const felder = await koerper<Record<keyof Mitfahrt, unknown>>(c)
  const { zustand, ich, id, eines } = faehrtMit(c)
  const neu = mitfahrtLesen(felder, geschuetzt(eines))
  // Its words are for the others too: whoever may not write to them enters none.
  const chat = zustand.chats.chats[eventchatId(id)]
  if (chat) schreibenPruefen(zustand, chat, c.get('ich'))
  const bisher = eines.mitfahrten[ich]
  const { zeilen = [], ...vorher } = bisher ?? {}
  const gleich = JSON.stringify(vorher) === JSON.stringify(neu)
  const zeile = gleich ? undefined : imChat(c, chat, neu)
  eines.mitfahrten[ich] = { ...neu, zeilen: [...zeilen, ...(zeile ? [zeile] : [])] }
  return c.json({ im_chat: gleich || zeile !== undefined })
})

mitfahrten.delete('/me/erlebnisse/:id/mitfahrt', (c) => {
  const { zustand, ich, id, eines } = faehrtMit(c)
  fahrtAbsagen(zustand, ich, id, eines)
  return c.json({ ok: true })
})

function faehrtMit(c: Ruf<'/me/erlebnisse/:id'>) {
  const alles = hier(c)
  if (!istDort(alles.zustand, alles.ich, alles.eines)) {
    throw new Abweisung(403, t('abw.nur_dabei', 'Das geht nur für alle, die dabei sind.'))
  }
  if (!laeuft(alles.eines)) throw new Abweisung(409, t('abw.schon_gewesen', 'Das Event ist schon vorbei.'))
  return alles
}

function mitfahrtLesen(felder: Partial<Record<keyof Mitfahrt, unknown>>, ohneKosten: boolean): Mitfahrt {
  const abfahrt = kurz(felder.abfahrt, ABFAHRT_MAX)
  if (abfahrt.length < 2) throw new Abweisung(400, t('abw.abfahrt', 'Schreib dazu, ab wo ungefähr.'))
  const betrag = zahl(felder.kosten_betrag)
  if (betrag < 0 || betrag > 9999) throw unlesbar()
  return {
    art: einesVon(felder.art, ['biete', 'suche']),
    abfahrt,
    plaetze: ganze(felder.plaetze, 1, FAHRT_PLAETZE_MAX),
    ...(betrag && !ohneKosten && { kosten_betrag: betrag }),
  }
}

/** Tells the others, in the member's own name or alias. Answers with the line that they read. */
function imChat(
  c: Ruf,
  chat: Chat | undefined,
  { art, abfahrt: ab, plaetze: n }: Mitfahrt,
): number | undefined {
  const ich = c.get('ich')
  if (!chat || !ich.konto.telefon_bestaetigt || !darfNoch(c, 'mitfahrt', ZEILEN_JE_TAG, TAG)) return undefined
  const text =
    art === 'biete'
      ? `🚗 ${t('ewz.zeile_biete', 'Ich fahre ab {ab} — {n} Plätze frei.', { ab, n })}`
      : `🙋 ${t('ewz.zeile_suche', 'Ich suche eine Mitfahrt ab {ab} ({n}).', { ab, n })}`
  return senden(c.get('zustand'), chat, ich.id, { text }).id
}

/** The rides as somebody who takes part sees them. */
export function mitfahrtFuer(
  zustand: Zustand,
  ich: string,
  id: string,
  eines: Eines,
): { mitfahrt?: Fahrt[]; mitfahrt_moeglich?: boolean } {
  const chat = zustand.chats.chats[eventchatId(id)]
  if (!chat || !istDort(zustand, ich, eines) || !funktionAn('erlebnis_werkzeuge', zustand.mitglieder[ich]))
    return {}
  return {
    mitfahrt: Object.entries(eines.mitfahrten)
      .filter(([wer]) => istDabei(eines, wer) && !verborgen(zustand, chat, wer, ich))
      .map(([wer, { kosten_betrag = null, zeilen: _, ...fahrt }]) => ({
        ...fahrt,
        name: werHier(zustand, chat, wer).name,
        kosten_betrag,
        waehrung: eines.kosten?.waehrung,
        ich: wer === ich,
      })),
    mitfahrt_moeglich: laeuft(eines),
  }
}
