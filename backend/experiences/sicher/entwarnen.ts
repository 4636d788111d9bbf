import { senden } from '../../auth/ausgang'
import { inSprache, t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import type { Ereignis } from '../typen'
import { angaben } from './angaben'

/** Whoever was told of the meeting by mail hears that the member does not go there. */
export function entwarnen(zustand: Zustand, wer: string, eines: Ereignis): void {
  const { geteilt = [] } = eines.sicher[wer] ?? {}
  if (eines.start <= jetzt()) return
  const { language } = zustand.mitglieder[wer]?.konto ?? {}
  for (const an of geteilt) {
    const worte = () =>
      t(
        'mail.erlebnis_nicht',
        '{ich} geht doch nicht zu diesem Treffen. Wann: {wann}. Wo: {wo}.',
        angaben(zustand, wer, eines),
      )
    senden(zustand, { an, kanal: 'email', text: inSprache(language, worte) })
  }
}
