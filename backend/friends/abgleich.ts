import { createHash, randomBytes } from 'node:crypto'
import type { Kontaktschluessel, Kontakttreffer } from '../../src/friends/typen'
import { Abweisung } from '../Abweisung'
import { heuteGenug } from '../bremsen'
import { blockiert } from '../chats/chat'
import { neueId } from '../kennung'
import { nurLesen } from '../lager/beobachten'
import { meins } from '../profile/meinProfil'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { koerper, modul, type Ruf } from '../umgebung'
import { status } from './freundschaft'
import { gefundenMerken } from './gefunden'
import { heuteNoch, nummerPruefen } from './nachNummern'
import { person } from './person'
import { ueberNummerFindbar } from './suchen'
import { geht } from './zeigen'

/** As many as a call brings, and as a phone hashes in a moment. */
const JE_RUF = 250
/** Two large phone books: nobody shall learn from us which of many numbers have an account. */
export const JE_TAG = 5000
const LAEUFE_JE_TAG = 20
const LAUF_MS = 10 * 60_000

/** Which people of a phone book are members. Neither the numbers' hashes nor what they matched are kept anywhere. */
export const abgleich = modul()

/** With a key of its own for each run, the hashes of two runs can't be compared. An earlier run ends with it. */
abgleich.get('/me/kontakte/schluessel', (c) => {
  nummerPruefen(c)
  zugestimmt(c)
  if (!heuteNoch(c, 'kontaktabgleich', LAEUFE_JE_TAG)) throw heuteGenug()
  const neuer = { id: neueId(), schluessel: randomBytes(24).toString('base64url') }
  c.get('zustand').friends.kontaktschluessel[c.get('ich').id] = { ...neuer, bis: jetzt() + LAUF_MS }
  return c.json<Kontaktschluessel>({ ...neuer, max: JE_RUF })
})

abgleich.post('/me/kontakte/abgleich', async (c) => {
  const { schluessel_id, hashes } = await koerper<{ schluessel_id: string; hashes: string[] }>(c)
  nummerPruefen(c)
  zugestimmt(c)
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const lauf = zustand.friends.kontaktschluessel[ich]
  if (!lauf || lauf.id !== schluessel_id || lauf.bis < jetzt()) {
    throw new Abweisung(409, t('abw.abgleich_alt', 'Dieser Abgleich ist vorbei. Bitte beginne ihn neu.'))
  }
  if (!Array.isArray(hashes) || hashes.length > JE_RUF) {
    throw new Abweisung(400, t('abw.liste', 'Diese Liste können wir so nicht lesen.'))
  }
  if (!heuteNoch(c, 'kontakthash', JE_TAG, hashes.length)) {
    throw new Abweisung(
      429,
      t('abw.abgleich_tag', 'Mehr als {max} Kontakte am Tag vergleichen wir nicht. Morgen geht es weiter.', {
        max: JE_TAG,
      }),
    )
  }
  const gesucht = new Set<unknown>(hashes)
  const treffer = Object.values(nurLesen(zustand.mitglieder)).flatMap((wer) => {
    if (wer.id === ich || !ueberNummerFindbar(wer) || geht(zustand, wer.id)) return []
    const hash = createHash('sha256').update(`${lauf.schluessel}|${wer.nummer}`).digest('hex')
    if (!gesucht.has(hash) || blockiert(zustand, ich, wer.id)) return []
    gefundenMerken(zustand, ich, wer.id)
    return [{ ...person(zustand, wer.id), hash, status: status(zustand, ich, wer.id) }]
  })
  // Not even for a call that comes again.
  c.header('Cache-Control', 'no-store')
  return c.json<{ treffer: Kontakttreffer[] }>({ treffer })
})

/** Whoever takes the consent back ends a run with it, on whichever device. */
function zugestimmt(c: Ruf): void {
  if (meins(c).einwilligungen.kontakte) return
  throw new Abweisung(
    403,
    t('abw.abgleich_einwilligung', 'Ohne deine Zustimmung vergleichen wir keine Kontakte.'),
  )
}
