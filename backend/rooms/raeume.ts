import { zusagenFuer } from '../../src/rooms/raeume/zusagen'
import type { BioAktuell, Themenraeume, Themenraum } from '../../src/rooms/typen'
import { RAUMKATEGORIEN } from '../../src/texts/kennungen/raumkategorien'
import { Abweisung } from '../Abweisung'
import { bremsen } from '../bremsen'
import type { Lager } from '../lager/lager'
import { text, wahr } from '../lesen'
import { meins } from '../profile/meinProfil'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { koerper, modul, type Ruf } from '../umgebung'
import { angekreuzte, ankreuzen } from './angekreuzt'
import { antworten, antwortenVon, frageVon } from './antworten'
import { bioAktuell } from './neues'
import { einwilligungFuer, istOffen, THEMENTABELLE, type Thema, themaVon, warnt } from './themen'
import { themaVerlassen } from './verlassen'
import { wahlAendern, wahlVon } from './wahl'

const THEMEN = Object.entries<Thema>(THEMENTABELLE)

/** The topics, and what the member has to do with each. */
export const raeume = modul()

raeume.get('/me/raeume', (c) => {
  const [lager, ich] = [c.get('lager'), c.get('ich').id]
  const meine = angekreuzte(lager.zustand, ich)
  return c.json<Themenraeume>({
    raeume: Object.fromEntries(
      THEMEN.map(([raum, thema]) => [raum, themenraum(lager, ich, raum, thema, meine.includes(raum))]),
    ),
    kategorien: Object.fromEntries(
      RAUMKATEGORIEN.flatMap((eine) => {
        const drin = THEMEN.flatMap(([raum, { kategorie }]) => (kategorie === eine ? [raum] : []))
        return drin.length ? [[eine, drin]] : []
      }),
    ),
    interessen_zeigen: wahlVon(lager.zustand, ich).interessen,
    oeffentlich: Object.keys(THEMENTABELLE).filter(istOffen),
  })
})

const themenraum = (lager: Lager, ich: string, raum: string, thema: Thema, aktiv: boolean): Themenraum => ({
  aktiv,
  ...(warnt(thema) && { warn: true }),
  ...(thema.schutz && { schutz: thema.schutz }),
  ...(thema.regeln && { regeln: true }),
  tags: [],
  fragen: thema.fragen.map(frageVon),
  tiefer: (thema.tiefer ?? []).map(frageVon),
  antworten: aktiv ? antwortenVon(lager, ich, raum) : {},
})

raeume.put('/me/raeume', async (c) => {
  const { raum: welcher, aktiv, ...zusagen } = await koerper<Record<string, unknown>>(c)
  const [zustand, ich, raum] = [c.get('zustand'), c.get('ich').id, text(welcher)]
  bremsen(c, 'ankreuzen', 300)
  const thema = themaVon(raum)
  if (!thema) throw new Abweisung(404, t('abw.raum_weg', 'Diesen Raum gibt es nicht (mehr).'))
  if (!wahr(aktiv)) {
    themaVerlassen(zustand, ich, raum)
    return c.json({ ok: true })
  }
  if (!zusagenFuer({ ...thema, warn: warnt(thema) }).every((eine) => wahr(zusagen[eine]))) {
    throw new Abweisung(400, t('abw.raum_zusage', 'Dieser Raum braucht zuerst deine Zustimmung.'))
  }
  const zweck = einwilligungFuer(raum)
  if (zweck) meins(c).einwilligungen[zweck] ??= { version: 'v1', seit: jetzt() }
  // As its sheet says, whatever they had chosen for another room.
  if (warnt(thema) && !angekreuzte(zustand, ich).includes(raum)) wahlAendern(zustand, ich).radar = false
  ankreuzen(zustand, ich, raum)
  return c.json({ ok: true })
})

raeume.put('/me/raeume/antworten', async (c) => {
  const { raum: welcher, antworten: neue } = await koerper<{
    raum: string
    antworten: Record<string, unknown>
  }>(c)
  const raum = text(welcher)
  antworten(c.get('lager'), c.get('ich').id, raum, neue)
  // Also what was left open has been seen.
  allesGesehen(c, raum)
  return c.json({ ok: true })
})

raeume.get('/me/bio-aktuell', (c) => c.json<BioAktuell>(bioAktuell(c.get('lager'), c.get('ich').id)))

raeume.post('/me/bio-aktuell/passt', async (c) => {
  allesGesehen(c, text((await koerper<{ raum: string }>(c)).raum))
  return c.json<BioAktuell>(bioAktuell(c.get('lager'), c.get('ich').id))
})

function allesGesehen(c: Ruf, raum: string): void {
  const thema = themaVon(raum)
  if (!thema) throw new Abweisung(404, t('abw.raum_weg', 'Diesen Raum gibt es nicht (mehr).'))
  const [zustand, ich] = [c.get('zustand'), c.get('ich').id]
  // Whoever lets a suggested room be has seen none of its questions.
  const drin = angekreuzte(zustand, ich).includes(raum)
  wahlAendern(zustand, ich).gesehen[raum] = drin ? [...thema.fragen] : []
}
