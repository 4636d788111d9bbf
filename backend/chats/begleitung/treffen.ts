import { Abweisung } from '../../Abweisung'
import { adresseLesen } from '../../auth/adresse'
import { senden } from '../../auth/ausgang'
import { bremsen, TAG } from '../../bremsen'
import { text } from '../../lesen'
import { t } from '../../texte'
import { koerper, modul } from '../../umgebung'
import { gespraechHier, vorname } from './hier'

const JE_TAG = 5

/** Somebody whom the member trusts learns by mail where and when they meet a person. */
export const treffen = modul()

treffen.post('/me/chats/:id/treffen-teilen', async (c) => {
  const gesagt = await koerper<{ wann: string; wo: string; an: string }>(c)
  const { zustand, ich, wer } = gespraechHier(c)
  const wann = inWorten(gesagt.wann, 80)
  const wo = inWorten(gesagt.wo, 160)
  if (wann.length < 3 || wo.length < 2) {
    throw new Abweisung(400, t('abw.treffen', 'Schreib dazu, wann und wo ihr euch trefft.'))
  }
  const an = adresseLesen(gesagt.an)
  bremsen(c, 'treffen', JE_TAG, TAG)
  senden(zustand, {
    an,
    kanal: 'email',
    text: t(
      'mail.treffen',
      '{ich} trifft sich mit {name} und möchte, dass du davon weisst. Wann: {wann}. Wo: {wo}. Frag danach kurz nach, ob alles gut war.',
      { ich: inWorten(vorname(ich), 60), name: inWorten(vorname(wer), 60), wann, wo },
    ),
  })
  return c.json({ an })
})

/** One line without anything that a mail program would make a link of: this mail goes to people who never asked for it. */
function inWorten(wert: unknown, hoechstens: number): string {
  return text(wert)
    .slice(0, hoechstens)
    .replace(/[\s\p{C}]+/gu, ' ')
    .replace(/\p{L}+:\/+|www\./giu, '')
    .replace(/([.@])(?=\p{L})/gu, '$1 ')
    .trim()
}
