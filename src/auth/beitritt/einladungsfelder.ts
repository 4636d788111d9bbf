import { tippgeberLesen } from '@/promoter/tippgeber'
import type { Einladungsfelder, Tippgeber } from '@/promoter/typen'
import type { Einladungscodes } from '../typen'

/** The code of who invited the person, as the calls before there is an account carry it. */
export const codes = async (): Promise<Einladungscodes> => codesVon(await tippgeberLesen())

const codesVon = (tippgeber: Tippgeber | null): Einladungscodes => ({
  promoter_code: tippgeber?.art === 'p' ? tippgeber.code : null,
  freunde_code: tippgeber?.art === 'f' ? tippgeber.code : null,
})

/** What a call that makes an account tells of the invitation. */
export const einladungsfelder = (
  tippgeber: Tippgeber | null,
  niemand: boolean,
  ueberstimmt: string | null,
): Einladungsfelder => ({
  ...codesVon(tippgeber),
  einladung_kanal: tippgeber?.k ?? null,
  einladung_freund: tippgeber?.fr === true,
  einlader_niemand: !tippgeber && niemand,
  einlader_ueberstimmt: ueberstimmt,
})
