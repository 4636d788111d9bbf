import { VORHABEN_MAX } from '../../../src/pimo/grenzen'
import type { Planergebnis, Planvorschlag } from '../../../src/pimo/planen/typen'
import { Abweisung } from '../../Abweisung'
import { bremsen, TAG } from '../../bremsen'
import { textPruefen } from '../../chats/schreiben/textPruefen'
import { neueId } from '../../kennung'
import { text, wahr } from '../../lesen'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { koerper, modul, type Ruf } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { gefahrIn, nurHilfe } from '../gefahr/gefahr'
import { hilfe, mitWink } from '../gefahr/hilfe'
import { winken } from '../gefahr/wink'
import { erzaehltNur, sagtAb, willLassen } from './absage'
import { type Bestaetigt, wahrMachen } from './bestaetigen'
import type { Plan, Vorhaben } from './typen'
import { beitrag, vorhabenVon } from './vorhaben'
import { vorschlagFuer } from './vorschlag'

const JE_TAG = 20
const GESAGT_MAX = 20

/** Turns a sentence into something to do with friends. Nothing happens before the member's yes. */
export const planer = modul()

planer.get('/me/pimo/planen', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const plan = offenerPlan(zustand, ich)
  return c.json<Partial<Planvorschlag>>(plan ? vorschlagFuer(zustand, ich, plan) : {})
})

planer.post('/me/pimo/planen', async (c) => {
  const felder = await koerper<{ text: string; plan_id: string }>(c)
  const gesagt = textPruefen(felder.text, VORHABEN_MAX)
  bremsen(c, 'pimo planen', 60)
  const [zustand, ich] = [c.get('zustand'), c.get('ich').id]
  const gefahr = gefahrIn(gesagt)
  if (nurHilfe(gefahr)) {
    return c.json<Planvorschlag>({ plan_id: '', satz: hilfe(gefahr, c.get('ich')), karten: [] })
  }
  const bisher = offenerPlan(zustand, ich)
  const abgesagt = abgesagtes(c, bisher, gesagt)
  if (abgesagt) return c.json<Planvorschlag>({ plan_id: '', satz: abgesagt, karten: [] })
  const nachfrage =
    bisher?.id === text(felder.plan_id) ? bisher && vorschlagFuer(zustand, ich, bisher).nachfrage : undefined
  const dazu = bisher && beitrag(zustand, ich, bisher, gesagt)
  const weiter = nachfrage || dazu ? bisher : undefined
  // Whoever changes their mind, adds something or asks back has not answered the question yet.
  const offen = dazu || (nachfrage?.was === 'was' && gesagt.endsWith('?'))
  if (weiter && dazu !== 'nichts') sagenZu(weiter, gesagt, offen ? undefined : nachfrage?.was)
  const plan = weiter ?? neuerPlan(zustand, ich, gesagt, zoneVon(c))
  const vorschlag = vorschlagFuer(zustand, ich, plan)
  // What Pimo itself offers leaves no doubt.
  const angeboten = nachfrage?.optionen?.some(({ wert }) => wert === gesagt)
  const inGefahr = gefahr && !angeboten && dazu !== 'dazu' && winken(plan, gesagt)
  // No cheerful question to somebody who may be in danger, or tells how bad it was.
  const satz =
    vorschlag.nachfrage?.was === 'was' && (inGefahr || erzaehltNur(gesagt))
      ? t('pimo.nochmal', 'Das habe ich noch nicht verstanden. Magst du es mir anders sagen?')
      : (vorschlag.satz ?? '')
  return c.json<Planvorschlag>({ ...vorschlag, satz: inGefahr ? mitWink(satz, c.get('ich')) : satz })
})

