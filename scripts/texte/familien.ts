import { BILD_MELDEGRUENDE } from '../../src/shell/fragen/meldegruende'
import { FLUESSE } from '../../src/shell/wibo/typen'
import { AVATAR } from '../../src/texts/kennungen/avatar'
import { KATEGORIEN, WEITERE_KATEGORIEN } from '../../src/texts/kennungen/benachrichtigungen'
import { BETRIEBSKATEGORIEN, HAUPTSPARTEN, PREISEINHEITEN } from '../../src/texts/kennungen/betriebe'
import { BEWEGUNGEN } from '../../src/texts/kennungen/bewegungen'
import { GLOCKE } from '../../src/texts/kennungen/glocke'
import { HEUTE } from '../../src/texts/kennungen/heute'
import { KACHELN } from '../../src/texts/kennungen/kacheln'
import { LAENDER } from '../../src/texts/kennungen/laender'
import { LUST } from '../../src/texts/kennungen/lust'
import { GESCHUETZTE_ANGABEN, GEWICHTE, PRAEFERENZEN } from '../../src/texts/kennungen/praeferenzen'
import {
  BEZIEHUNGSZIELE,
  GRUPPENGROESSEN,
  HAEUFIGKEITEN,
  INTERESSEN,
  WUENSCHE,
  ZEITEN,
} from '../../src/texts/kennungen/profilauswahl'
import { FRUEHERE_PROFILSAETZE, PROFILSAETZE } from '../../src/texts/kennungen/profilsaetze'
import { RAUMFRAGEN } from '../../src/texts/kennungen/raumfragen'
import { RAUMKATEGORIEN } from '../../src/texts/kennungen/raumkategorien'
import { RAUMOPTIONEN } from '../../src/texts/kennungen/raumoptionen'
import { KRISENLINIEN, PRIVATES } from '../../src/texts/kennungen/raumschutz'
import { STERNZEICHEN } from '../../src/texts/kennungen/sternzeichen'
import { TARNNAMEN } from '../../src/texts/kennungen/tarnnamen'
import { TEAMROLLEN } from '../../src/texts/kennungen/teamrollen'
import { DISKRET, THEMEN } from '../../src/texts/kennungen/themen'
import { TIEFERE_FRAGEN } from '../../src/texts/kennungen/tiefereFragen'
import { WUNSCHWAHL } from '../../src/texts/kennungen/wunschwahl'

/** Keys that the code puts together from this beginning and each of these ids. */
const FAMILIEN: [anfang: string, kennungen: readonly string[]][] = [
  ['anon.', TARNNAMEN],
  ['arolle.', TEAMROLLEN],
  ['ew.grund_', BILD_MELDEGRUENDE],
  ['ew.pk_', BETRIEBSKATEGORIEN],
  ['gruppe.', GRUPPENGROESSEN],
  ['k.', [...INTERESSEN, ...BEZIEHUNGSZIELE, ...WUENSCHE]],
  ['k.', [...PRAEFERENZEN, ...GEWICHTE, ...GESCHUETZTE_ANGABEN]],
  ['heute.k_', Object.keys(HEUTE)],
  ['ka.bw_', BEWEGUNGEN],
  ['ka.av_k_', Object.keys(AVATAR)],
  ...Object.entries(AVATAR).map(([teil, wahl]): [string, readonly string[]] => [`ka.av_o_${teil}_`, wahl]),
  ['kat.', RAUMKATEGORIEN],
  ['land.', LAENDER],
  ['lust.', LUST],
  ['oft.', HAEUFIGKEITEN],
  ['partner.hs.', HAUPTSPARTEN],
  ['partner.kat.', BETRIEBSKATEGORIEN],
  ['partnerkarte.preis_', PREISEINHEITEN],
  ['profil.p_', [...PROFILSAETZE, ...FRUEHERE_PROFILSAETZE]],
  ['push.k_', [...KATEGORIEN, ...WEITERE_KATEGORIEN]],
  ['raum.', THEMEN],
  ['rf.', Object.keys(RAUMFRAGEN)],
  ...Object.entries(RAUMOPTIONEN).map(([liste, wahl]): [string, readonly string[]] => [
    `rfo.${liste}.`,
    wahl,
  ]),
  ['rk.', DISKRET],
  ['rm.art_', PRIVATES],
  ['rs.krise_', KRISENLINIEN],
  ['sz.', STERNZEICHEN],
  ['tf.', Object.keys(TIEFERE_FRAGEN)],
  ...Object.entries(TIEFERE_FRAGEN).map(([frage, { optionen }]): [string, readonly string[]] => [
    `tfo.${frage}.`,
    optionen,
  ]),
  ['ui.b_', GLOCKE],
  ['ui.nf_', KACHELN],
  ['verstehen.i_', INTERESSEN],
  ['wahl.', WUNSCHWAHL],
  ['wibo.w_', FLUESSE],
  ['zeit.', ZEITEN],
]

/** The keys whose id a member could meet without a text for it. */
export const familienluecken = (deutsch: ReadonlyMap<string, string>): string[] =>
  FAMILIEN.flatMap(([anfang, kennungen]) => kennungen.map((kennung) => anfang + kennung)).filter(
    (schluessel) => !deutsch.has(schluessel),
  )
