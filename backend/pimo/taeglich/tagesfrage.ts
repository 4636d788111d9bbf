import type { Vorschlag } from '../../../src/discover/typen'
import type { Tagesfrage } from '../../../src/pimo/typen'
import { eintrag } from '../../../src/shell/eintrag'
import { CODES } from '../../../src/texts/sprachen'
import { Abweisung } from '../../Abweisung'
import { tagNummer, tagUm } from '../../tage'
import { inSprache, t } from '../../texte'
import { koerper, modul, type Ruf } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { TAGESFRAGEN } from './tagesfragen'

/** A small question for everybody, new each day. */
export const tagesfrage = modul()

tagesfrage.get('/me/tagesfrage', (c) => c.json(stand(c)))

tagesfrage.post('/me/tagesfrage', async (c) => {
  const { antwort } = await koerper<{ antwort: string }>(c)
  const { antworten } = heutige()
  // The app may have changed its language since it showed them.
  const gewaehlt = Object.keys(antworten).find((eine) =>
    CODES.some((sprache) => inSprache(sprache, () => antworten[eine]?.()) === antwort),
  )
  if (!gewaehlt) throw new Abweisung(400, t('abw.antwort', 'Diese Antwort kennen wir nicht.'))
  c.get('zustand').pimo.tagesantworten[c.get('ich').id] = { tag: tagUm(), antwort: gewaehlt }
  return c.json(stand(c))
})

/** What a member has answered today, as others see it on the member's card. */
export function heuteGeantwortet({ pimo }: Zustand, wer: string): Vorschlag['tagesfrage'] {
  const { tag, antwort } = pimo.tagesantworten[wer] ?? {}
  const { frage, antworten } = heutige()
  const worte = tag === tagUm() && eintrag(antworten, antwort)
  return worte ? { frage: frage(), antwort: worte() } : undefined
}

/** Today's answers by name. */
export const heutigeAntworten = (): string[] => Object.keys(heutige().antworten)

function stand(c: Ruf): Tagesfrage {
  const { frage, antworten } = heutige()
  return {
    frage: frage(),
    optionen: Object.values(antworten).map((worte) => worte()),
    antwort: heuteGeantwortet(c.get('zustand'), c.get('ich').id)?.antwort,
  }
}

function heutige() {
  const alle = Object.values(TAGESFRAGEN)
  return alle[tagNummer() % alle.length] as (typeof alle)[number]
}
