import type { Schutz } from '../../src/rooms/typen'
import { eintrag } from '../../src/shell/eintrag'
import type { Einwilligung } from '../../src/texts/kennungen/einwilligungen'
import type { Raumfrage } from '../../src/texts/kennungen/raumfragen'
import type { Raumkategorie } from '../../src/texts/kennungen/raumkategorien'
import type { Privates } from '../../src/texts/kennungen/raumschutz'
import type { Thema as Themenname } from '../../src/texts/kennungen/themen'

export interface Thema {
  kategorie: Raumkategorie
  /** What its members tell there is for their eyes alone. */
  schutz?: Schutz
  /** It has rules that one agrees to first. */
  regeln?: true
  /** Not even friends learn who is in it; so it is with love and with all that is protected. */
  verschwiegen?: true
  fragen: readonly Raumfrage[]
  /** Further ones, for whoever likes to tell more. */
  tiefer?: readonly Raumfrage[]
}

const GESCHAEFT = {
  kategorie: 'business',
  regeln: true,
  tiefer: ['biz_branche', 'biz_biete', 'biz_suche'],
} as const

/** The topics in which members meet. A group of friends is none of them: nobody ticks it. */
export const THEMENTABELLE: Readonly<Record<Exclude<Themenname, 'freundesgruppe'>, Thema>> = {
  dating_fest: { kategorie: 'dating', fragen: ['fest_ziel', 'date_tempo'] },
  dating_locker: { kategorie: 'dating', fragen: ['locker_offen', 'date_tempo'] },
  langsam: { kategorie: 'dating', fragen: ['langsam_treffen'] },
  abenteuer: { kategorie: 'dating', schutz: 'intim', fragen: [] },
  neigungen: { kategorie: 'dating', schutz: 'intim', fragen: [] },
  freundschaft: {
    kategorie: 'freunde',
    fragen: ['freund_phase', 'freund_rahmen'],
    tiefer: ['freund_wann'],
  },
  gespraech: { kategorie: 'freunde', fragen: ['gespraech_themen'] },
  nachbarschaft: { kategorie: 'freunde', fragen: ['nachbar_umkreis', 'nachbar_hilfe'] },
  reisebegleitung: { kategorie: 'reisen', fragen: ['reise_art', 'reise_zeitraum'] },
  ferien: { kategorie: 'reisen', fragen: ['reise_art', 'reise_zeitraum'], tiefer: ['ferien_budget'] },
  roadtrip: { kategorie: 'reisen', fragen: ['roadtrip_fahrzeug'] },
  tagesausflug: { kategorie: 'reisen', fragen: ['ausflug_tempo', 'ausflug_anreise'] },
  camping: { kategorie: 'reisen', fragen: ['camping_komfort'] },
  unterwegs: { kategorie: 'reisen', fragen: ['unterwegs_mittel', 'unterwegs_takt'] },
  konzerte: { kategorie: 'kultur', fragen: ['konzert_platz', 'konzert_vorher'] },
  theater_kino: { kategorie: 'kultur', fragen: ['kultur_takt'] },
  veranstaltungen: { kategorie: 'kultur', fragen: ['kultur_takt'] },
  ausgang: { kategorie: 'kultur', fragen: ['ausgang_dauer', 'ausgang_budget'] },
  wandern: { kategorie: 'sport', fragen: ['wander_tempo', 'wander_strecke'] },
  velo: { kategorie: 'sport', fragen: ['velo_tempo', 'velo_distanz'] },
  toeff: { kategorie: 'sport', fragen: ['toeff_maschine', 'toeff_distanz'] },
  fitness: { kategorie: 'sport', fragen: ['fit_niveau', 'fit_tageszeit'] },
  sport: { kategorie: 'sport', fragen: ['sport_niveau', 'sport_suche'] },
  jassen: { kategorie: 'spiele', fragen: ['jass_niveau', 'jass_ort'] },
  brettspiele: { kategorie: 'spiele', fragen: ['spiel_niveau', 'spiel_dauer'] },
  gaming: { kategorie: 'spiele', fragen: ['gaming_plattform', 'gaming_stil'] },
  musik: { kategorie: 'spiele', fragen: ['musik_rolle'] },
  fotografie: { kategorie: 'spiele', fragen: ['kreativ_niveau', 'kreativ_treffen'] },
  garten_diy: { kategorie: 'spiele', fragen: ['kreativ_niveau', 'kreativ_treffen'] },
  hobby: { kategorie: 'spiele', fragen: ['kreativ_niveau', 'kreativ_treffen'] },
  familien: { kategorie: 'zusammen', fragen: ['familie_kinderalter', 'familie_anzahl'] },
  eltern: { kategorie: 'zusammen', fragen: ['eltern_suche'], tiefer: ['familie_kinderalter'] },
  paare: { kategorie: 'zusammen', verschwiegen: true, fragen: ['paare_phase', 'paare_treffen'] },
  senioren: { kategorie: 'zusammen', fragen: ['senioren_suche', 'senioren_tageszeit'] },
  essen: { kategorie: 'essen_trinken', fragen: ['essen_budget', 'essen_tageszeit'] },
  kochen: { kategorie: 'essen_trinken', fragen: ['koch_rolle', 'koch_niveau'] },
  hunde: { kategorie: 'tiere', fragen: ['hund_groesse', 'tier_treffen'], tiefer: ['tier_erfahrung'] },
  katzen: { kategorie: 'tiere', fragen: ['tier_treffen', 'tier_erfahrung'] },
  pferde: { kategorie: 'tiere', fragen: ['reit_niveau', 'pferd_rolle'] },
  kleintiere: { kategorie: 'tiere', fragen: ['tier_treffen', 'tier_erfahrung'] },
  tierschutz: { kategorie: 'tiere', fragen: ['tierschutz_hilfe', 'tierschutz_zeit'] },
  tiersitting: { kategorie: 'tiere', fragen: ['sitting_rolle', 'sitting_tierart'] },
  natur_tiere: { kategorie: 'tiere', fragen: ['natur_tempo', 'natur_tageszeit'] },
  wellness: { kategorie: 'wellness', fragen: ['wellness_ruhe', 'wellness_takt'] },
  gesundheit: {
    kategorie: 'gesundheit',
    schutz: 'gesundheit',
    fragen: ['ges_thema', 'ges_suche'],
    tiefer: ['ges_tempo', 'ges_barrierefrei', 'ges_treffen'],
  },
  gebildet: { kategorie: 'gesellschaft', fragen: ['gespraech_themen'] },
  sprachen: {
    kategorie: 'gesellschaft',
    fragen: ['tandem_biete', 'tandem_suche'],
    tiefer: ['sprach_niveau'],
  },
  gesellschaft_politik: { kategorie: 'gesellschaft', fragen: ['pol_ebene', 'pol_stil'] },
  recht_gesetz: { kategorie: 'gesellschaft', fragen: ['recht_thema', 'recht_hintergrund'] },
  ehrenamt: { kategorie: 'gesellschaft', fragen: ['ehrenamt_feld', 'ehrenamt_zeit'] },
  glaube: { kategorie: 'gesellschaft', fragen: ['glaube_austausch', 'glaube_offen'] },
  business_alle: {
    kategorie: 'business',
    regeln: true,
    fragen: ['biz_branche', 'biz_rolle', 'biz_ort'],
    tiefer: ['biz_groesse', 'biz_biete', 'biz_suche'],
  },
  business_gruender: { ...GESCHAEFT, fragen: ['gruender_phase', 'gruender_suche'] },
  business_kmu: { ...GESCHAEFT, fragen: ['kmu_themen'] },
  business_affiliate: { ...GESCHAEFT, fragen: ['aff_nische', 'aff_kanaele', 'aff_erfahrung'] },
  business_vertrieb: { ...GESCHAEFT, fragen: ['vert_erfahrung', 'vert_markt', 'vert_produkt'] },
  business_marketing: { ...GESCHAEFT, fragen: ['mkt_gebiet'] },
  business_fuehrung: { ...GESCHAEFT, fragen: ['fuehr_spanne', 'fuehr_themen'] },
  business_invest: { ...GESCHAEFT, fragen: ['inv_rolle', 'inv_ticket', 'inv_phase', 'inv_branchen'] },
  business_digital: { ...GESCHAEFT, fragen: ['dig_bereich'] },
  business_handwerk: { ...GESCHAEFT, fragen: ['hw_gewerk', 'hw_suche'] },
  business_immobilien: { ...GESCHAEFT, fragen: ['immo_bereich', 'immo_region'] },
  business_anwalt: { ...GESCHAEFT, fragen: ['recht_rolle', 'recht_gebiet'] },
  business_launch: {
    kategorie: 'business',
    schutz: 'vertraulich',
    regeln: true,
    fragen: ['launch_phase', 'launch_brauche', 'launch_biete'],
    tiefer: ['launch_zeitrahmen', 'launch_kapital', 'launch_vertraulich'],
  },
}

