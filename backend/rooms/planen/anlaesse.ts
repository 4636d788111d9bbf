import type {
  Anlassleute,
  Festgelegt,
  Anlass as Gezeigt,
  Vorlage,
} from '../../../src/rooms/raum/planen/typen'
import { eintrag } from '../../../src/shell/eintrag'
import { Abweisung } from '../../Abweisung'
import { bremsen, TAG } from '../../bremsen'
import { blockiert, mitmachenPruefen, schreibenPruefen } from '../../chats/chat'
import type { Chat } from '../../chats/typen'
import { nameVon, verborgen } from '../../chats/wer'
import { hier } from '../../experiences/hier'
import { istDabei, mitStand, ohneNamen } from '../../experiences/teilnehmen'
import { finden } from '../../finden'
import { status } from '../../friends/freundschaft'
import { neueId } from '../../kennung'
import { verzeichnis } from '../../lager/verzeichnis'
import { text, wahr } from '../../lesen'
import { partnerFuer } from '../../partner/raumpartner'
import { funktionAn } from '../../shell/funktionenAn'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { koerper, modul, type Ruf } from '../../umgebung'
import { planraum } from '../runden/runde'
import { absagen } from './absagen'
import {
  alsAnlass,
  fristVorbei,
  geladene,
  kennt,
  lieblingsort,
  mitAntwort,
  standVon,
  verstrichen,
} from './alsAnlass'
import { ansagen } from './ansagen'
import { festgelegt, festlegen } from './festlegen'
import { anlassLesen, stelleIn, stimmeLesen } from './lesen'
import type { Anlass } from './typen'

const JE_TAG = 20
const PARTNER_MAX = 8
const WEIT_KM = 50

/** When and where a room meets: proposed, voted about, fixed. */
export const anlaesse = modul()

const imRaum = verzeichnis<Anlass>(({ chat }) => chat)

const REIHE: readonly Gezeigt['status'][] = ['offen', 'festgelegt', 'abgesagt']

anlaesse.get('/me/kunden-raeume/:nummer/anlaesse', (c) => {
  const [zustand, ich] = [c.get('zustand'), c.get('ich').id]
  const chat = planraum(c, c.req.param('nummer'))
  const alle = imRaum(zustand.planen.anlaesse, chat.id)
    .filter(([, anlass]) => !verstrichen(anlass) && kennt(zustand, chat, anlass, ich))
    .sort(([, a], [, b]) => a.frist - b.frist)
    .map(([id, anlass]) => alsAnlass(zustand, ich, chat, id, anlass))
  return c.json<{ anlaesse: Gezeigt[] }>({
    anlaesse: REIHE.flatMap((stand) => alle.filter((einer) => einer.status === stand)),
  })
})

anlaesse.post('/me/kunden-raeume/:nummer/anlaesse', async (c) => {
  const felder = await koerper<Record<string, unknown>>(c)
  const [zustand, ich] = [c.get('zustand'), c.get('ich')]
  const chat = planraum(c, c.req.param('nummer'))
  schreibenPruefen(zustand, chat, ich)
  const gelesen = anlassLesen(zustand, chat, ich.id, felder)
  bremsen(c, 'anlass', JE_TAG, TAG)
  const id = neueId()
  const anlass: Anlass = { ...gelesen, chat: chat.id, von: ich.id, seit: jetzt(), stimmen: {} }
  zustand.planen.anlaesse[id] = anlass
  ansagen(zustand, chat, { von: ich.id, an: geladene(zustand, chat, anlass), nachricht: id }, () =>
    t('push.anlass', '{name} plant «{titel}»: Wann kannst du?', {
      name: nameVon(zustand, ich.id),
      titel: anlass.titel,
    }),
  )
  return c.json({ id })
})

anlaesse.get('/me/kunden-raeume/:nummer/anlass-leute', (c) => {
  const [zustand, ich] = [c.get('zustand'), c.get('ich')]
  const chat = planraum(c, c.req.param('nummer'))
  return c.json<Anlassleute>({
    leute: chat.leute
      .filter((wer) => wer !== ich.id && !verborgen(zustand, chat, wer, ich.id))
      .map((wer) => ({
        user_id: wer,
        name: nameVon(zustand, wer),
        herkunft: status(zustand, ich.id, wer) === 'freunde' ? 'freund' : 'raum',
      })),
    partner_erlaubt: funktionAn('partner', ich) && chat.raum !== 'gesundheit',
  })
})

anlaesse.get('/me/kunden-raeume/:nummer/anlass-partner', (c) => {
  const chat = planraum(c, c.req.param('nummer'))
  const { partner } = partnerFuer(c.get('zustand'), c.get('ich').id, chat.raum ?? '')
  const nahe = partner.filter(({ km }) => km === null || km <= WEIT_KM)
  return c.json({ partner: chat.raum === 'gesundheit' ? [] : nahe.slice(0, PARTNER_MAX) })
})

