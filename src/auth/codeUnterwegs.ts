import { t } from '@/shell/texte'
import type { CodeGesendet } from './typen'

/** Tells by which channel the code went out; the back end may have chosen another than asked for. */
export function codeUnterwegs({ kanal, nummer_maskiert: n }: CodeGesendet): string {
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