planer.post('/me/pimo/planen/bestaetigen', async (c) => {
  const felder = await koerper<Bestaetigt>(c)
  const [zustand, ich] = [c.get('zustand'), c.get('ich').id]
  const plan = zustand.planer.plaene[ich]
  if (!plan || plan.id !== text(felder.plan_id)) {
    throw new Abweisung(
      409,
      t('abw.vorhaben_weg', 'Diesen Plan gibt es nicht mehr. Sag mir noch einmal, was du vorhast.'),
    )
  }
  // A second tap, or one whose reply was lost.
  if (plan.ergebnis) return c.json<Planergebnis>({ ...plan.ergebnis })
  if (!wahr(felder.bestaetigt)) {
    throw new Abweisung(400, t('abw.angabe', 'Diese Angabe können wir so nicht lesen.'))
  }
  bremsen(c, 'planen', JE_TAG, TAG)
  const ergebnis = wahrMachen(zustand, ich, plan, felder)
  plan.ergebnis = ergebnis
  return c.json<Planergebnis>(ergebnis)
})

/** Each look at a plan reads all of it again: of very many sentences the first and the latest count. */
function sagenZu(plan: Plan, gesagt: string, auf?: Plan['gesagt'][number]['auf']): void {
  const [erstes, ...weitere] = plan.gesagt
  plan.gesagt = [...(erstes ? [erstes] : []), ...weitere.slice(2 - GESAGT_MAX), { text: gesagt, auf }]
}

/** What waits for the member's yes. */
function offenerPlan(zustand: Zustand, ich: string): Plan | undefined {
  const plan = zustand.planer.plaene[ich]
  return plan && !plan.ergebnis && jetzt() - plan.seit < TAG ? plan : undefined
}

/** What Pimo says to whoever calls something off: what is only planned is gone by that, what is booked is not. */
function abgesagtes(c: Ruf, offen: Plan | undefined, gesagt: string): string | undefined {
  const [zustand, ich] = [c.get('zustand'), c.get('ich').id]
  const lassen = willLassen(gesagt)
  if (!lassen && !sagtAb(gesagt)) return undefined
  const { art } = gemeint(c, gesagt)
  if (offen && (lassen || !art || art === vorhabenVon(zustand, ich, offen).art)) {
    delete zustand.planer.plaene[ich]
    // There may be a booking as well, of an earlier plan.
    return t(
      'planer.gelassen',
      'In Ordnung, diesen Vorschlag lassen wir. Was schon gebucht ist, sagst du unter «Meine Buchungen» ab.',
    )
  }
  return t(
    'planer.absagen',
    'Eine Buchung sagst du unter «Meine Buchungen» ab, ein Erlebnis mit Freunden auf seiner Seite.',
  )
}

/** The plan that waits for the member's yes, if this says more of it. */
export function ergaenzterPlan(c: Ruf, gesagt: string): Plan | undefined {
  const [zustand, ich] = [c.get('zustand'), c.get('ich').id]
  const plan = offenerPlan(zustand, ich)
  if (!plan || beitrag(zustand, ich, plan, gesagt) !== 'dazu') return undefined
  sagenZu(plan, gesagt)
  return plan
}

/** What the member has in mind now; it takes the place of what was not confirmed. */
export function neuerPlan(zustand: Zustand, ich: string, gesagt: string, zone: string): Plan {
  const plan: Plan = { id: neueId(), gesagt: [{ text: gesagt }], seit: jetzt(), zone }
  zustand.planer.plaene[ich] = plan
  return plan
}

/** What these words alone would have Pimo plan. */
export const gemeint = (c: Ruf, gesagt: string): Vorhaben =>
  vorhabenVon(c.get('zustand'), c.get('ich').id, {
    ...{ id: '', gesagt: [{ text: gesagt }] },
    ...{ seit: jetzt(), zone: zoneVon(c) },
  })

/** The clocks that the member goes by. */
export function zoneVon(c: Ruf): string {
  const zone = c.req.header('X-Velun-Zeitzone') ?? ''
  try {
    return new Intl.DateTimeFormat('de', { timeZone: zone }).resolvedOptions().timeZone
  } catch {
    return 'Europe/Zurich'
  }
}
