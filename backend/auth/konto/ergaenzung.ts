import { GESCHLECHTER } from '../../../src/auth/beitritt/typen'
import type { Angemeldet, ErgaenzungGesendet, Ergaenzung as Gesendet } from '../../../src/auth/typen'
import { Abweisung } from '../../Abweisung'
import { text } from '../../lesen'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { mitgliedZu, type Ruf } from '../../umgebung'
import { adresscodeSchicken } from '../adresscode'
import { adresseLesen, mitEmail } from '../adresse'
import { erneuern } from '../sitzungen'
import { anbieten } from './angebot'
import { ausweisen } from './ausweisen'
import { geburtsdatumLesen } from './geburtsdatum'

const GILT_MS = 60 * 60_000

/** Keeps what makes the account a full one until its address is proved. */
export async function ergaenzungBeginnen(
  c: Ruf,
  gesendet: Partial<Record<keyof Gesendet, unknown>>,
): Promise<ErgaenzungGesendet> {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  if (!ich.konto.nur_chat) {
    throw new Abweisung(409, t('vp.schon', 'Dein Konto ist schon ein volles VELUN-Konto.'))
  }
  const email = adresseLesen(gesendet.email)
  const geburtsdatum = geburtsdatumLesen(gesendet.birth_date, { zustand, ich })
  const geschlecht = text(gesendet.gender)
  const land = text(gesendet.country)
  if (!GESCHLECHTER.some((eines) => eines === geschlecht) || !/^[A-Z]{2}$/.test(land)) {
    throw new Abweisung(400, t('abw.angaben', 'Diese Angaben können wir so nicht lesen.'))
  }

  if (![ich.konto.email, zustand.einkonto.ergaenzungen[ich.id]?.email].includes(email)) {
    await ausweisen(c, 'email', gesendet.nachweis)
  }

  const anderes = mitEmail(zustand, email)
  // An address that is only typed proves nothing.
  if (anderes && anderes.id !== ich.id) return { zusammenfuehren: anbieten(c, anderes, { code: true }) }

  adresscodeSchicken(c, email)
  zustand.einkonto.ergaenzungen[ich.id] = { email, geburtsdatum, geschlecht, land, bis: jetzt() + GILT_MS }
  return { email }
}

/** Makes the caller's account a full one, where this address was all that it lacked. */
export function ergaenzen(c: Ruf, adresse: string): Angemeldet | undefined {
  const zustand = c.get('zustand')
  const ich = mitgliedZu(c)
  const angaben = ich && zustand.einkonto.ergaenzungen[ich.id]
  // It may have become a full one meanwhile, by joining another.
  if (!ich?.konto.nur_chat || angaben?.email !== adresse) return undefined
  const inhaber = mitEmail(zustand, adresse)
  if (inhaber && inhaber.id !== ich.id) {
    throw new Abweisung(409, t('abw.angebot_alt', 'Das ist zu lange her. Bitte beginne noch einmal.'))
  }
  ich.geburtsdatum = angaben.geburtsdatum
  ich.geschlecht = angaben.geschlecht
  Object.assign(ich.konto, {
    email: adresse,
    country: angaben.land,
    nur_chat: false,
    geburt_offen: false,
    konto_gesichert: true,
  })
  delete zustand.einkonto.ergaenzungen[ich.id]
  return erneuern(c, ich)
}
