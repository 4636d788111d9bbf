import type { Coachrat } from '../../../src/chats/direkt/menue/typen'
import { Abweisung } from '../../Abweisung'
import { bremsen } from '../../bremsen'
import { text } from '../../lesen'
import { ernst } from '../../pimo/gefahr/ernst'
import { gefahrIn, nurHilfe } from '../../pimo/gefahr/gefahr'
import { hilfe, mitWink } from '../../pimo/gefahr/hilfe'
import { meins } from '../../profile/meinProfil'
import { t } from '../../texte'
import { koerper, modul } from '../../umgebung'
import { getrennt } from '../chat'
import { gespraechHier } from './hier'
import { rat } from './rat'

/** Pimo helps with the next line. It reads what was said last, so the member must have agreed to that. */
export const coach = modul()

coach.post('/me/chats/:id/coach', async (c) => {
  const { frage } = await koerper<{ frage: string }>(c)
  const gefragt = text(frage).trim()
  const { zustand, ich, chat, name, zuletzt } = gespraechHier(c)
  if (!meins(c).einwilligungen.ki) {
    throw new Abweisung(403, t('abw.coach_ki', 'Der Coach braucht die KI-Einwilligung.'))
  }
  bremsen(c, 'coach', 60)
  const letzte = zuletzt.at(-1)
  // What they were told may put them in danger too, or whoever wrote it.
  const gelesen = letzte?.vonMir === false ? letzte.text : ''
  const gefahr = [gefragt, gelesen].map(gefahrIn).find(nurHilfe)
  if (gefahr) return c.json<Coachrat>({ rat: hilfe(gefahr, ich) })
  // Help is there always, advice only where one can still write. To the app a 403 is the missing consent.
  if (chat && getrennt(zustand, chat)) {
    throw new Abweisung(409, t('abw.beendet', 'Diese Verbindung ist beendet.'))
  }
  const { entwurf, ...weiter } = rat(gefragt, zuletzt, name)
  // No draft is an answer to danger.
  if (ernst(gefragt) > 0 || ernst(gelesen) > 0) return c.json<Coachrat>({ rat: mitWink(weiter.rat, ich) })
  return c.json<Coachrat>({ rat: gefahrIn(gefragt) ? mitWink(weiter.rat, ich) : weiter.rat, entwurf })
})
