import { t } from '@/shell/texte'
import type { Erlebnis, Niveau } from '../typen'
import { betrag } from './betrag'

export const FAMILIE = '👨‍👩‍👧'

export const niveauText = (niveau: Niveau): string =>
  ({
    anfaenger: t('ewz.n_anfaenger', 'Anfänger'),
    mittel: t('ewz.n_mittel', 'Mittel'),
    fortgeschritten: t('ewz.n_fortgeschritten', 'Fortgeschritten'),
    alle: t('ewz.n_alle', 'Für alle'),
  })[niveau]

export type Eigenschaften = Partial<
  Pick<Erlebnis, 'niveau' | 'kosten' | 'mindestens' | 'kindertauglich' | 'mehrtaegig' | 'warteliste_an'>
>

/** What sets an experience apart, each in a few words. */
export const etiketten = (e: Eigenschaften): string[] =>
  [
    e.niveau && `📶 ${niveauText(e.niveau)}`,
    e.kosten && `💶 ${[kostenText(e.kosten), e.kosten.text].filter(Boolean).join(' · ')}`,
    e.mindestens && `✋ ${t('ewz.etikett_ab', 'findet statt ab {n}', { n: e.mindestens })}`,
    e.kindertauglich && `${FAMILIE} ${t('ewz.etikett_kinder', 'kindertauglich')}`,
    e.mehrtaegig && `🏕 ${t('ewz.etikett_mehrtaegig', 'mehrtägig')}`,
    e.warteliste_an && `⏳ ${t('ewz.etikett_warteliste', 'Warteliste')}`,
  ].filter((eines) => typeof eines === 'string')

const kostenText = ({ betrag: zahl, waehrung }: NonNullable<Erlebnis['kosten']>): string =>
  typeof zahl === 'number'
    ? t('ewz.pro_person', '{betrag} pro Person', { betrag: betrag(zahl, waehrung) })
    : t('ewz.kosten_teilen', 'Kosten teilen')
