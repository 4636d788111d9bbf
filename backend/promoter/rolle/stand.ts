import type { Promoterstand, Rolle, Rollenschritt } from '../../../src/promoter/rolle/typen'
import { hatProfil } from '../../../src/shell/konto/hatProfil'
import type { Me } from '../../../src/shell/typen'
import { type NurLesbar, nurLesen } from '../../lager/beobachten'
import type { Mitglied } from '../../mitglied'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import type { Promoterrolle } from '../typen'

type Stand = Promoterrolle['stand']

/** Their contract runs: whoever joins by their code is theirs. */
const UNTER_VERTRAG: readonly (Stand | undefined)[] = ['aktiv', 'pausiert', 'ruhend']

export const rolleVon = ({ promoterrollen }: Zustand, wer: string): NurLesbar<Promoterrolle> | undefined =>
  nurLesen(promoterrollen)[wer]

export const istPromoter = (zustand: Zustand, wer: string): boolean =>
  UNTER_VERTRAG.includes(rolleVon(zustand, wer)?.stand)

/** Is one, or was: what they have earned is theirs. */
export function warPromoter(zustand: Zustand, wer: string): boolean {
  const { stand, promoterSeit } = rolleVon(zustand, wer) ?? {}
  return (
    istPromoter(zustand, wer) || stand === 'beendet' || stand === 'gesperrt' || promoterSeit !== undefined
  )
}

/** Whose contract has ended, or who is barred, brings nobody any more, not even while they apply again. */
export const codeGilt = (zustand: Zustand, wer: string): boolean =>
  rolleVon(zustand, wer) === undefined || istPromoter(zustand, wer)

/** What "/me" tells of it. */
export function promoterImKonto(
  zustand: Zustand,
  wer: string,
): Pick<Me, 'promoter_aktiv' | 'promoter_pausiert' | 'promoter_offen'> {
  const stand = rolleVon(zustand, wer)?.stand
  return {
    promoter_aktiv: stand === 'aktiv' || stand === 'pausiert',
    promoter_pausiert: stand === 'pausiert',
    promoter_offen: stand === 'gewollt',
  }
}

/** Neither has the member applied, nor are they one, nor barred; they may have been one before. */
export const kannBeantragen = (zustand: Zustand, wer: string): boolean =>
  [undefined, 'gewollt', 'abgelehnt', 'beendet'].includes(rolleVon(zustand, wer)?.stand)

/** Applies for the member; changes nothing for who has applied or is one. */
export function beantragen(zustand: Zustand, wer: string, vertrag = false): void {
  const { promoterrollen } = zustand
  if (kannBeantragen(zustand, wer)) {
    promoterrollen[wer] = { ...promoterrollen[wer], stand: 'beantragt', seit: jetzt() }
  }
  const rolle = promoterrollen[wer]
  if (vertrag && rolle) rolle.vertrag ??= jetzt()
}

/** Who may see what there is for promoters: also while an application waits. */
export function darfHinein(zustand: Zustand, { id, konto }: NurLesbar<Mitglied>): boolean {
  const stand = rolleVon(zustand, id)?.stand
  return stand === undefined ? konto.nur_promoter : !['abgelehnt', 'gesperrt', 'beendet'].includes(stand)
}

/** A company has no face to show. */
export const istFirma = ({ konten }: Zustand, wer: string): boolean => konten.firmen[wer] !== undefined

/** An application waits for the selfie, and goes to the team with it. */
export const eingereicht = (zustand: Zustand, { id, konto }: NurLesbar<Mitglied>): boolean =>
  rolleVon(zustand, id)?.stand === 'beantragt' && (konto.selfie_verifiziert || istFirma(zustand, id))

/** The state in the words of the app; empty for who has nothing to do with it. */
export function promoterstand(zustand: Zustand, ich: NurLesbar<Mitglied>): Promoterstand | '' {
  const stand = rolleVon(zustand, ich.id)?.stand
  if (stand === undefined || stand === 'gewollt' || stand === 'beendet') return ''
  if (stand === 'beantragt') return eingereicht(zustand, ich) ? 'antrag_offen' : ''
  return stand === 'abgelehnt' ? 'antrag_abgelehnt' : stand
}

export function rolle(zustand: Zustand, ich: Mitglied, kuendigung_an: string): Required<Rolle> {
  const { id, konto } = ich
  const promoter = istPromoter(zustand, id)
  const firma = istFirma(zustand, id)
  const beantragt = rolleVon(zustand, id)?.stand === 'beantragt'
  const stand = promoterstand(zustand, ich)
  const schritte: Record<Rollenschritt, boolean> = {
    ansicht_wechseln: stand === 'aktiv' && !konto.nur_promoter,
    kunde_werden: konto.nur_promoter && !firma,
    promoter_werden: !konto.nur_promoter && (stand === '' || stand === 'antrag_abgelehnt'),
    fortsetzen: stand === 'pausiert',
    // Who is nothing else would be left without a screen.
    pausieren: stand === 'aktiv' && !konto.nur_promoter,
    beenden: promoter,
  }
  return {
    rolle: konto.nur_promoter ? 'promoter' : promoter ? 'beides' : 'kunde',
    kunde: !konto.nur_promoter,
    promoter: stand,
    promoter_tab: stand === 'aktiv' && hatProfil(konto),
    schritte: (Object.keys(schritte) as Rollenschritt[]).filter((schritt) => schritte[schritt]),
    einfach: true,
    antrag_vorgemerkt: beantragt && stand === '',
    selfie_noetig: !konto.selfie_verifiziert && !firma,
    kuendigung_an: promoter ? kuendigung_an : '',
  }
}
