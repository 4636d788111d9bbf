import type { Art } from '../../src/mitteilungen/arten'
import type { Benachrichtigung, Geoeffnet } from '../../src/mitteilungen/typen'
import { eintrag } from '../../src/shell/eintrag'
import { serverZeit } from '../../src/shell/schreibweise/serverZeit'
import type { Link } from '../../src/shell/wege/zielInApp'
import { Abweisung } from '../Abweisung'
import { darfSehen } from '../experiences/sichtbar'
import { neueId } from '../kennung'
import { nurLesen } from '../lager/beobachten'
import { verzeichnis } from '../lager/verzeichnis'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { modul } from '../umgebung'
import type { Zustand } from '../zustand'
import type { Botschaft } from './mitteilen'

/** What stands under a member's bell. */
export interface Eintrag {
  an: string
  /** Whom it speaks of: it goes with their account. */
  wer?: string
  /** The same news, naming nobody. */
  ohneWer?: string
  art: string
  text: string
  wann: number
  ziel?: Link
  gelesen?: boolean
}

const HOECHSTENS = 100

const ERLEBNIS = '/erlebnis?id='

const fuerMitglied = verzeichnis<Eintrag>(({ an }) => an)

/** The latest first, also of what came at the same moment. */
const seine = ({ push }: Zustand, wer: string): [string, Eintrag][] =>
  fuerMitglied(push.glocke, wer)
    .toReversed()
    .sort(([, a], [, b]) => b.wann - a.wann)

/** The answer is its id. */
export function unterDieGlocke(
  zustand: Zustand,
  { an, wer, ohneWer, text }: Pick<Eintrag, 'an' | 'wer' | 'ohneWer' | 'text'>,
  { art, ziel, erlebnis_id }: Botschaft,
): string {
  const { glocke } = zustand.push
  const id = neueId()
  const genannt: Link | '' | undefined = ziel ?? (erlebnis_id && `${ERLEBNIS}${erlebnis_id}`)
  // What leads to the bell has nothing more to say there.
  const wohin = genannt !== '/benachrichtigungen' && genannt
  glocke[id] = {
    an,
    ...(wer && { wer }),
    ...(ohneWer && { ohneWer }),
    art,
    text,
    wann: jetzt(),
    ...(wohin && { ziel: wohin }),
  }
  for (const [alte] of seine(zustand, an).slice(HOECHSTENS)) delete glocke[alte]
  return id
}

/**
 * The page of an experience may be closed to the member by now: nothing leads there, and the entry has to name it. The app
 * does so where it knows no words of its own for the kind.
 */
function wohinNoch(zustand: Zustand, { an, art, ziel }: Eintrag): Pick<Eintrag, 'art' | 'ziel'> {
  if (!ziel) return { art }
  if (!ziel.startsWith(ERLEBNIS)) return { art, ziel }
  const eines = eintrag(nurLesen(zustand.experiences.erlebnisse), ziel.slice(ERLEBNIS.length))
  return eines && darfSehen(zustand, an, eines) ? { art, ziel } : { art: 'erlebnis.draussen' satisfies Art }
}

/** What somebody has asked a member is over: taken back, it is gone from the bell, and answered it is read. */
export function erledigt(
  zustand: Zustand,
  { an, wer, art }: { an: string; wer: string; art: Art },
  wie: 'gelesen' | 'weg',
): void {
  const { glocke } = zustand.push
  for (const [id] of seine(zustand, an)) {
    const eine = glocke[id]
    if (eine?.art !== art || eine.wer !== wer) continue
    if (wie === 'weg') delete glocke[id]
    else eine.gelesen = true
  }
}

export const glocke = modul()

glocke.get('/me/benachrichtigungen', (c) =>
  c.json<{ benachrichtigungen: Benachrichtigung[] }>({
    benachrichtigungen: seine(c.get('zustand'), c.get('ich').id).map(([id, eine]) => {
      const { text, wann, gelesen = false } = eine
      return { id, text, wann: serverZeit(wann), gelesen, ...wohinNoch(c.get('zustand'), eine) }
    }),
  }),
)

glocke.post('/me/benachrichtigungen/gelesen', (c) => {
  const { push } = c.get('zustand')
  for (const [id] of seine(c.get('zustand'), c.get('ich').id)) {
    const eine = push.glocke[id]
    if (eine && !eine.gelesen) eine.gelesen = true
  }
  return c.json({ ok: true })
})

glocke.post('/me/benachrichtigungen/:id/oeffnen', (c) => {
  const eine = eintrag(c.get('zustand').push.glocke, c.req.param('id'))
  if (eine?.an !== c.get('ich').id) {
    throw new Abweisung(404, t('abw.benachrichtigung', 'Diese Benachrichtigung gibt es nicht mehr.'))
  }
  eine.gelesen = true
  return c.json<Geoeffnet>({})
})
