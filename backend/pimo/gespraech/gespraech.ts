import type { Gespraechsantwort, Gespraechsstand, PimoStatus, Verstanden } from '../../../src/pimo/typen'
import { Abweisung } from '../../Abweisung'
import { bremsen } from '../../bremsen'
import { textPruefen } from '../../chats/schreiben/textPruefen'
import { text } from '../../lesen'
import { t } from '../../texte'
import { koerper, modul, type Ruf } from '../../umgebung'
import { eingewilligt, nurMitEinwilligung } from '../einwilligung'
import { fadenVon } from '../faden/faden'
import type { Gespraech } from '../typen'
import { antworten, beginnen, stand } from './ablauf'
import { uebernehmen } from './uebernehmen'

const ANTWORT_MAX = 5000

/** The talk in which the member's profile fills itself. */
export const gespraech = modul()

gespraech.get('/me/pimo/status', (c) => {
  // Whoever meets Pimo has its messages from then on.
  fadenVon(c.get('zustand'), c.get('ich').id)
  return c.json<PimoStatus>({ einwilligung: eingewilligt(c), gespraech: wieWeit(meines(c)) })
})

gespraech.post('/me/pimo/gespraech', (c) => {
  nurMitEinwilligung(c)
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const bisher = meines(c)
  if (bisher && !istFertig(bisher)) bisher.pause = false
  else zustand.pimo.gespraeche[ich] = beginnen(zustand, ich, bisher)
  return antwort(c)
})

gespraech.post('/me/pimo/gespraech/antwort', async (c) => {
  const gesagt = await koerper<Gespraechsantwort>(c)
  nurMitEinwilligung(c)
  const frage = text(gesagt.frage)
  const laufend = laufendes(c)
  const worte = textPruefen(gesagt.text, ANTWORT_MAX)
  // The reply to the first try may have been lost: the answer counted then, and is none to the question after it.
  if (!frage || frage === stand(laufend, c.get('ich')).frage) {
    bremsen(c, 'pimo gespraech', 200)
    antworten(c.get('zustand'), c.get('ich').id, laufend, worte)
  }
  return antwort(c)
})

gespraech.post('/me/pimo/gespraech/bestaetigen', async (c) => {
  const liste = Object.values(await koerper<Record<string, unknown>>(c)) as Partial<
    Verstanden & { ok: boolean }
  >[]
  nurMitEinwilligung(c)
  const laufend = laufendes(c)
  for (const eines of liste) {
    const gemeint = laufend.verstanden.find(
      ({ feld, wert }) => feld === eines?.feld && JSON.stringify(wert) === JSON.stringify(eines.wert),
    )
    if (!gemeint) continue
    if (eines.ok === true) uebernehmen(c.get('zustand'), c.get('ich').id, gemeint)
    laufend.verstanden = laufend.verstanden.filter(({ feld }) => feld !== gemeint.feld)
  }
  return c.json({ offen: laufend.verstanden })
})

gespraech.post('/me/pimo/gespraech/beenden', (c) => {
  const laufend = meines(c)
  if (laufend) laufend.pause = true
  return c.json({ ok: true })
})

/** What was understood waits for its yes or no also after the last question: until then the talk can be gone on with. */
const istFertig = ({ frage, verstanden }: Gespraech): boolean => !frage && !verstanden.length

function wieWeit(laufend?: Gespraech): PimoStatus['gespraech'] {
  if (!laufend) return null
  if (istFertig(laufend)) return { fertig: true }
  if (!laufend.pause) return { fertig: false }
  return laufend.schon_fertig ? { fertig: true } : null
}

const meines = (c: Ruf) => c.get('zustand').pimo.gespraeche[c.get('ich').id]

function laufendes(c: Ruf) {
  const eines = meines(c)
  if (!eines)
    throw new Abweisung(409, t('abw.kein_gespraech', 'Wir haben gerade kein Gespräch. Fang gern eines an.'))
  return eines
}

const antwort = (c: Ruf) => c.json<Gespraechsstand>(stand(laufendes(c), c.get('ich')))
