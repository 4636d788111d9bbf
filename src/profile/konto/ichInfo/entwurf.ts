import type { Befinden } from '@/shell/typen'
import type { BefindenNeu, Dauer } from '../../typen'

/** A mood on its way: ready-made or in own words, each with an emoji. */
export interface Entwurf {
  vorlage: string
  text: string
  emoji: string
  dauer: Dauer
}

/** How long it is to stay is asked anew each time. */
export const entwurfVon = (befinden: Befinden | null | undefined): Entwurf => {
  const { vorlage = '', text = '', emoji = '' } = befinden ?? {}
  return { vorlage: text ? '' : vorlage, text, emoji, dauer: 'nie' }
}

/** It says something else than what the others read now. */
export function istNeu(entwurf: Entwurf, befinden: Befinden | null | undefined): boolean {
  const { vorlage, text, emoji, dauer } = entwurfVon(befinden)
  return (
    entwurf.vorlage !== vorlage || entwurf.text !== text || entwurf.emoji !== emoji || entwurf.dauer !== dauer
  )
}

export const mitVorlage = (entwurf: Entwurf, vorlage: string, emoji: string): Entwurf =>
  entwurf.vorlage === vorlage ? { ...entwurf, vorlage: '' } : { ...entwurf, vorlage, emoji, text: '' }

export const mitText = (entwurf: Entwurf, text: string): Entwurf => ({
  ...entwurf,
  text,
  vorlage: text.trim() ? '' : entwurf.vorlage,
})

export const nutzlast = ({ text, emoji, ...rest }: Entwurf): BefindenNeu => ({
  ...rest,
  text: text.trim(),
  emoji: emoji.trim(),
  tz_minuten: new Date().getTimezoneOffset(),
})
