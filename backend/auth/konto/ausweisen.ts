import type { Ausweisfrage, Nachweis } from '../../../src/auth/typen'
import { Abweisung } from '../../Abweisung'
import { TAG } from '../../bremsen'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Ruf } from '../../umgebung'
import { ohnePasswort } from '../abschied/ohnePasswort'
import { codeAnMich, hatNummer } from '../codeAnMich'
import { codeEinloesen } from '../codes'
import { kennwortVerlangen } from '../kennwort/verlangen'

/** What leads into an account. */
type Weg = 'email' | 'nummer'

/** For so long a new number doesn't vouch for another address: whoever holds the phone may have just put in theirs. */
const NEUE_NUMMER_MS = 7 * TAG
/** Whoever joins by their number goes on without a second code to it. */
const EBEN_BEWIESEN_MS = 60 * 60_000

/**
 * Whoever holds an open phone must not take the account over: its password goes before another way into it, or a code
 * that only its member gets. While that is missing, the call ends with what to ask for. An account that has neither lets
 * its member go on.
 */
export async function ausweisen(c: Ruf, weg: Weg, nachweis: unknown): Promise<void> {
  const ich = c.get('ich')
  if (!ohnePasswort(c.get('zustand'), ich)) {
    if (nachweis === undefined) throw verlangt({ art: 'passwort' })
    return kennwortVerlangen(c, nachweis)
  }

  const { email } = ich.konto
  const alter = jetzt() - (ich.nummer_seit ?? 0)
  if (!email && (!hatNummer(ich) || alter < EBEN_BEWIESEN_MS)) return
  const was = `zugang:${weg}:${ich.id}`
  if (nachweis !== undefined) {
    codeEinloesen(c, was, nachweis)
    return
  }
  // By the way that stays, where there is one: the other may be out of reach, which is why it changes.
  const perSms = hatNummer(ich) && (!email || (weg === 'email' && alter > NEUE_NUMMER_MS))
  throw verlangt({ art: 'code', an: codeAnMich(c, was, WORTE[weg], perSms) })
}

const verlangt = (nachweis: Nachweis) =>
  new Abweisung(428, t('abw.ausweis', 'Bestätige bitte zuerst, dass dieses Konto deines ist.'), {
    nachweis,
  } satisfies Ausweisfrage)

const WORTE: Record<Weg, (code: string) => string> = {
  email: (code) =>
    t('code.adresse', '{code} ändert die E-Mail-Adresse deines Kontos. Gib den Code niemandem weiter.', {
      code,
    }),
  nummer: (code) =>
    t('code.nummer', '{code} ändert die Handynummer deines Kontos. Gib den Code niemandem weiter.', { code }),
}
