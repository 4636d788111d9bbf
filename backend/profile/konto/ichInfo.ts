import { BEFINDEN_MAX, EMOJI_MAX } from '../../../src/profile/grenzen'
import type { BefindenNeu, Dauer, IchInfoStand } from '../../../src/profile/typen'
import { eintrag } from '../../../src/shell/eintrag'
import type { Befinden } from '../../../src/shell/typen'
import { Abweisung } from '../../Abweisung'
import { TAG } from '../../bremsen'
import { text, zahl } from '../../lesen'
import type { Mitglied } from '../../mitglied'
import { personennameLesen } from '../../mitglieder/name'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { koerper, modul } from '../../umgebung'

const WECHSEL_MAX = 3
const WECHSEL_JE_MS = 30 * TAG
const STUNDE = 3600_000

const VORLAGEN = {
  verfuegbar: '🟢',
  beschaeftigt: '⛔',
  unterwegs: '🚆',
  meeting: '👥',
  arbeit: '💼',
  sport: '🚴',
  akku: '🪫',
  schlafe: '😴',
  ferien: '🏖️',
  krank: '🤒',
}

/** What the member is called, and how they feel. */
export const ichInfo = modul()

ichInfo.get('/me/ich-info', (c) => {
  const ich = c.get('ich')
  return c.json<IchInfoStand>({
    display_name: ich.konto.display_name,
    nur_name: ich.konto.nur_promoter,
    aenderungen_uebrig: uebrig(ich),
    aenderungen_max: WECHSEL_MAX,
    befinden: c.get('zustand').chats.befinden[ich.id] ?? null,
    vorlagen: VORLAGEN,
  })
})

ichInfo.put('/me/anzeigename', async (c) => {
  const { display_name } = await koerper<{ display_name: string }>(c)
  const ich = c.get('ich')
  const neu = personennameLesen(display_name)
  if (neu !== ich.konto.display_name) {
    if (!uebrig(ich)) {
      throw new Abweisung(
        403,
        t('abw.name_zu_oft', 'Deinen Namen kannst du in 30 Tagen nur {max}-mal ändern.', {
          max: WECHSEL_MAX,
        }),
      )
    }
    ich.namenswechsel = [...wechsel(ich), jetzt()]
    ich.konto.display_name = neu
  }
  return c.json({ display_name: neu, aenderungen_uebrig: uebrig(ich) })
})

ichInfo.put('/me/befinden', async (c) => {
  const neu = await koerper<BefindenNeu>(c)
  const { id, konto } = c.get('ich')
  // Their account is for work: it has a name, and nobody to read a mood.
  if (konto.nur_promoter) throw nichtSo()
  const { befinden, befindenEnde } = c.get('zustand').chats
  const gelesen = befindenLesen(neu)
  const ende = endeVon(neu)
  delete befinden[id]
  delete befindenEnde[id]
  if (gelesen) {
    befinden[id] = gelesen
    if (ende) befindenEnde[id] = { um: ende }
  }
  return c.json({ befinden: gelesen })
})

ichInfo.delete('/me/befinden', (c) => {
  const { befinden, befindenEnde } = c.get('zustand').chats
  delete befinden[c.get('ich').id]
  delete befindenEnde[c.get('ich').id]
  return c.json({ befinden: null })
})

const wechsel = ({ namenswechsel = [] }: Mitglied): number[] =>
  namenswechsel.filter((wann) => wann > jetzt() - WECHSEL_JE_MS)

const uebrig = (ich: Mitglied): number => Math.max(0, WECHSEL_MAX - wechsel(ich).length)

const nichtSo = () => new Abweisung(400, t('abw.befinden', 'Dieses Befinden können wir so nicht zeigen.'))

/** Without a word and an emoji there is no mood. */
function befindenLesen(neu: Partial<Record<keyof BefindenNeu, unknown>>): Befinden | null {
  const vorlage = text(neu.vorlage)
  const worte = text(neu.text).trim()
  const emoji = text(neu.emoji).trim()
  if ((vorlage && !eintrag(VORLAGEN, vorlage)) || worte.length > BEFINDEN_MAX || emoji.length > EMOJI_MAX) {
    throw nichtSo()
  }
  return vorlage || worte || emoji ? { vorlage, text: worte, emoji } : null
}

/** When it ends by itself; never for some. */
function endeVon({ dauer, tz_minuten }: Partial<Record<keyof BefindenNeu, unknown>>): number | undefined {
  const enden: Record<Dauer, () => number | undefined> = {
    '1h': () => jetzt() + STUNDE,
    '4h': () => jetzt() + 4 * STUNDE,
    heute: () => mitternacht(zone(tz_minuten)),
    nie: () => undefined,
  }
  const ende = eintrag(enden, dauer)
  if (!ende) throw nichtSo()
  return ende()
}

const zone = (minuten: unknown): number => Math.max(-14, Math.min(12, zahl(minuten) / 60)) * STUNDE

/** The next one where the clock lacks so much to UTC. */
const mitternacht = (fehlt: number): number => Math.ceil((jetzt() + 1 - fehlt) / TAG) * TAG + fehlt
