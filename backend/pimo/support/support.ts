import { SUPPORT_MAX } from '../../../src/pimo/grenzen'
import type {
  Supportaktion,
  Supportantwort,
  Supporteintrag,
  Supportverlauf,
} from '../../../src/pimo/support/typen'
import { eintrag } from '../../../src/shell/eintrag'
import { Abweisung } from '../../Abweisung'
import { bremsen } from '../../bremsen'
import { textPruefen } from '../../chats/schreiben/textPruefen'
import { neueId } from '../../kennung'
import { text } from '../../lesen'
import type { Mitglied } from '../../mitglied'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { koerper, modul, type Ruf } from '../../umgebung'
import { eingewilligt } from '../einwilligung'
import { type Auskunft, auskunft } from '../faden/auskunft'
import { satz } from '../faden/saetze'
import { THEMEN } from '../faden/themen'
import { nurHilfe } from '../gefahr/gefahr'
import { hilfe, mitWink } from '../gefahr/hilfe'
import { winken } from '../gefahr/wink'
import { uebergeben } from './uebergeben'

const HOECHSTENS = 200

/** Answers questions about the service, and knows when it takes a person. */
export const support = modul()

support.get('/me/support', (c) =>
  c.json<Supportverlauf>({ verlauf: meiner(c).eintraege, einwilligung_ki: eingewilligt(c) }),
)

support.post('/me/support', async (c) => {
  const frage = textPruefen((await koerper<{ text: string }>(c)).text, SUPPORT_MAX)
  bremsen(c, 'pimo fragen', 60)
  const antwort = antwortAuf(c, frage)
  const { antwort: worte, mensch, plan, ...mehr } = antwort
  merken(c, [
    { rolle: 'du', text: frage },
    {
      ...{ rolle: 'pimo', text: worte, ...mehr },
      aktion: antwort.aktion ?? (mensch ? 'mensch' : ''),
      ...(plan ? { plan: plan.plan_id } : { frage }),
    },
  ])
  return c.json<Supportantwort>(antwort)
})

support.post('/me/support/aktion', async (c) => {
  const typ = text((await koerper<{ typ: string }>(c)).typ)
  const meins = meiner(c)
  const angeboten = meins.eintraege.findLast(({ aktion }) => aktion === typ)
  // A second tap, or one whose reply was lost.
  if (!angeboten && typ === 'mensch' && meins.chat) return c.json(imChat(c.get('ich'), meins.chat))
  if (!angeboten && (typ === 'export' || typ === 'loeschung')) return c.json({ app_weiter: '/konto' })
  if (!typ || !angeboten) throw new Abweisung(404, t('abw.fehlt', 'Das gibt es nicht (mehr).'))
  bremsen(c, 'pimo fragen', 60)
  if (typ === 'mensch') {
    meins.chat = uebergeben(c.get('zustand'), c.get('ich'), angeboten.frage ?? angeboten.text)
  }
  for (const eine of meins.eintraege) if (eine.aktion) eine.aktion = ''
  const ergebnis: Supportaktion =
    typ === 'mensch' && meins.chat ? imChat(c.get('ich'), meins.chat) : { app_weiter: '/konto' }
  if (ergebnis.text) merken(c, [{ rolle: 'pimo', text: ergebnis.text }])
  return c.json<Supportaktion>(ergebnis)
})

support.post('/me/support/nicht-geholfen', async (c) => {
  const felder = await koerper<{ frage: string; thema: string }>(c)
  const [frage, thema] = [text(felder.frage).trim(), text(felder.thema)]
  const eine = meiner(c).eintraege.findLast((einer) => einer.frage === frage && (einer.thema ?? '') === thema)
  if (!eine) throw new Abweisung(404, t('abw.fehlt', 'Das gibt es nicht (mehr).'))
  if (!eine.gemeldet) {
    c.get('zustand').support.ungeholfen[neueId()] = { von: c.get('ich').id, frage, thema, wann: jetzt() }
    eine.gemeldet = true
  }
  return c.json({ ok: true })
})

const imChat = (ich: Mitglied, chat: string): Supportaktion => ({
  text: satz('mensch')?.text(ich) ?? '',
  app_weiter: `/chat/${chat}`,
})

const meiner = (c: Ruf) => {
  const alle = c.get('zustand').support.verlaeufe
  alle[c.get('ich').id] ??= { eintraege: [] }
  return alle[c.get('ich').id] ?? { eintraege: [] }
}

function merken(c: Ruf, neue: Supporteintrag[]): void {
  const meins = meiner(c)
  meins.eintraege = [...meins.eintraege, ...neue].slice(-HOECHSTENS)
}

function antwortAuf(c: Ruf, frage: string): Supportantwort {
  const { gefahr, ...gewusst } = auskunft(c, frage)
  const ich = c.get('ich')
  if (nurHilfe(gefahr)) return { antwort: hilfe(gefahr, ich), mensch: true }
  const antwort = mitWorten(c, gewusst)
  return gefahr && winken(meiner(c), frage) ? { ...antwort, antwort: mitWink(antwort.antwort, ich) } : antwort
}

function mitWorten(c: Ruf, { thema, zuDir, plan }: Auskunft): Supportantwort {
  const ich = c.get('ich')
  if (plan) return { antwort: satz('plan')?.text(ich) ?? '', mensch: false, plan: { plan_id: plan.id } }
  const eines = eintrag(THEMEN, thema)
  if (!eines) {
    return {
      antwort: t(
        'faden.unklar_mensch',
        'Das weiss ich leider nicht. Soll ich jemanden vom VELUN-Team fragen?',
      ),
      mensch: true,
    }
  }
  const { antwort, aktion, mensch = false } = eines
  const ziel = zuDir?.ziel ?? eines.ziel
  return {
    ...{ antwort: zuDir?.text ?? antwort(ich), thema, mensch },
    ...(aktion && { aktion }),
    ...(ziel && !aktion && { zeige: { app: { ziel } } }),
  }
}
