import { t } from '../texte'
import type { Wartend } from './auftrag'

/** It does not get through. One failed try says nothing yet: often the next one, a moment later, succeeds. */
export const stockt = ({ versuche = 0, fehler, angekommen }: Wartend): boolean =>
  versuche > 1 && !fehler && !angekommen

/** Nothing moves: it waits for its next try, or for the member. */
export const haengt = (einer: Wartend): boolean => Boolean(einer.fehler) || (stockt(einer) && !einer.laeuft)

export const stocktText = () =>
  t('gc.wartet', 'Keine Verbindung. Das Senden geht von selbst weiter, sobald sie wieder da ist.')

/** We can't tell whether it has arrived: the member decides. */
export const istFraglich = ({ fehler, fraglich, fundort }: Wartend): boolean =>
  Boolean(fehler && fraglich && !fundort)

export const fraglichText = () => t('gc.unsicher', 'Nicht sicher, ob das angekommen ist.')
