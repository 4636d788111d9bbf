import { t } from '../texte'
import type { Ruf } from '../umgebung'
import { adressBeweis } from './adresse'
import { codeEinloesen, codeSenden } from './codes'

/** Sends the code that proves this address. `still`: all but the mail happens, for an answer that tells nothing. */
export function adresscodeSchicken(c: Ruf, adresse: string, { still = false } = {}): void {
  const weg = still ? undefined : ({ an: adresse, kanal: 'email' } as const)
  codeSenden(c, adressBeweis(adresse), adresse, weg, (code) =>
    t('code.nachricht', '{code} ist dein Code für VELUN. Gib ihn niemandem weiter.', { code }),
  )
}

/** Ends the call unless the code is the one that went to this address. */
export const adresseBestaetigen = (c: Ruf, adresse: string, code: unknown): void =>
  codeEinloesen(c, adressBeweis(adresse), code)
