import { randomBytes } from 'node:crypto'
import type { Kontoangebot } from '../../../src/auth/typen'
import { hash } from '../../kennung'
import type { Mitglied } from '../../mitglied'
import { mitteilen } from '../../mitteilungen/mitteilen'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Ruf } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { codeSenden, GUELTIG_MIN } from '../codes'
import { emailMaskiert } from '../nummer/nummer'
import type { Angebot } from './typen'

const GILT_MS = 30 * 60_000

/**
 * Offers to make one of the member's account and this one. `code`: what the member has shown so far would not sign
 * them in there, so the address of that account must prove it, or its first name where it has none.
 */
export function anbieten(
  c: Ruf,
  anderes: Mitglied,
  { nummer, gefragt, code }: Pick<Angebot, 'nummer' | 'gefragt' | 'code'>,
): Kontoangebot {
  const wer = c.get('ich').id
  const { email } = anderes.konto
  const mitCode = code && Boolean(email)
  const angebot: Angebot = {
    wer,
    anderes: anderes.id,
    nummer,
    gefragt,
    code: mitCode,
    vorname: code && !email,
    bis: jetzt() + GILT_MS,
  }
  // Whoever gets no code of it hears of it all the same: the proof may have been read on an open phone.
  if (mitCode && email) codeSchicken(c, email, kontoBeweis(angebot))
  else
    mitteilen(c.get('zustand'), anderes.id, { art: 'konto.vereinen', ziel: '/konto', wer }, () =>
      t(
        'push.vereinen',
        'Jemand möchte aus diesem Konto und einem anderen eines machen. Warst du das nicht? Melde im Konto ein Gerät ab, dann geht es nicht mehr.',
      ),
    )
  const token = randomBytes(24).toString('base64url')
  c.get('zustand').einkonto.angebote[hash(token)] = angebot
  return {
    token,
    frage: frage(angebot),
    code_noetig: mitCode,
    ...(angebot.vorname && { vorname_noetig: true }),
    ...(mitCode &&
      email && { email_maskiert: emailMaskiert(email), gueltig_min: GUELTIG_MIN, nochmal: true }),
  }
}

/** Nobody makes this account part of theirs by what they have proved so far. */
export function angeboteAblehnen({ einkonto: { angebote } }: Zustand, wer: string): void {
  for (const [id, { anderes }] of Object.entries(angebote)) if (anderes === wer) delete angebote[id]
}

function frage({ nummer, gefragt }: Angebot): string {
  if (gefragt) {
    return t(
      'az.frage_code',
      'Der Code ist unterwegs. Tipp ihn hier ein, dann wird aus beiden Konten eines: Chats, Freunde und Fotos bleiben.',
    )
  }
  return nummer
    ? t(
        'az.frage_nummer',
        'Zu dieser Handynummer gibt es schon ein VELUN-Konto. Gehört es auch dir? Dann wird aus beiden eines: Chats, Freunde und Fotos bleiben.',
      )
    : t(
        'az.frage_email',
        'Zu dieser E-Mail-Adresse gibt es schon ein VELUN-Konto. Gehört es auch dir? Dann wird aus beiden eines: Chats, Freunde und Fotos bleiben.',
      )
}

/** The offer lasts longer than its code. */
export function codeErneuern(c: Ruf, angebot: Angebot, { konto: { email } }: Mitglied): void {
  if (angebot.code && email) codeSchicken(c, email, kontoBeweis(angebot))
}

/** For these two accounts alone. */
export const kontoBeweis = ({ wer, anderes }: Pick<Angebot, 'wer' | 'anderes'>) => `konto:${wer}:${anderes}`

function codeSchicken(c: Ruf, email: string, was: string): void {
  codeSenden(c, was, email, { an: email, kanal: 'email' }, (code) =>
    t(
      'az.code_mail',
      '{code} ist dein Code, um deine beiden VELUN-Konten zusammenzuführen. Gib ihn niemandem weiter.',
      { code },
    ),
  )
}
