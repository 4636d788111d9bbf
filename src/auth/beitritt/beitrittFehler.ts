import { t } from '@/shell/texte'
import { istEmail } from '../felder/istEmail'
import { type Felder, nummerRein } from './felder'

const NAME_MIN = 2
const ZIFFERN_MIN = 6

// Each tells the first thing that still keeps a new person from joining; empty when nothing does.

export function nameFehler({ vorname, nachname }: Felder): string {
  if (vorname.trim().length < NAME_MIN) return t('app.r_name_f', 'Wie dürfen dich andere nennen?')
  return nachname.trim().length < NAME_MIN ? t('reg.nachname_f', 'Bitte deinen Nachnamen eingeben.') : ''
}

export function kontaktFehler({ email, handy }: Felder): string {
  if (!istEmail(email.trim())) return t('app.r_email_f', 'Das sieht nicht nach einer E-Mail aus.')
  return nummerRein(handy).replace('+', '').length < ZIFFERN_MIN
    ? t('reg.handy_f', 'Bitte deine Handynummer eingeben.')
    : ''
}

export const absichtFehler = ({ absicht }: Felder): string =>
  absicht ? '' : t('reg.absicht_fehlt', 'Bitte wähle oben: nur Kunde, Beides oder nur Promoter.')

/** `kurz`: the short form has asked for the contract too. */
export function zusagenFehler(felder: Felder, kurz: boolean): string {
  const { absicht, geschlecht, einladerOffen, vertrag, agb } = felder
  if (absicht !== 'promoter' && !geschlecht)
    return t('reg.geschlecht_f', 'Bitte wähle: Frau, Mann oder Divers.')
  if (einladerOffen)
    return t('ef.pflicht', 'Bitte sag uns, wer dich eingeladen hat — oder tippe «Niemand / weiss nicht».')
  if (kurz && absicht === 'beides' && !vertrag) {
    return t('ae.vertrag_f', 'Bitte setze das Häkchen beim Promoter-Vertrag — oder wähle oben «Kunde».')
  }
  return agb
    ? ''
    : t('reg.ab18_agb_f', 'Bitte bestätige, dass du mindestens 18 Jahre alt bist, und akzeptiere die AGB.')
}
