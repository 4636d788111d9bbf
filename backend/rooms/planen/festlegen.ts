import type { Festgelegt } from '../../../src/rooms/raum/planen/typen'
import { eintrag } from '../../../src/shell/eintrag'
import type { Chat } from '../../chats/typen'
import { nameVon } from '../../chats/wer'
import { eventchatAngleichen } from '../../experiences/eventchat'
import { LEER } from '../../experiences/leer'
import { istDabei, mitStand } from '../../experiences/teilnehmen'
import { titelAussen } from '../../experiences/titelAussen'
import type { Ereignis } from '../../experiences/typen'
import { neueId } from '../../kennung'
import { mitteilen } from '../../mitteilungen/mitteilen'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { geladene, mitAntwort } from './alsAnlass'
import type { Anlass } from './typen'

const DAUER_MS = 3 * 3600_000

/** Makes an experience of it, with all who have said yes to this date; whoever was asked may still join. */
export function festlegen(zustand: Zustand, chat: Chat, anlass: Anlass, termin: number, ort: number): void {
  const { von, titel, text, plaetze, geladen } = anlass
  const { name = '', betrieb } = anlass.orte[ort] ?? {}
  const start = anlass.termine[termin] ?? 0
  const partner = eintrag(zustand.partner.betriebe, betrieb)
  const alle = geladene(zustand, chat, anlass)
  const zusagen = mitAntwort(anlass, alle, termin, 'ja')
  const absagen = mitAntwort(anlass, alle, termin, 'nein')
  const eines: Ereignis = {
    ...structuredClone(LEER),
    ...{ titel, text, start, ende: start + DAUER_MS, seit: jetzt(), gastgeber: von, treffpunkt: name },
    ...{ raum: chat.raum ?? '', runde: chat.id },
    ...(geladen && { nurGeladene: true }),
    ...(partner && { treffpunktBetrieb: betrieb, punkt: [...partner.punkt], genau: true }),
    // Nobody who has said yes is left without a seat.
    plaetze: Math.max(plaetze, zusagen.length + 1),
    leute: Object.fromEntries(zusagen.map((wer) => [wer, { stand: 'dabei', zeigen: true }])),
    eingeladen: Object.fromEntries(
      alle.map((wer) => [wer, { von: [von], ...(absagen.includes(wer) && { nein: true as const }) }]),
    ),
  }
  const id = neueId()
  zustand.experiences.erlebnisse[id] = eines
  eventchatAngleichen(zustand, id, eines)
  anlass.fest = { termin, ort, erlebnis: id }

  for (const wer of alle) {
    if (absagen.includes(wer)) continue
    const dabei = zusagen.includes(wer)
    const art = dabei ? 'erlebnis.festgelegt' : 'erlebnis.eingeladen'
    mitteilen(zustand, wer, { art, erlebnis_id: id, wer: von }, () =>
      dabei
        ? t('push.festgelegt', 'Der Termin steht, du bist dabei: {titel}', { titel: titelAussen(eines) })
        : t('push.eingeladen', '{name} lädt dich ein: {titel}', {
            name: nameVon(zustand, von),
            titel: titelAussen(eines),
          }),
    )
  }
}

/** What has become of it, also for whoever fixes it a second time. */
export function festgelegt(zustand: Zustand, chat: Chat, anlass: Anlass): Festgelegt {
  const { termin = 0, erlebnis = '' } = anlass.fest ?? {}
  const eines = eintrag(zustand.experiences.erlebnisse, erlebnis) ?? LEER
  const zusagen = mitAntwort(anlass, geladene(zustand, chat, anlass), termin, 'ja')
  return {
    erlebnis_id: erlebnis,
    dabei: mitStand(eines, 'dabei').length,
    nicht_dabei: zusagen
      .filter((wer) => !istDabei(eines, wer))
      .map((wer) => ({
        name: nameVon(zustand, wer),
        grund: t('anl.doch_nicht', 'kommt doch nicht'),
      })),
  }
}