/** What is intimate warns first. */
export const warnt = ({ schutz }: Thema): boolean => schutz === 'intim'

export const themaVon = (raum: unknown): Thema | undefined => eintrag<Thema>(THEMENTABELLE, raum)

const EINWILLIGUNG: Partial<Record<Schutz, Einwilligung>> = { intim: 'sensibel', gesundheit: 'gesundheit' }

/** Nobody speaks in this room without this consent of the account's. */
export const einwilligungFuer = (raum: string): Einwilligung | undefined =>
  EINWILLIGUNG[themaVon(raum)?.schutz ?? 'vertraulich']

const PRIVATES: Partial<Record<Schutz, Privates>> = { intim: 'erotik', gesundheit: 'gesundheit' }

/** Of a private room others learn only when both want it, and then as no more than this. */
export const privatesIn = (raum: string): Privates | undefined =>
  PRIVATES[themaVon(raum)?.schutz ?? 'vertraulich']

/** Others may know the member from there. */
export function istOffen(raum: string): boolean {
  const thema = themaVon(raum)
  return thema !== undefined && !thema.schutz && !thema.verschwiegen && thema.kategorie !== 'dating'
}

const FREIZEIT: readonly Raumkategorie[] = [
  'reisen',
  'kultur',
  'sport',
  'spiele',
  'essen_trinken',
  'tiere',
  'wellness',
]

/** What somebody likes to do, rather than what they look for or need. */
export const istFreizeit = (raum: string): boolean =>
  istOffen(raum) && FREIZEIT.some((eine) => eine === themaVon(raum)?.kategorie)
