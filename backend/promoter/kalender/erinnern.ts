import { nurLesen } from '../../lager/beobachten'
import { mitteilen } from '../../mitteilungen/mitteilen'
import { stundeUm, tagNach, tagUm } from '../../tage'
import { t, type Uebersetzt } from '../../texte'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { istPromoter } from '../rolle/stand'
import {
  type Incentive,
  incentiveFuer,
  laufende,
  mitPlatz,
  plaetzeFreigeben,
  preis,
  qualifiziert,
} from './incentives'

const AB_UHR = 9

interface Anlass {
  name: string
  tag: string
  /** Until then it can be made up for. */
  bis?: string
  wen: () => string[]
  worte: () => Uebersetzt
}

/**
 * Reminds of an incentive's last days those who still miss something, and of its event those who come. In between the
 * places go to those who have qualified in the end.
 */
export function erinnern(zustand: Zustand): void {
  const { geschaut } = zustand.promoter
  const stunde = Math.floor(jetzt() / 3600_000)
  // It is asked each second, and days don't change that fast.
  if (geschaut.stunde === stunde) return
  geschaut.stunde = stunde
  if (stundeUm() < AB_UHR) return
  const heute = tagUm()
  for (const eines of laufende()) {
    for (const { name, tag, bis = tag, wen, worte } of anlaesse(zustand, eines)) {
      if (heute < tag || heute > bis || zustand.promoter.erinnert[name]) continue
      zustand.promoter.erinnert[name] = { wann: jetzt() }
      for (const wer of wen()) {
        mitteilen(zustand, wer, { art: 'promoter.incentive', ziel: '/kalender' }, worte)
      }
    }
  }
}

function anlaesse(zustand: Zustand, eines: Incentive): Anlass[] {
  const fehltNoch = () =>
    Object.keys(nurLesen(zustand.promoterrollen)).filter(
      (wer) => istPromoter(zustand, wer) && !qualifiziert(zustand, wer, eines),
    )
  const kannNoch = () =>
    Object.keys(nurLesen(zustand.promoterrollen)).filter((wer) => {
      const { qualifiziert, dabei, frei, anmeldung_offen } = incentiveFuer(zustand, wer, eines)
      return istPromoter(zustand, wer) && qualifiziert && !dabei && frei && anmeldung_offen
    })
  const { titel } = preis(eines)
  const danach = { tag: tagNach(eines.quali_bis), bis: eines.event_von }
  return [
    {
      name: `${eines.id} woche`,
      tag: tagNach(eines.quali_bis, -7),
      wen: fehltNoch,
      worte: () => t('push.ic_woche', 'Noch 7 Tage für «{titel}»: Schau, was dir fehlt.', { titel: titel() }),
    },
    {
      name: `${eines.id} morgen`,
      tag: tagNach(eines.quali_bis, -1),
      wen: fehltNoch,
      worte: () => t('push.ic_tag', 'Morgen ist der letzte Tag für «{titel}».', { titel: titel() }),
    },
    {
      ...danach,
      name: `${eines.id} ohne`,
      wen: () => plaetzeFreigeben(zustand, eines),
      worte: () =>
        t('push.ic_ohne', 'Bei «{titel}» hat dir am Ende etwas gefehlt: Dein Platz ist wieder frei.', {
          titel: titel(),
        }),
    },
    {
      ...danach,
      name: `${eines.id} frei`,
      wen: kannNoch,
      worte: () =>
        t('push.ic_frei', 'Bei «{titel}» ist noch ein Platz frei: Du kannst dabei sein.', { titel: titel() }),
    },
    {
      name: `${eines.id} event`,
      tag: tagNach(eines.event_von, -1),
      wen: () => mitPlatz(zustand, eines),
      worte: () => t('push.ic_event', 'Morgen geht es los: {titel}.', { titel: titel() }),
    },
  ]
}
