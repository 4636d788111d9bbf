import { FELDER } from '../../src/profile/felder/felder'
import { wertVon } from '../../src/profile/felder/feldwert'
import { FRAGEBOGEN_FERTIG } from '../../src/profile/fragebogen'
import { ANTWORT_MAX, BIO_MAX, SAETZE_MAX, SATZ_MAX } from '../../src/profile/grenzen'
import type { ProfilAenderung, ProfilAngaben } from '../../src/profile/typen'
import { eintrag } from '../../src/shell/eintrag'
import { FRUEHERE_PROFILSAETZE, PROFILSAETZE } from '../../src/texts/kennungen/profilsaetze'
import { TIEFERE_FRAGEN } from '../../src/texts/kennungen/tiefereFragen'
import { Abweisung } from '../Abweisung'
import { t } from '../texte'
import { LISTEN } from './listen'

type Pruefung = (wert: unknown) => boolean

const text =
  (max: number): Pruefung =>
  (wert) =>
    typeof wert === 'string' && wert.length <= max

const ganzzahl =
  (min: number, max: number): Pruefung =>
  (wert) =>
    Number.isInteger(wert) && Number(wert) >= min && Number(wert) <= max

const eines =
  (...werte: readonly unknown[]): Pruefung =>
  (wert) =>
    werte.includes(wert)

const liste =
  (jeder: Pruefung, max = Infinity): Pruefung =>
  (wert) =>
    Array.isArray(wert) && wert.length <= max && new Set(wert).size === wert.length && wert.every(jeder)

const oderNichts =
  (pruefung: Pruefung): Pruefung =>
  (wert) =>
    wert === null || pruefung(wert)

/** An object with no other fields than these, and with those that are needed. */
const objekt =
  (felder: Record<string, Pruefung>, noetig: readonly string[] = []): Pruefung =>
  (wert) =>
    typeof wert === 'object' &&
    wert !== null &&
    !Array.isArray(wert) &&
    noetig.every((name) => name in wert) &&
    Object.entries(wert).every(([name, inhalt]) => eintrag(felder, name)?.(inhalt))

const SCHALTER = eines(true, false, 0, 1)
const SKALA = ganzzahl(1, 5)

const WEITERE: Record<string, Pruefung> = {
  tiefer: objekt(
    Object.fromEntries(
      Object.entries(TIEFERE_FRAGEN).map(([frage, { max, optionen }]) => {
        const option = eines(...optionen)
        const antwort = {
          w: max === 1 ? option : liste(option, max),
          t: text(ANTWORT_MAX),
          s: eines('matching', 'profil'),
        }
        return [frage, oderNichts(objekt(antwort, ['w']))]
      }),
    ),
  ),
  personality: objekt({
    introvertiert_extrovertiert: SKALA,
    spontan_planend: SKALA,
    ruhig_lebhaft: SKALA,
    humor: SKALA,
    romantik: SKALA,
    direkt: SKALA,
    naehe: SKALA,
    freiraum: SKALA,
    comm_style: eines('persoenlich', 'telefon', 'nachrichten'),
    conflict_style: eines('ansprechen', 'abwarten', 'abstand'),
  }),
  prompts: liste(
    objekt({ k: eines(...PROFILSAETZE, ...FRUEHERE_PROFILSAETZE), t: text(SATZ_MAX) }, ['k', 't']),
    SAETZE_MAX,
  ),
  bio: oderNichts(text(BIO_MAX)),
  onboarding_step: ganzzahl(0, FRAGEBOGEN_FERTIG),
  einfache_ansicht: oderNichts(eines(true, false)),
  read_receipts: SCHALTER,
  geburtstag_freunden: SCHALTER,
  zodiac_visible: SCHALTER,
  tippt_zeigen: SCHALTER,
  online_zeigen: SCHALTER,
  gemeinsame_freunde_zeigen: SCHALTER,
  link_vorschau: SCHALTER,
}

/** A field of the catalogue takes its choices, and what it held before they changed. */
function feldPruefung(key: string, profil: ProfilAngaben): Pruefung | undefined {
  const feld = FELDER.find((eines) => eines.key === key)
  if (!feld) return undefined
  const { typ, min = 0, max, quelle = '', optionen = [] } = feld
  if (typ === 'zahl') return oderNichts(ganzzahl(min, max ?? Infinity))
  const einer = eines(
    ...optionen.map(([wert]) => wert),
    ...(eintrag(LISTEN, key === 'top_interests' ? 'interessen' : quelle) ?? []),
    ...[wertVon(feld, profil)].flat(),
  )
  return typ === 'einzel' ? oderNichts(einer) : liste(einer, max)
}

/** The fields that a call changes, or a refusal when it names one that it may not, or a wrong value. */
export function aenderungLesen(felder: Record<string, unknown>, profil: ProfilAngaben): ProfilAenderung {
  for (const [key, wert] of Object.entries(felder)) {
    const passt = eintrag(WEITERE, key) ?? feldPruefung(key, profil)
    if (!passt?.(wert))
      throw new Abweisung(400, t('abw.angabe_speichern', 'Diese Angabe können wir so nicht speichern.'), {
        feld: key,
      })
  }
  return felder
}
