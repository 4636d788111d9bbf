import { t } from '@/shell/texte'
import { PROFILSAETZE } from '@/texts/kennungen/profilsaetze'
import { SAETZE_MAX } from '../grenzen'
import type { Profilsatz } from '../typen'

/** As many as the profile has room for; those not written yet are empty. */
export const plaetze = (prompts: readonly Profilsatz[] = []): Profilsatz[] =>
  Array.from({ length: SAETZE_MAX }, (_, i) => prompts[i] ?? { k: '', t: '' })

/** Those with a beginning and an end. */
export const fertige = (saetze: readonly Profilsatz[]): Profilsatz[] =>
  saetze.filter((satz) => satz.k && satz.t.trim())

/** Own words that no beginning leads to: they would be lost. */
export const ohneAnfang = ({ k, t: ende }: Profilsatz): boolean => !k && ende.trim() !== ''

/** What can begin a sentence: first what it began with, be it no longer offered. */
export const anfaenge = (bisher = ''): string[] => [...new Set([bisher, ...PROFILSAETZE])].filter(Boolean)

export const anfangText = (k: string): string => t(`profil.p_${k}`, k)
