import { ganz } from '@/shell/schreibweise/ganz'
import { t } from '@/shell/texte'
import type { CodeGesendet } from '../typen'

/** Tells by which channel the code went out; the back end may have chosen another than asked for. */
export function codeUnterwegs({ kanal, nummer_maskiert }: CodeGesendet): string {
  const n = ganz(nummer_maskiert)
  if (kanal === 'whatsapp') {
    return t('hy.code_whatsapp', 'Wir haben dir den Code per WhatsApp an {n} geschickt.', { n })
  }
  if (kanal === 'email') {
    return t(
      'hy.code_email',
      'Gehört diese Nummer zu einem Konto mit bestätigter E-Mail, ist der Code jetzt per E-Mail unterwegs.',
    )
  }
  return t('hy.code_sms', 'Wir haben dir den Code per SMS an {n} geschickt.', { n })
}

/** A number long unused is proved by the account's e-mail address too, one that others guess at by a second code. */
export const zweitcodeUnterwegs = (email: string, vieleVersuche: boolean): string =>
  vieleVersuche
    ? t(
        'hy.zweit_versuche',
        'Für diese Nummer wurden heute viele falsche Codes eingetippt. Zur Sicherheit haben wir dir noch einen Code an {an} geschickt.',
        { an: email },
      )
    : t(
        'hy.zweit_info',
        'Dein Konto wurde länger nicht benutzt. Zur Sicherheit haben wir dir noch einen Code an {email} geschickt.',
        { email },
      )
