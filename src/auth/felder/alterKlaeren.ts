import { lesen, schreiben } from '@/platform/speicher/speicher'
import { jaNein } from '@/shell/fragen/jaNein'
import { MINDESTALTER } from '@/shell/grenzen'
import { sha256Hex } from '@/shell/konto/sha256'
import { amTag } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { datumAus, type Geburtstag } from './geburtstag'

const ORT = 'velun_zu_jung'

/** The day on which somebody born then is of age; nothing once it has come. */
export function volljaehrigAb(geburtstag: Geburtstag, jetzt = Date.now()): string | undefined {
  const datum = datumAus(geburtstag) ?? ''
  const tag = `${Number(datum.slice(0, 4)) + MINDESTALTER}${datum.slice(4)}`
  return Date.parse(tag) > jetzt ? tag : undefined
}

/**
 * Whether a birthday stands as it was typed. Whoever is too young is asked first, as a slip of the finger is likely: the
 * back end takes the answer at its word.
 */
export async function alterKlaeren(geburtstag: Geburtstag): Promise<boolean> {
  const ab = volljaehrigAb(geburtstag)
  if (!ab) return true
  const jahre = MINDESTALTER - Math.ceil((Date.parse(ab) - Date.now()) / (365.25 * 24 * 3600_000))
  return jaNein({
    titel: t('alter.frage', 'Du bist {n} Jahre alt — stimmt das?', { n: Math.max(0, jahre) }),
    // Said here, as a yes may end the sign-in, and the screen with it.
    text: t(
      'alter.frage_ab',
      'VELUN ist ab 18. Stimmt es, bleibt VELUN für dich so lange zu: Ab dem {tag} bist du willkommen.',
      { tag: langerTag(ab) },
    ),
    ja: t('alter.ja', 'Ja, das stimmt'),
    nein: t('alter.nein', 'Nein, ich habe mich vertippt'),
  })
}

/**
 * For a form whose address nobody has proved yet. The back end can't keep that one closed, or anybody could shut others
 * out: the device does. Without a birthday it is asked for what was said before.
 */
export async function zuJungFuer(geburtstag?: Geburtstag, ...wege: string[]): Promise<string> {
  const gemerkt: Record<string, string> = JSON.parse((await lesen(ORT).catch(() => null)) ?? '{}')
  // A number may be written with its country or without.
  const namen = wege.map((weg) => sha256Hex(weg.includes('@') ? weg.toLowerCase() : weg.slice(-8)))
  const bisher = namen.flatMap((name) => gemerkt[name] ?? []).find((tag) => Date.parse(tag) > Date.now())
  const ab = bisher ?? (geburtstag && volljaehrigAb(geburtstag))
  if (!ab) return ''
  for (const name of namen) gemerkt[name] = ab
  await schreiben(ORT, JSON.stringify(gemerkt)).catch(() => undefined)
  return t('alter.ab', 'VELUN ist ab 18. Ab dem {tag} bist du willkommen.', {
    tag: langerTag(ab),
  })
}

const langerTag = (tag: string): string => amTag(tag, { day: 'numeric', month: 'long', year: 'numeric' })
