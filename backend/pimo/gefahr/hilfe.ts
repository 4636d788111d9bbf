import { notrufe } from '../../../src/shell/notruf'
import type { NurLesbar } from '../../lager/beobachten'
import type { Mitglied } from '../../mitglied'
import { t } from '../../texte'
import type { Gefahr } from './gefahr'

const RAT: Readonly<Record<Gefahr, () => string>> = {
  getraenk: () =>
    t(
      'sicher.getraenk',
      'Das kann gefährlich sein. Bleib bei jemandem, dem du vertraust, und geh sofort in ein Spital, auch wenn es gestern war: Solche Mittel lassen sich nur kurze Zeit nachweisen.',
    ),
  gewalt: () =>
    t(
      'sicher.gewalt',
      'Das darf dir niemand antun, und du bist nicht schuld daran. Bring dich zuerst in Sicherheit.',
    ),
  krise: () => t('sicher.krise', 'Das klingt schwer. Bleib damit nicht allein.'),
}

/** Where the member is counts, wherever their account is at home. */
export const notrufeFuer = ({ konto, online_aus }: NurLesbar<Mitglied>) =>
  notrufe(online_aus ?? konto.country)

const nummern = (ich: NurLesbar<Mitglied>): string[] =>
  notrufeFuer(ich).map(({ art, nummer }) => `${t(`rs.krise_${art}`, art)} ${nummer}`)

/** What somebody in danger reads, and nothing else. */
export const hilfe = (gefahr: Gefahr, ich: NurLesbar<Mitglied>): string =>
  [`${RAT[gefahr]()} ${t('sicher.nummern', 'Hier hilft dir sofort jemand:')}`, ...nummern(ich)].join('\n')

/** An answer, and below it one line for whoever may be in danger. */
export const mitWink = (antwort: string, ich: NurLesbar<Mitglied>): string =>
  `${antwort}\n\n${t('sicher.vielleicht', 'Falls du in Gefahr bist oder es dir schlecht geht:')} ${nummern(ich).join(' · ')}`