anlaesse.post('/me/anlaesse/:id/stimme', async (c) => {
  const { termine, ort_id } = await koerper<Record<string, unknown>>(c)
  const { zustand, chat, anlass } = dieser(c)
  const ich = c.get('ich')
  mitmachenPruefen(zustand, chat, ich)
  if (standVon(zustand, anlass) !== 'offen' || fristVorbei(anlass)) throw vorbei()
  const neue = stimmeLesen(anlass, termine, ort_id)
  const bisher = eintrag(anlass.stimmen, ich.id) ?? { termine: {} }
  // A second try finds the first vote.
  if (neue.ort !== undefined && bisher.ort !== undefined && neue.ort !== bisher.ort) {
    throw new Abweisung(403, t('abw.umfrage_gestimmt', 'Du hast schon abgestimmt.'))
  }
  anlass.stimmen[ich.id] = { ...bisher, ...neue, termine: { ...bisher.termine, ...neue.termine } }
  return c.json({ ok: true })
})

anlaesse.post('/me/anlaesse/:id/festlegen', async (c) => {
  const { termin_id, ort_id, trotzdem } = await koerper<Record<string, unknown>>(c)
  const { zustand, chat, anlass } = meiner(c)
  // Whoever presses twice, or on two devices, gets the same experience.
  if (anlass.fest) return c.json<Festgelegt>(festgelegt(zustand, chat, anlass))
  schreibenPruefen(zustand, chat, c.get('ich'))
  if (anlass.abgesagt) throw vorbei()
  const termin = stelleIn(anlass.termine, termin_id)
  if ((anlass.termine[termin] ?? 0) <= jetzt()) {
    throw new Abweisung(400, t('abw.termin_vorbei', 'Wähle einen Tag und eine Zeit, die noch kommen.'))
  }
  const alle = geladene(zustand, chat, anlass)
  const ort = text(ort_id) ? stelleIn(anlass.orte, ort_id) : lieblingsort(anlass, [anlass.von, ...alle])
  const n = mitAntwort(anlass, alle, termin, 'ja').length + 1
  // The one 409 of this call: the app then offers to fix it all the same.
  if (n < anlass.mindestens && !wahr(trotzdem)) {
    throw new Abweisung(
      409,
      t('abw.anlass_zu_wenige', 'Dann sind erst {n} dabei. Abgemacht waren mindestens {min}.', {
        n,
        min: anlass.mindestens,
      }),
    )
  }
  festlegen(zustand, chat, anlass, termin, ort)
  return c.json<Festgelegt>(festgelegt(zustand, chat, anlass))
})

anlaesse.post('/me/anlaesse/:id/absagen', (c) => {
  const { zustand, chat, anlass } = meiner(c)
  // Once fixed, it is the experience that is called off.
  if (anlass.fest) throw vorbei()
  if (anlass.abgesagt) return c.json({ ok: true })
  absagen(zustand, chat, c.req.param('id'), anlass)
  return c.json({ ok: true })
})

/** To meet again: where it was, with those of the room who were there. */
anlaesse.get('/me/erlebnisse/:id/wieder', (c) => {
  const { zustand, ich, id, eines } = hier(c)
  const chat = eintrag(zustand.chats.chats, eines.runde)
  if (!chat?.leute.includes(ich) || !istDabei(eines, ich)) {
    throw new Abweisung(404, t('abw.weg', 'Das gibt es hier nicht.'))
  }
  // Nobody begins a plan that the room would refuse.
  schreibenPruefen(zustand, chat, c.get('ich'))
  const { gastgeber = '', treffpunkt, treffpunktBetrieb: betrieb, titel } = eines
  const partner_id = eintrag(zustand.partner.betriebe, betrieb) && betrieb
  const bekannt = (wer: string) => ich === gastgeber || !ohneNamen(eines, wer)
  return c.json<Vorlage>({
    titel,
    orte: [{ name: treffpunkt, ...(partner_id && { partner_id }) }],
    einladen: [gastgeber, ...mitStand(eines, 'dabei')]
      .filter((wer) => wer !== ich && chat.leute.includes(wer) && bekannt(wer))
      .filter((wer) => !blockiert(zustand, ich, wer))
      .map((user_id) => ({ user_id })),
    vorlage_erlebnis_id: id,
  })
})

/** The one that a call is about, where its member was asked. */
function dieser(c: Ruf<`/me/anlaesse/:id/${string}`>) {
  const zustand = c.get('zustand')
  const anlass = finden(zustand.planen.anlaesse, c.req.param('id'))
  const chat: Chat | undefined = eintrag(zustand.chats.chats, anlass.chat)
  if (chat && kennt(zustand, chat, anlass, c.get('ich').id)) return { zustand, chat, anlass }
  throw new Abweisung(404, t('abw.weg', 'Das gibt es hier nicht.'))
}

function meiner(c: Ruf<`/me/anlaesse/:id/${string}`>) {
  const alles = dieser(c)
  if (alles.anlass.von === c.get('ich').id) return alles
  throw new Abweisung(403, t('abw.nur_planer', 'Das entscheidet, wer es plant.'))
}

const vorbei = () => new Abweisung(403, t('abw.anlass_vorbei', 'Hier wird nicht mehr abgestimmt.'))
