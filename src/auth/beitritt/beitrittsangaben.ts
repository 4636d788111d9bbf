import { tippgeberLesen } from '@/promoter/tippgeber'
import { einladerUeberstimmt } from '@/promoter/ueberstimmt'
import { AGB_VERSION } from '../grenzen'
import { einladungsfelder } from './einladungsfelder'
import type { Felder } from './felder'

/** What every form for a full account sends. The inviter is read now: the question may have changed it. */
export async function beitrittsangaben(felder: Felder, kurz: boolean) {
  const { absicht, nachname, niemand, vertrag } = felder
  return {
    nachname: nachname.trim(),
    absicht,
    volljaehrig: true,
    agb_version: AGB_VERSION,
    promoter_vertrag_ok: kurz && absicht === 'beides' && vertrag,
    ...einladungsfelder(await tippgeberLesen(), niemand, einladerUeberstimmt()),
  }
}

/** Left out by who recommends the app alone. */
export const geschlechtVon = ({ absicht, geschlecht }: Felder) =>
  absicht === 'promoter' ? undefined : geschlecht
