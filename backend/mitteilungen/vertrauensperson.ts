import { Abweisung } from '../Abweisung'
import { adresseLesen } from '../auth/adresse'
import { bremsen, TAG, zaehlen } from '../bremsen'
import { t } from '../texte'
import type { Ruf } from '../umgebung'

/** By day: what one member has sent or promised, to one address and to all, and what all members have to one address. */
const EINER_AN_EINE = 5
const EINER = 10
const ALLE_AN_EINE = 10

/**
 * The address of somebody whom the member trusts, who never asked for mails: it counts when a mail is sent there or
 * promised. What was promised goes out, or strangers could use up the mail that matters.
 */
export function vertrauensperson(c: Ruf, email: unknown): string {
  const an = adresseLesen(email)
  // What goes to "mutter+1" lies in the same inbox.
  const postfach = an.replace(/\+[^@]*/, '')
  bremsen(c, `vertraut ${postfach}`, EINER_AN_EINE, TAG)
  bremsen(c, 'vertraut', EINER, TAG)
  if (zaehlen(c.get('zustand'), `vertraut ${postfach}`, ALLE_AN_EINE, TAG)) return an
  throw new Abweisung(
    429,
    t(
      'abw.vertraut_voll',
      'Diese Adresse hat heute schon viele Mails von uns bekommen. Nimm eine andere, oder versuch es morgen.',
    ),
  )
}
