import type { Einladewege } from '../../typen'
import { istE164 } from '../e164'

/** The link that invites, addressed to this number where both allow it. */
export function mitNummer(link: string, nummer: string): string {
  const an = nummer.trim()
  if (!istE164(an)) return link
  if (/^sms:[?&]/.test(link)) return `sms:${an}${link.slice(4)}`
  return link.replace(/^(https:\/\/wa\.me\/)(?=\?)/, `$1${an.slice(1)}`)
}

/** One SMS to all of them. */
export function smsAn(
  nummern: readonly string[],
  { sms, text = '' }: Pick<Einladewege, 'sms' | 'text'>,
): string {
  const worte = /[?&]body=(.*)$/s.exec(sms)?.[1] ?? encodeURIComponent(text)
  return `sms:${nummern.join(',')}?body=${worte}`
}
