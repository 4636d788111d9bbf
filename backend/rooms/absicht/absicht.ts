import { zusagenFuer } from '../../../src/rooms/raeume/zusagen'
import type { Absichtswahl } from '../../../src/rooms/typen'
import { eintrag } from '../../../src/shell/eintrag'
import { KACHELN, type Kachel } from '../../../src/texts/kennungen/kacheln'
import { Abweisung } from '../../Abweisung'
import { bremsen } from '../../bremsen'
import { themenchat } from '../../chats/themenchat'
import { nurLesen } from '../../lager/beobachten'
import { text, wahr } from '../../lesen'
import { funktionAn } from '../../shell/funktionenAn'
import { t } from '../../texte'
import { koerper, modul, type Ruf } from '../../umgebung'
import { angekreuzte, ankreuzen } from '../angekreuzt'
import { themaVon, warnt } from '../themen'
import { themaVerlassen } from '../verlassen'
import { wahlAendern, wahlVon } from '../wahl'
import { DAHINTER, GESCHUETZTE, MEHR } from './kacheln'
import { lustVon, optionen } from './lust'

/** The short way into the rooms: a few broad choices, each of which opens some. */
export const absicht = modul()

absicht.get('/me/absicht', (c) => {
  pruefen(c)
  return c.json(stand(c))
})

absicht.put('/me/absicht', async (c) => {
  const { kacheln, regeln_ok } = await koerper<{ kacheln: string[]; regeln_ok: boolean }>(c)
  const [zustand, ich] = [c.get('zustand'), c.get('ich').id]
  pruefen(c)
  bremsen(c, 'absicht', 300)
  const vorher = gewaehlte(c)
  const wartende = vorher.filter((eine) => wartet(c, eine))
  if (wahr(regeln_ok)) wahlAendern(zustand, ich).regeln = true
  const neue = [...new Set(Array.isArray(kacheln) ? kacheln : [])].filter(
    (eine) => eine === MEHR || eintrag(DAHINTER, eine),
  )
  for (const eine of vorher.filter((andere) => !neue.includes(andere))) zurueck(c, eine)
  for (const eine of KACHELN.filter((andere) => neue.includes(andere))) {
    if (!vorher.includes(eine) || wartende.includes(eine)) oeffnen(c, eine, erste(eine))
  }
  wahlAendern(zustand, ich).kacheln = neue
  return c.json(stand(c))
})

absicht.put('/me/absicht/nachfrage', async (c) => {
  const { kachel, raeume, regeln_ok } = await koerper<{
    kachel: string
    raeume: string[]
    regeln_ok: boolean
  }>(c)
  pruefen(c)
  bremsen(c, 'absicht', 300)
  const welche = KACHELN.find((eine) => eine === text(kachel))
  if (!welche || !gewaehlte(c).includes(welche)) {
    throw new Abweisung(404, t('abw.frage', 'Diese Frage gibt es nicht.'))
  }
  const neue = DAHINTER[welche].raeume.filter((raum) => Array.isArray(raeume) && raeume.includes(raum))
  for (const raum of offene(c, welche)) {
    if (!neue.some((einer) => einer === raum)) themaVerlassen(c.get('zustand'), c.get('ich').id, raum)
  }
  if (wahr(regeln_ok)) wahlAendern(c.get('zustand'), c.get('ich').id).regeln = true
  oeffnen(c, welche, neue)
  return c.json(stand(c))
})

function pruefen(c: Ruf): void {
  if (funktionAn('absicht', c.get('ich'))) return
  throw new Abweisung(404, t('ui.noch_nicht', 'Diese Funktion gibt es für dein Konto noch nicht.'))
}

const gewaehlte = (c: Ruf): readonly string[] => wahlVon(c.get('zustand'), c.get('ich').id).kacheln

const meine = (c: Ruf): string[] => angekreuzte(c.get('zustand'), c.get('ich').id)

/** The rooms behind a choice that the member is in, by whatever way. */
const offene = (c: Ruf, kachel: Kachel): string[] =>
  DAHINTER[kachel].raeume.filter((raum) => meine(c).includes(raum))

/** Once for all rooms: also whoever is in one with rules has read them. */
const gelesen = (c: Ruf): boolean =>
  wahlVon(c.get('zustand'), c.get('ich').id).regeln === true ||
  meine(c).some((raum) => themaVon(raum)?.regeln)

function oeffnen(c: Ruf, kachel: Kachel, raeume: readonly string[]): void {
  const darf = gelesen(c)
  for (const raum of raeume) {
    if (darf || !fragt(raum)) ankreuzen(c.get('zustand'), c.get('ich').id, raum, kachel)
  }
}

/** It opens once the member has said yes to something. */
function fragt(raum: string): boolean {
  const thema = themaVon(raum)
  return thema !== undefined && zusagenFuer({ ...thema, warn: warnt(thema) }).length > 0
}

/** Closes what the choice has opened. Where the member was before, has told something or joined the talk, they stay. */
function zurueck(c: Ruf, kachel: string): void {
  const [zustand, ich] = [c.get('zustand'), c.get('ich').id]
  for (const [raum, hier] of Object.entries(nurLesen(zustand.rooms.themen)[ich] ?? {})) {
    const benutzt = hier.antworten || hier.geheim || themenchat(zustand, ich, raum)
    if (hier.kachel === kachel && !benutzt) themaVerlassen(zustand, ich, raum)
  }
}

/** Its rooms open once the member has read the rules. */
const wartet = (c: Ruf, kachel: string): boolean => !gelesen(c) && erste(kachel).some(fragt)

function erste(kachel: string): readonly string[] {
  const { raeume = [], gleich = 0 } = eintrag(DAHINTER, kachel) ?? {}
  return raeume.slice(0, gleich)
}

function stand(c: Ruf): Absichtswahl {
  const [zustand, ich] = [c.get('zustand'), c.get('ich')]
  const gewaehlt = gewaehlte(c)
  const kacheln = KACHELN.filter((eine) => gewaehlt.includes(eine))
  const drin = meine(c)
  return {
    kacheln: [
      ...KACHELN.map((id) => {
        const { kategorie } = DAHINTER[id]
        return { id, titel: t(`kat.${kategorie}`, kategorie), verfuegbar: true }
      }),
      { id: MEHR, titel: t('ui.mehr_titel', 'Geschützte Räume'), verfuegbar: true },
    ],
    gewaehlt: [...gewaehlt],
    nicht_beigetreten: kacheln
      .filter((eine) => wartet(c, eine))
      .flatMap((eine) => erste(eine).filter(fragt))
      .map((raum) => ({
        raum,
        grund: t('abw.raum_regeln', 'Öffnet sich, sobald du die Raumregeln gelesen hast.'),
      })),
    nachfragen: kacheln
      .filter((eine) => !wartet(c, eine))
      .map((kachel) => ({
        kachel,
        frage: t(`ui.nf_${kachel}`, kachel),
        optionen: DAHINTER[kachel].raeume.map((raum) => ({
          raum,
          text: t(`raum.${raum}`, raum),
          aktiv: drin.includes(raum),
        })),
        gewaehlt: offene(c, kachel),
      })),
    mehr: {
      gewaehlt: gewaehlt.includes(MEHR),
      raeume: GESCHUETZTE.map((raum) => ({ raum, aktiv: drin.includes(raum) })),
    },
    heute: {
      sichtbar: funktionAn('lust', ich),
      optionen: optionen(zustand, ich.id),
      lust: lustVon(zustand, ich.id),
    },
  }
}
