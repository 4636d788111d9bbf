import { NAMEN } from '@/shell/namen'
import type { GESCHUETZTE_ANGABEN, GEWICHTE, PRAEFERENZEN } from '../kennungen/praeferenzen'
import type { BEZIEHUNGSZIELE, INTERESSEN, WUENSCHE } from '../kennungen/profilauswahl'
import type { MitZeilen } from './mitZeilen'

type Option =
  | (typeof INTERESSEN | typeof BEZIEHUNGSZIELE | typeof WUENSCHE)[number]
  | (typeof PRAEFERENZEN | typeof GEWICHTE | typeof GESCHUETZTE_ANGABEN)[number]

export const k = {
  ...NAMEN,
  alter: 'Alter',
  groesse: 'Grösse',
  erscheinung: 'Erscheinung',
  beruf: 'Beruf',
  bildung: 'Bildung',
  kinderwunsch: 'Kinderwunsch',
  rauchen: 'Rauchen',
  alkohol: 'Alkohol',
  freizeit: 'Freizeit',
  naehe_freiraum: 'Nähe / Freiraum',
  beziehungsziel: 'Beziehungsziel',
  entfernung: 'Entfernung',
  sprache: 'Sprache',
  religion: 'Religion / Weltanschauung',
  orientierung: 'Sexuelle Orientierung',
  bedeutung_sexualitaet: 'Bedeutung von Sexualität',
  naehe_zaertlichkeit: 'Nähe und Zärtlichkeit',
  beduerfnis: 'Bedürfnisse',
  vorlieben: 'Vorlieben',
  grenzen: 'Grenzen',
  beziehungsmodell: 'Beziehungsmodell',
  partnerwuensche: 'Wünsche an andere',
  muss: 'muss passen',
  bevorzugt: 'bevorzugt',
  egal: 'egal',
  jassen: 'Kartenspielen',
  brettspiele: 'Brettspiele',
  velo: 'Fahrrad',
  theater: 'Theater',
  festival: 'Festivals',
  fotografie: 'Fotografie',
  garten: 'Garten',
  handwerk: 'Handwerk',
  tanzen: 'Tanzen',
  schwimmen: 'Schwimmen',
  laufen: 'Laufen',
  yoga: 'Yoga',
  ehrenamt: 'Ehrenamt',
  sprachen: 'Sprachen',
  erlebnis: 'Erleben',
  gruppe: 'Mit wem',
  zeit: 'Zeit',
  tiefe: 'Tiefer gehen',
  raum: 'Raum',
} satisfies MitZeilen<Option>
