import type { Gespraechsstand, Verstanden } from '../../../src/pimo/typen'
import { FELDER } from '../../../src/profile/felder/felder'
import { wertVon } from '../../../src/profile/felder/feldwert'
import type { Mitglied } from '../../mitglied'
import { meinProfil } from '../../profile/meinProfil'
import { suchtLiebe } from '../../rooms/liebe'
import { t } from '../../texte'
import type { Zustand } from '../../zustand'
import { satz } from '../faden/saetze'
import { gefahrIn, nurHilfe } from '../gefahr/gefahr'
import { mitWink } from '../gefahr/hilfe'
import { winken } from '../gefahr/wink'
import { gelerntesVon } from '../lernen/gelerntes'
import type { Gespraech } from '../typen'
import { gleich, gross } from '../worte'
import { FRAGEN, type Frage, weiter } from './fragen'
import { verstehen, willWeiter } from './verstehen'

/** Who was not understood twice is asked the next question. */
const VERSUCHE = 2

const SAETZE: Readonly<Record<string, () => string>> = {
  nochmal: () => t('pimo.nochmal', 'Das habe ich noch nicht verstanden. Magst du es mir anders sagen?'),
  nebenbei: () => t('pimo.nebenbei', 'Das habe ich mir notiert. Und was sagst du zu meiner Frage?'),
  schluss: () =>
    t('pimo.schluss', 'Danke, dass du mir so viel erzählt hast. Jetzt kenne ich dich schon ein wenig.'),
  schluss_leer: () =>
    t('pimo.schluss_leer', 'Das war meine letzte Frage. Erzähl mir ein andermal mehr, wenn du magst.'),
  schluss_offen: () =>
    t(
      'pimo.schluss_offen',
      'Das war meine letzte Frage. Schau noch kurz, ob ich alles richtig verstanden habe.',
    ),
}

/** A new talk, with its first question. What an earlier one left to be confirmed comes along. */
export function beginnen(zustand: Zustand, ich: string, frueher?: Gespraech): Gespraech {
  const { verstanden = [] } = frueher ?? {}
  const neu: Gespraech = {
    zeilen: [],
    frage: '',
    gestellt: {},
    verstanden,
    pause: false,
    schon_fertig: Boolean(frueher),
  }
  fragen(zustand, ich, neu)
  return neu
}

/** Takes an answer to the current question, and asks the next. */
export function antworten(zustand: Zustand, ich: string, gespraech: Gespraech, text: string): void {
  const frage = FRAGEN.find(({ feld }) => feld === gespraech.frage)
  if (!frage) return
  gespraech.zeilen.push({ text })
  const gefahr = gefahrIn(text)
  if (nurHilfe(gefahr)) {
    // The question can wait, and nothing of this is for the profile.
    gespraech.zeilen.push({ satz: `hilfe_${gefahr}` })
    return
  }
  const uebersprungen = willWeiter(text)
  const neu = uebersprungen ? [] : verstehen(text, frage)
  for (const eines of neu) gespraech.verstanden = dazu(gespraech.verstanden, eines)

  const gestellt = gespraech.gestellt[frage.feld] ?? 0
  if (uebersprungen || neu.some(({ feld }) => feld === frage.feld) || gestellt >= VERSUCHE) {
    fragen(zustand, ich, gespraech)
  } else {
    gespraech.gestellt[frage.feld] = gestellt + 1
    gespraech.zeilen.push({ satz: neu.length ? 'nebenbei' : 'nochmal' })
  }
  // What Pimo itself offers leaves no doubt.
  const angeboten = frage.optionen().some(([, eine]) => gleich(eine) === gleich(text))
  const antwort = gespraech.zeilen.at(-1)
  if (gefahr && !uebersprungen && !angeboten && antwort && 'satz' in antwort) {
    antwort.wink = winken(gespraech, text)
  }
}

/** The talk as the app shows it, in the language of this call. */
export function stand({ zeilen, frage, gestellt, verstanden }: Gespraech, ich: Mitglied): Gespraechsstand {
  const offen = FRAGEN.find(({ feld }) => feld === frage)
  return {
    messages: zeilen.map((zeile) =>
      'satz' in zeile ? { rolle: 'pimo', text: worte(zeile, ich) } : { rolle: 'du', text: zeile.text },
    ),
    optionen: offen ? [...offen.optionen().map(([, text]) => gross(text)), weiter()] : [],
    pending: verstanden,
    fragen: Object.keys(gestellt).length,
    frage: frage && `${frage}:${gestellt[frage]}`,
    fertig: !frage,
    ...(!frage && istLeer(zeilen) && { leer: true }),
  }
}

function fragen(zustand: Zustand, ich: string, gespraech: Gespraech): void {
  const naechste = FRAGEN.find((frage) => zuFragen(zustand, ich, gespraech, frage))
  gespraech.frage = naechste?.feld ?? ''
  if (naechste) gespraech.gestellt[naechste.feld] = 1
  gespraech.zeilen.push({
    satz: naechste?.feld ?? schluss(gespraech),
  })
}

const schluss = ({ verstanden, zeilen }: Gespraech): string =>
  verstanden.length ? 'schluss_offen' : istLeer(zeilen) ? 'schluss_leer' : 'schluss'

const istLeer = (zeilen: Gespraech['zeilen']): boolean =>
  !zeilen.some((zeile) => 'text' in zeile && !willWeiter(zeile.text))

/** Nobody is asked what they have said already, here or in the profile; only the first question opens every talk. */
function zuFragen(zustand: Zustand, ich: string, { gestellt, verstanden }: Gespraech, frage: Frage): boolean {
  const { feld, dating } = frage
  if (gestellt[feld]) return false
  if (frage === FRAGEN[0]) return true
  const { angaben } = meinProfil(zustand, ich)
  if ((dating && !suchtLiebe(zustand, ich)) || verstanden.some((eines) => eines.feld === feld)) return false
  const [art, name = ''] = feld.split('.')
  if (art === 'notes') return gelerntesVon(zustand, ich).darf
  if (art === 'personality') return !angaben.personality?.[name as keyof typeof angaben.personality]
  const katalog = FELDER.find(({ key }) => key === feld)
  return !katalog || !wertVon(katalog, angaben)
}

/** What is said last about a field counts; interests add up. */
function dazu(bisher: readonly Verstanden[], neu: Verstanden): Verstanden[] {
  const schon = bisher.find(({ feld }) => feld === neu.feld)
  const beide = Array.isArray(schon?.wert) && Array.isArray(neu.wert)
  const wert = beide ? [...new Set([schon?.wert ?? [], neu.wert].flat() as string[])] : neu.wert
  return [...bisher.filter((eines) => eines !== schon), { feld: neu.feld, wert }]
}

function worte({ satz: name, wink }: { satz: string; wink?: boolean }, ich: Mitglied): string {
  const gesagt =
    (SAETZE[name] ?? FRAGEN.find(({ feld }) => feld === name)?.worte)?.() ?? satz(name)?.text(ich) ?? ''
  return wink ? mitWink(gesagt, ich) : gesagt
}
