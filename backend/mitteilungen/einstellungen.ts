import type { PushStand } from '../../src/mitteilungen/typen'
import { KATEGORIEN } from '../../src/texts/kennungen/benachrichtigungen'
import { Abweisung } from '../Abweisung'
import { t } from '../texte'
import { koerper, modul } from '../umgebung'
import type { Zustand } from '../zustand'
import { geraeteVon } from './geraete'
import { RUHEZEIT } from './ruhe'

/** Off until the member switches them on: what others could read over a shoulder, and advertising. */
const ERST_AUS = ['vorschau', 'aktion']

const VORGABE = Object.fromEntries(KATEGORIEN.map((eine) => [eine, !ERST_AUS.includes(eine)]))

/** What the member wants to hear of. */
export const kategorien = ({ push }: Zustand, wer: string): Record<string, boolean> => ({
  ...VORGABE,
  ...push.einstellungen[wer],
})

export const einstellungen = modul()

einstellungen.get('/me/push/einstellungen', (c) => {
  const zustand = c.get('zustand')
  const { id } = c.get('ich')
  return c.json<PushStand>({
    kategorien: kategorien(zustand, id),
    reihenfolge: [...KATEGORIEN],
    ruhezeit: RUHEZEIT,
    geraete: geraeteVon(zustand, id).length,
  })
})

einstellungen.put('/me/push/einstellungen', async (c) => {
  const { kategorien: neue } = await koerper<{ kategorien: Record<string, boolean> }>(c)
  const zustand = c.get('zustand')
  const { id } = c.get('ich')
  const gelesen = Object.entries(neue ?? {}).filter(
    ([eine, an]) => KATEGORIEN.some((bekannte) => bekannte === eine) && typeof an === 'boolean',
  )
  if (!gelesen.length) throw new Abweisung(400, t('abw.push', 'Diese Einstellung kennen wir nicht.'))
  zustand.push.einstellungen[id] = { ...zustand.push.einstellungen[id], ...Object.fromEntries(gelesen) }
  return c.json({ kategorien: kategorien(zustand, id) })
})
