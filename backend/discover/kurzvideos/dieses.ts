import { hatProfil } from '../../../src/shell/konto/hatProfil'
import { Abweisung } from '../../Abweisung'
import { machtPause } from '../../friends/zeigen'
import { t } from '../../texte'
import type { Ruf } from '../../umgebung'
import { pausentext } from '../seite'
import { sichtbares, zugang } from './sichtbar'

export function zugangPruefen(c: Ruf): void {
  if (zugang(c.get('zustand'), c.get('ich').id).sehen) return
  throw new Abweisung(
    403,
    t('abw.video_zugang', 'Videos sehen und posten nur Erwachsene, deren Selfie verifiziert ist.'),
  )
}

/** Nobody would get it from an account without a profile. */
export function zeigenPruefen(c: Ruf): void {
  zugangPruefen(c)
  if (hatProfil(c.get('ich').konto)) return
  throw new Abweisung(403, t('abw.video_profil', 'Auf Entdecken zeigt sich nur, wer ein Profil hat.'))
}

/** The video that a call names, where the member may see it. */
export function dieses(c: Ruf<'/:id'>) {
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const id = c.req.param('id')
  const video = sichtbares(zustand, ich, id)
  if (!video) {
    throw machtPause(c.get('ich')) ? new Abweisung(403, pausentext()) : new Abweisung(404, videoWeg())
  }
  return { zustand, ich, id, video }
}

export const videoWeg = () => t('kv.fehlt', 'Dieses Video ist nicht mehr da.')
