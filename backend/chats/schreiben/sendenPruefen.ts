import { Abweisung } from '../../Abweisung'
import { bremsen, MINUTE } from '../../bremsen'
import { t, type Uebersetzt } from '../../texte'
import type { Ruf } from '../../umgebung'

/** Nobody writes so many messages by hand; what waited for a connection still gets through. */
const JE_MINUTE = 120

/** Called by all that sends a message. */
export function sendenPruefen(c: Ruf): void {
  handyPruefen(c)
  bremsen(c, 'nachricht', JE_MINUTE, MINUTE)
}

/** The app knows the refusal by its header, and asks for the number. */
export function handyPruefen(c: Ruf, worte = zumSchreiben): void {
  if (c.get('ich').konto.telefon_bestaetigt) return
  c.header('x-velun-handy', '1')
  throw new Abweisung(403, worte())
}

const zumSchreiben = (): Uebersetzt =>
  t('abw.handy_fehlt', 'Zum Schreiben braucht es deine bestätigte Handynummer.')
