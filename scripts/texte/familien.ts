import { STICKER } from '../../backend/media/stickerListe'
import { FELDER, fragenname } from '../../src/profile/felder/felder'
import { BILD_MELDEGRUENDE } from '../../src/shell/fragen/meldegruende'
import { FLUESSE } from '../../src/shell/wibo/typen'
import { AVATAR, STILE } from '../../src/texts/kennungen/avatar'
import { BEFINDEN_VORGABE } from '../../src/texts/kennungen/befinden'
import { KATEGORIEN, WEITERE_KATEGORIEN } from '../../src/texts/kennungen/benachrichtigungen'
import {
  BETRIEBSKATEGORIEN,
  BETRIEBSSTUFEN,
  HAUPTSPARTEN,
  PREISEINHEITEN,
} from '../../src/texts/kennungen/betriebe'
import { BEWEGUNGEN } from '../../src/texts/kennungen/bewegungen'
import { FREIGABEDAUERN, FREIGABEMODI } from '../../src/texts/kennungen/freigabe'
import { GLOCKE } from '../../src/texts/kennungen/glocke'
import { HEUTE } from '../../src/texts/kennungen/heute'
import { KACHELN } from '../../src/texts/kennungen/kacheln'
import { LAENDER } from '../../src/texts/kennungen/laender'
import { LUST } from '../../src/texts/kennungen/lust'
import { PIMO_EMOJIS } from '../../src/texts/kennungen/pimoEmojis'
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
  ['bf.v_', Object.keys(BEFINDEN_VORGABE)],
  ['cst.', Object.keys(STICKER)],
  ['ew.grund_', BILD_MELDEGRUENDE],
  ['ew.pk_', BETRIEBSKATEGORIEN],
  ['f.', FELDER.map((feld) => `${fragenname(feld)}_q`)],
  ['gruppe.', GRUPPENGROESSEN],
  ['k.', [...INTERESSEN, ...BEZIEHUNGSZIELE, ...WUENSCHE]],
  ['k.', [...PRAEFERENZEN, ...GEWICHTE, ...GESCHUETZTE_ANGABEN]],
  ['heute.k_', Object.keys(HEUTE)],
  ['ka.bw_', BEWEGUNGEN],
  ['ka.av_k_', Object.keys(AVATAR)],
  ['ka.av_stil_', STILE],
  ['ka.d_', FREIGABEDAUERN],
  ['ka.m_', FREIGABEMODI],
  ...Object.entries(AVATAR).map(([teil, wahl]): [string, readonly string[]] => [`ka.av_o_${teil}_`, wahl]),
  ['kat.', RAUMKATEGORIEN],
  ['land.', LAENDER],
  ['lust.', LUST],
  ['oft.', HAEUFIGKEITEN],
  ['partner.hs.', HAUPTSPARTEN],
  ['partner.kat.', BETRIEBSKATEGORIEN],
  ['partnerkarte.preis_', PREISEINHEITEN],
  ['pg.st_', BETRIEBSSTUFEN],
  ['pimo_emoji.', Object.keys(PIMO_EMOJIS).map((id) => id.replace('pimo_', ''))],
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
  ['ui.s', ['1', '2', '3', '4', '5']],
  ['verstehen.i_', INTERESSEN],
  ['wahl.', WUNSCHWAHL],
  ['wibo.w_', FLUESSE],
  ['zeit.', ZEITEN],
]

/** Whether this table knows what the code puts together: else a text could be missing, and nobody would hear of it. */
export const inFamilie = (anfang: string): boolean =>
  anfang !== '' && FAMILIEN.some(([bekannt]) => bekannt.startsWith(anfang))

/** The keys whose id a member could meet without a text for it. */
export const familienluecken = (deutsch: ReadonlyMap<string, string>): string[] =>
  FAMILIEN.flatMap(([anfang, kennungen]) => kennungen.map((kennung) => anfang + kennung)).filter(
    (schluessel) => !deutsch.has(schluessel),
  )
