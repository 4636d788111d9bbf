import { t } from '@/shell/texte'
import type { Me } from '@/shell/typen'
import type { Rolle } from './typen'

type Lage = Pick<Rolle, 'einfach' | 'antrag_vorgemerkt' | 'selfie_noetig'>

/** The programme's dates are for them: for promoters, and for who applies or means to. */
export function imProgramm(
  { promoter, antrag_vorgemerkt }: Pick<Rolle, 'promoter' | 'antrag_vorgemerkt'>,
  me: Pick<Me, 'nur_promoter' | 'promoter_offen'> | null,
): boolean {
  if (promoter) return promoter !== 'antrag_abgelehnt' && promoter !== 'gesperrt'
  return antrag_vorgemerkt || me?.nur_promoter === true || me?.promoter_offen === true
}

/** Where the way to the application goes on. */
export const antragsseite = ({ einfach, antrag_vorgemerkt, selfie_noetig }: Lage): string =>
  (einfach ? antrag_vorgemerkt : selfie_noetig) ? '/start' : '/promoter#antrag'

/** The application lacks nothing but the face. */
export const nurSelfieFehlt = ({ einfach, antrag_vorgemerkt }: Lage): boolean => einfach && antrag_vorgemerkt

/** When the selfie has its turn; nothing for who has made it. */
export function selfieHinweis({ einfach, selfie_noetig }: Lage): string {
  if (!selfie_noetig) return ''
  return einfach
    ? t(
        'rolle.selfie_danach',
        'Das Selfie (eine Minute) kannst du danach machen — der Antrag wartet so lange.',
      )
    : t('rolle.selfie_noetig', 'Vorher einmal die Foto-Verifikation (Foto + kurzes Selfie, eine Minute).')
}
