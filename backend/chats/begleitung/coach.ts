import type { Coachrat } from '../../../src/chats/direkt/menue/typen'
import { Abweisung } from '../../Abweisung'
import { bremsen } from '../../bremsen'
import { text } from '../../lesen'
import { meins } from '../../profile/meinProfil'
import { t } from '../../texte'
import { koerper, modul } from '../../umgebung'
import { gespraechHier } from './hier'
import { rat } from './rat'

/** Pimo helps with the next line. It reads what was said last, so the member must have agreed to that. */
export const coach = modul()

coach.post('/me/chats/:id/coach', async (c) => {
  const { frage } = await koerper<{ frage: string }>(c)
  const gefragt = text(frage)
  const { name, zuletzt } = gespraechHier(c)
  if (!meins(c).einwilligungen.ki) {
    throw new Abweisung(403, t('abw.coach_ki', 'Der Coach braucht die KI-Einwilligung.'))
  }
  bremsen(c, 'coach', 60)
  return c.json<Coachrat>(rat(gefragt, zuletzt, name))
})
