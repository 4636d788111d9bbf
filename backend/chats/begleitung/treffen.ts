import { Abweisung } from '../../Abweisung'
import { senden } from '../../auth/ausgang'
import { ohneLinks } from '../../mitteilungen/ohneLinks'
import { vertrauensperson } from '../../mitteilungen/vertrauensperson'
import { t } from '../../texte'
import { koerper, modul } from '../../umgebung'
import { gespraechHier, vorname } from './hier'

/** Somebody whom the member trusts learns by mail where and when they meet a person. */
export const treffen = modul()

treffen.post('/me/chats/:id/treffen-teilen', async (c) => {
  const gesagt = await koerper<{ wann: string; wo: string; an: string }>(c)
  const { zustand, ich, name } = gespraechHier(c)
  const wann = ohneLinks(gesagt.wann, 80)
  const wo = ohneLinks(gesagt.wo, 160)
  if (wann.length < 3 || wo.length < 2) {
    throw new Abweisung(400, t('abw.treffen', 'Schreib dazu, wann und wo ihr euch trefft.'))
  }
  const an = vertrauensperson(c, gesagt.an)
  senden(zustand, {
    an,
    kanal: 'email',
    text: t(
      'mail.treffen',
      '{ich} trifft sich mit {name} und möchte, dass du davon weisst. Wann: {wann}. Wo: {wo}. Frag danach kurz nach, ob alles gut war.',
      { ich: ohneLinks(vorname(ich.konto.display_name), 60), name: ohneLinks(name, 60), wann, wo },
    ),
  })
  return c.json({ an })
})
