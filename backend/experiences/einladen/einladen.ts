import type { Einladbare } from '../../../src/experiences/typen'
import { Abweisung } from '../../Abweisung'
import { bremsen } from '../../bremsen'
import { nameVon } from '../../chats/wer'
import { freundeVon } from '../../friends/freundschaft'
import { text } from '../../lesen'
import { mitteilen } from '../../mitteilungen/mitteilen'
import { t } from '../../texte'
import { koerper, modul, type Ruf } from '../../umgebung'
import { websiteAdresse } from '../../website/website'
import type { Zustand } from '../../zustand'
import { darfEinladen, darfLinkTeilen } from '../alsErlebnis'
import { hier } from '../hier'
import { darfSehen } from '../sichtbar'
import { belegt, dazubitten, istDabei } from '../teilnehmen'
import { titelAussen } from '../titelAussen'
import type { Ereignis } from '../typen'
import { linkcode } from './links'

const AUF_EINMAL = 20

/** Friends whom a member asks along, and links for anybody else. */
export const einladen = modul()

einladen.get('/me/erlebnisse/:id/einladbar', (c) => {
  const { zustand, ich, eines } = einladend(c)
  return c.json<Einladbare>({
    frei_plaetze: Math.max(0, eines.plaetze - belegt(eines)),
    freunde: freundeVon(zustand, ich).map((wer) => ({
      user_id: wer,
      name: nameVon(zustand, wer),
      status: statusFuer(ich, wer, eines),
    })),
  })
})

einladen.post('/me/erlebnisse/:id/einladen', async (c) => {
  const { user_ids } = await koerper<{ user_ids: string[] }>(c)
  const { zustand, ich, id, eines } = einladend(c)
  const leute = [...new Set((Array.isArray(user_ids) ? user_ids : []).map(text))].slice(0, AUF_EINMAL)
  bremsen(c, 'erlebnis-einladen', 30)
  const freunde = freundeVon(zustand, ich)
  const passt = (wer: string) => freunde.includes(wer) && statusFuer(ich, wer, eines) === 'frei'
  const eingeladen = leute.filter(passt)
  for (const wer of eingeladen) fragen(zustand, ich, wer, id, eines)
  return c.json({ eingeladen, uebersprungen: leute.filter((wer) => !eingeladen.includes(wer)) })
})

einladen.post('/me/erlebnisse/:id/einladung/ablehnen', (c) => {
  const { ich, eines } = hier(c)
  const meine = eines.eingeladen[ich]
  if (meine) meine.nein = true
  return c.json({ ok: true })
})

einladen.get('/me/erlebnisse/:id/einladungslink', (c) => link(c))
einladen.post('/me/erlebnisse/:id/einladungslink/neu', (c) => link(c, true))

function link(c: Ruf<'/me/erlebnisse/:id'>, neu = false) {
  const { ich, id, eines } = einladend(c)
  if (!darfLinkTeilen(ich, eines)) throw nicht()
  bremsen(c, 'einladungslink', 60)
  return c.json({ url: `${websiteAdresse(c)}/erlebnis?id=${id}&einladung=${linkcode(eines, ich, neu)}` })
}

function einladend(c: Ruf<'/me/erlebnisse/:id'>) {
  const alles = hier(c)
  if (!darfEinladen(alles.ich, alles.eines)) throw nicht()
  return alles
}

const nicht = () => new Abweisung(403, t('abw.nicht_einladen', 'Hier kannst du niemanden einladen.'))

/**
 * What a member may read of a friend: who takes part without a name, has asked, declined or is not in a protected topic
 * looks like anybody else, before an invitation and after it.
 */
function statusFuer(ich: string, wer: string, eines: Ereignis): string {
  const { gastgeber, leute, eingeladen } = eines
  const { stand, zeigen } = leute[wer] ?? {}
  if (gastgeber === wer) return 'dabei'
  if (stand === 'dabei' && (gastgeber === ich || (zeigen && istDabei(eines, ich)))) return 'dabei'
  if (stand === 'angefragt' && gastgeber === ich) return 'angefragt'
  return eingeladen[wer]?.von.includes(ich) ? 'eingeladen' : 'frei'
}

/** Asks a friend along. */
export function fragen(zustand: Zustand, ich: string, wer: string, id: string, eines: Ereignis): void {
  // Nobody is asked twice, or about what they must not know of.
  if (!dazubitten(eines, ich, wer) || !darfSehen(zustand, wer, eines)) return
  const name = nameVon(zustand, ich)
  mitteilen(zustand, wer, { art: 'erlebnis.eingeladen', erlebnis_id: id, wer: ich }, () =>
    t('push.eingeladen', '{name} lädt dich ein: {titel}', { name, titel: titelAussen(eines) }),
  )
}
