import type { Anbieter } from '../../src/auth/beitritt/typen'
import type {
  Angemeldet,
  Bestaetigt,
  ErgaenzungGesendet,
  Kontoangebot,
  NeuesGeraet,
  NummerBestaetigt,
  TelefonStand,
} from '../../src/auth/typen'
import type { Anrufliste, GruppeAnrufInfo } from '../../src/calls/typen'
import type { TeilenEntwurf } from '../../src/chats/teilen/typen'
import type { GeoeffneteEmpfehlung } from '../../src/chats/typen'
import type { ChatTreffer, ChatVerlauf } from '../../src/chats/verlauf/typen'
import type { Posteingang } from '../../src/chats/zeile/typen'
import type { FuerDich } from '../../src/discover/typen'
import type { Kurzvideo, KurzvideoGeteilt, Kurzvideoseite, VideosVon } from '../../src/discover/videos/typen'
import type { Erlebnis, Erlebnisliste } from '../../src/experiences/typen'
import type { Freundschaften, Freundschaftsperson, Kontakt } from '../../src/friends/typen'
import type { EinrichtungStand, Gespraechsstand } from '../../src/pimo/typen'
import type { Gesichert, Sitzung } from '../../src/profile/konto/typen'
import type { FirmenlogoStand, ProfilDaten, ProfilFoto, VerifikationStand } from '../../src/profile/typen'
import type { WettbewerbStand } from '../../src/promoter/bereich/typen'
import type { Feedlink } from '../../src/promoter/kalender/typen'
import type { Kundenraeume, Kundenraum, Raumchat } from '../../src/rooms/typen'
import type { Me } from '../../src/shell/typen'
import { FAECHER } from '../../src/stories/beitraege/faecher'
import type { Beitraege, RingEintrag, Story, StoryGeteilt, Storygruppen } from '../../src/stories/typen'

/**
 * What this back end gives beyond the contract with the app. To the app each of it is a gift: without it every screen
 * still works, if plainer or slower. So the compiler lets only fields stand here that may be missing.
 */

/** Of calls. That a back end knows them it says in each reply (`X-Velun-Kennt`). */
export const KOPFZEILEN = ['X-Velun-Vorgang', 'X-Velun-Abwesend', 'X-Velun-Geraet']

/** In a call's address: those by which a chat comes in parts, and a small picture with all that lies over it. */
export const ABFRAGEN = ['seite', 'vor', 'um', 'hinter', 'stand', 'ungesehen', 'daneben', 'fertig']

/** In a call's body: the name by which what is sent counts once. */
export const FELDER = ['versand']

export const ROUTEN: ReadonlySet<string> = new Set([
  'POST /buendel',

  // Signing in, the account, the profile and what reaches members by itself
  'POST /auth/geraet-anfrage/zurueck',
  'POST /auth/telefon/zweitschritt/code',
  'POST /auth/telefon/zweitschritt/nein',
  'POST /me/konto-zusammenfuehren/code',
  'GET /me/geraet-schluessel',
  'GET /me/loeschung',
  'GET /me/push/neue',

  // Chats, friends and media
  'GET /me/chats/:id/erlebnisse',
  'POST /me/chats/:id/dokument',
  'GET /me/raumchats/:raum/erlebnisse',
  'POST /me/raumchats/:raum/dokument',
  'GET /me/posteingang/schloss',
  'POST /me/posteingang/schloss',
  'POST /me/posteingang/schloss/oeffnen',

  // Discover, stories, Pimo and the map
  'GET /me/fuer-dich/:user',
  'GET /kurzvideos/:id/link',
  'DELETE /me/kurzvideos/versand/:versand',
  'GET /stories/:id/link',
  'GET /stories/album/:id',
  'GET /me/stories/:id',
  'POST /me/beitraege/pin',
  'POST /me/beitraege/pin/oeffnen',
  'GET /karte/kachel/info',
  'GET /me/raeume/radar',
  'PUT /me/raeume/radar',
  'GET /me/karte/freigabe',

  // Promoters
  'DELETE /me/einlader',

  // Calls, rooms, experiences and partner businesses
  'GET /me/gruppenanrufe',
  'GET /me/austritt',
])

const VERLAUF = felder<ChatVerlauf>(
  'anderer.foto',
  'anderer.name',
  'anderer.user',
  'darf_snap',
  'entfernt',
  'fixiert.beilage',
  'fixiert.empfehlung',
  'frueher',
  'geaendert',
  'gesperrt',
  'nachrichten.antwort.beilage',
  'nachrichten.antwort.empfehlung',
  'nachrichten.antwort.id',
  'nachrichten.aus_album',
  'nachrichten.medium.worte',
  'nachrichten.versand',
  'spaeter',
  'stand',
)

const RAUMCHAT = felder<Raumchat>(
  'bearbeitungen',
  'entfernt',
  'frueher',
  'geaendert',
  'gesperrt',
  'haken',
  'nachrichten.antwort.beilage',
  'nachrichten.antwort.empfehlung',
  'nachrichten.aus_album',
  'nachrichten.medium.worte',
  'nachrichten.versand',
  'spaeter',
  'stand',
)

/** By the route, each field with its way through the record. */
export const ZUGABEN: Readonly<Record<string, readonly string[]>> = {
  // Signing in, the account, the profile and what reaches members by itself
  'POST /auth/verify': felder<Angemeldet>('bekannt'),
  'POST /auth/telefon/bestaetigen': felder<Bestaetigt>('zweit_wege', 'vorname_noetig', 'viele_versuche'),
  'POST /auth/telefon/zweitschritt': felder<Bestaetigt>(
    ...(['neu', 'anmelde_token', 'email_noetig', 'email_maskiert'] as const),
    ...(['zweit_token', 'zweit_wege', 'vorname_noetig'] as const),
  ),
  'POST /auth/telefon/whatsapp-auftrag/stand': felder<Bestaetigt>(
    'zweit_wege',
    'vorname_noetig',
    'viele_versuche',
  ),
  'GET /auth/sozial/anbieter': felder<Anbieter>('nonce'),
  'GET /me/geraet-anfragen': felder<{ anfragen: NeuesGeraet[] }>('anfragen.nur_code'),
  'GET /me': felder<Me>('promoter_offen'),
  'GET /me/sessions': felder<Sitzung[]>('diese'),
  'GET /me/profil': felder<ProfilDaten>('city'),
  'PUT /me/profil': felder<ProfilDaten>('city'),
  'GET /me/einrichtung': felder<EinrichtungStand>('schritte.wartet'),
  'GET /me/fotos': felder<ProfilFoto[]>('stand'),
  'POST /me/fotos': felder<ProfilFoto>('stand'),
  'GET /me/verifikation': felder<VerifikationStand>('in_pruefung'),
  'GET /me/firmenlogo': felder<FirmenlogoStand>('in_pruefung'),
  'POST /me/firmenlogo': felder<FirmenlogoStand>('in_pruefung'),
  'DELETE /me/firmenlogo': felder<FirmenlogoStand>('in_pruefung'),
  'GET /me/telefon': felder<TelefonStand>('entfernen'),
  'POST /me/telefon': felder<TelefonStand>('entfernen'),
  'DELETE /me/telefon': felder<TelefonStand>('entfernen'),
  'POST /me/telefon/bestaetigen': felder<NummerBestaetigt>(
    'zusammenfuehren.nochmal',
    'zusammenfuehren.vorname_noetig',
  ),
  'POST /me/telefon/whatsapp-auftrag/stand': felder<NummerBestaetigt>(
    'zusammenfuehren.nochmal',
    'zusammenfuehren.vorname_noetig',
  ),
  'POST /me/konto-frage/:id/code': felder<Kontoangebot>('nochmal'),
  'POST /me/konto-sichern': felder<Gesichert>('zusammenfuehren.nochmal'),
  'POST /me/vervollstaendigen': felder<ErgaenzungGesendet>('zusammenfuehren.nochmal'),

  // Chats, friends and media
  'GET /me/posteingang': felder<Posteingang>(
    'einstieg',
    'chats.beendet',
    'chats.darf_snap',
    'chats.erst_selfie',
    'chats.geleert',
    'chats.stumm_bis',
    'chats.letzte.beilage',
    'chats.letzte.empfehlung',
    'chats.letzte.geloescht',
  ),
  'GET /me/chats/:id': VERLAUF,
  'GET /me/chats/:id{anf_[^/]+}': VERLAUF,
  'GET /me/chats/:id/suche': felder<ChatTreffer>('treffer.beilage'),
  'GET /me/teilen/:id': felder<TeilenEntwurf>('ziele.snap'),
  'POST /me/empfehlungen/:nachricht/oeffnen': felder<GeoeffneteEmpfehlung>('bekannt'),

  // Discover, stories, Pimo and the map
  'GET /me/fuer-dich': felder<FuerDich>('vorschlaege.anvertraut', 'mag_dich.anvertraut'),
  'GET /kurzvideos/feed': felder<Kurzvideoseite>('videos.link', 'videos.anteil'),
  'GET /kurzvideos/von/:user': felder<VideosVon>('videos.link', 'videos.anteil'),
  'GET /kurzvideos/:id': felder<Kurzvideo>('link', 'anteil'),
  'GET /me/kurzvideos': felder<Kurzvideo>('link', 'anteil'),
  'POST /me/kurzvideos': felder<KurzvideoGeteilt>('id'),
  'GET /me/freundschaften': felder<Freundschaften>('freunde.darf_snap', 'freunde.serie'),
  'GET /me/freundschaften/:id': felder<Freundschaftsperson>('darf_snap'),
  'GET /me/kontakt/:id': felder<Kontakt>('erst_selfie'),
  'POST /me/pimo/gespraech': felder<Gespraechsstand>('frage', 'leer'),
  'POST /me/pimo/gespraech/antwort': felder<Gespraechsstand>('frage', 'leer'),
  'GET /stories/ring': felder<RingEintrag>('stumm'),
  'GET /stories/von/:id': felder<Story>('width', 'height', 'link', 'von', 'anonym'),
  'GET /me/stories': felder<Story>('width', 'height', 'link', 'gruppe'),
  'POST /me/stories': felder<StoryGeteilt>('id'),
  'GET /me/stories/gruppen': felder<Storygruppen>('anonym'),
  'GET /me/beitraege': FAECHER.flatMap((fach) =>
    felder<Beitraege>(`${fach}.sichtbarkeit`, `${fach}.gruppe`, `${fach}.link`),
  ),

  // Calls, rooms, experiences and partner businesses
  'GET /me/anrufliste': felder<Anrufliste>('anrufe.gruppe_id', 'anrufe.erst_selfie', 'anrufe.beendet'),
  'GET /me/gratis-chat/gruppen/:id/anruf': felder<GruppeAnrufInfo>('laeuft.gruppe', 'laeuft.von_name'),
  'GET /me/kunden-raeume': felder<Kundenraeume>('meine.geschuetzt', 'offen.geschuetzt'),
  'GET /me/kunden-raeume/:nummer': felder<Kundenraum>(
    'archiviert',
    'eigene_events',
    'leute.foto',
    'verlassbar',
  ),
  'GET /me/erlebnisse': felder<Erlebnisliste>(
    'erlebnisse.privat',
    'erlebnisse.bewertet',
    'erlebnisse.sicher.gemailt',
  ),
  'GET /me/erlebnisse/:id': felder<Erlebnis>('privat', 'bewertet', 'sicher.gemailt'),
  'POST /me/erlebnisse/:id/teilnehmen': felder<Erlebnis>('privat', 'bewertet', 'sicher.gemailt'),
  'GET /me/erlebnisse/:id/chat': [
    ...RAUMCHAT,
    ...felder<Raumchat>(
      'ich',
      'leute',
      'nachrichten.antwort',
      'nachrichten.bearbeitet',
      'nachrichten.beilage',
      'nachrichten.erwaehnt',
      'nachrichten.erwaehnt_mich',
      'nachrichten.geloescht',
      'nachrichten.weitergeleitet',
      'nachrichten.wer',
      'timer',
    ),
  ],
  'GET /me/raumchats/:raum': RAUMCHAT,

  // Promoters
  'GET /promoter/wettbewerb': felder<WettbewerbStand>('ab', 'einschreiben_bis'),
  'POST /promoter/kalender/feed': felder<Feedlink>('url'),
}

/** Not additions, but the changes whose reply the app reads; to all others nothing need be answered. */
export const GELESEN: ReadonlySet<string> = new Set([
  // Signing in, the account, the profile and what reaches members by itself
  'POST /auth/telefon/code',
  'POST /auth/telefon/bestaetigen',
  'POST /auth/telefon/zweitschritt',
  'POST /auth/telefon/registrieren',
  'POST /auth/telefon/whatsapp-auftrag',
  'POST /auth/telefon/whatsapp-auftrag/stand',
  'POST /auth/verify',
  'POST /auth/login',
  'POST /auth/login-code',
  'POST /auth/passwort-neu',
  'POST /auth/sozial/google',
  'POST /auth/sozial/apple',
  'POST /auth/sozial/abschliessen',
  'POST /auth/geraet-anfrage',
  'POST /auth/geraet-anfrage/stand',
  'POST /auth/geraet-anfrage/code',
  'POST /auth/geraet-login',
  'POST /auth/einmal-link',
  'POST /me/geraet-anfragen/:id',
  'POST /me/geraet-schluessel',
  'POST /me/geraete/qr/pruefen',
  'POST /me/telefon',
  'DELETE /me/telefon',
  'POST /me/telefon/bestaetigen',
  'POST /me/telefon/whatsapp-auftrag',
  'POST /me/telefon/whatsapp-auftrag/stand',
  'POST /me/telefon-findbar',
  'POST /me/konto-frage/:id/code',
  'POST /me/konto-zusammenfuehren',
  'POST /me/konto-sichern',
  'POST /me/vervollstaendigen',
  'POST /me/konten/:id/wechseln',
  'PUT /me/profil',
  'PUT /me/tiefer',
  'PUT /me/raum-matching',
  'PUT /me/anzeigename',
  'PUT /me/befinden',
  'PUT /me/benutzername',
  'PUT /me/benutzername/auffindbar',
  'PUT /me/freundschaften/findbar',
  'POST /me/fotos',
  'PUT /me/fotos/:id/ausschnitt',
  'POST /me/firmenlogo',
  'DELETE /me/firmenlogo',
  'POST /me/verifikation/geste',
  'POST /me/verifikation/selfie',
  'POST /me/pimo/foto/:id/feedback',
  'POST /me/pimo/bio/vorschlaege',
  'POST /me/pimo/bio/check',
  'POST /me/pimo/transkript',
  'PUT /me/darstellung',
  'POST /me/darstellung/bild',
  'DELETE /me/darstellung/bild',
  'PUT /me/push/einstellungen',
  'POST /me/benachrichtigungen/:id/oeffnen',
  'POST /me/hinweise/raum',

  // Chats, friends and media
  'POST /me/chats/:id/medium',
  'POST /me/chats/:id/coach',
  'POST /me/chats/:id/treffen-teilen',
  'POST /me/chats/:id/quiz',
  'POST /me/chats/:id/quiz/antworten',
  'POST /me/direkt-anfrage/:id/annehmen',
  'PATCH /me/nachrichten/:nachricht',
  'POST /me/nachrichten/:nachricht/reaktion',
  'POST /me/nachrichten/:nachricht/markieren',
  'POST /me/nachrichten/:nachricht/fixieren',
  'POST /me/nachrichten/:nachricht/uebersetzen',
  'POST /me/nachrichten/:nachricht/abschrift',
  'POST /me/nachrichten/:id/weiterleiten',
  'POST /me/empfehlungen/:nachricht/oeffnen',
  'POST /me/chat-umfragen/:id/stimme',
  'POST /me/chat-dokumente/:id/link',
  'POST /me/chat-listen',
  'POST /me/teilen',
  'POST /me/teilen/:id/senden',
  'PUT /me/chat-aussehen',
  'PUT /me/darstellung',
  'POST /me/darstellung/bild',
  'DELETE /me/darstellung/bild',
  'POST /me/chatmedien/:id/gesehen',
  'POST /me/chatmedien/:id/aufdecken',
  'POST /me/chatmedien/:id/melden',
  'POST /me/snaps/serien/:id/retten',

  // Discover, stories, Pimo and the map
  'POST /me/wischen',
  'POST /profile/:user/doppelherz-vorschlaege',
  'PUT /me/heute',
  'PUT /me/praeferenzen',
  'PUT /me/geschuetzt',
  'POST /me/melden',
  'POST /me/kurzvideos',
  'POST /kurzvideos/:id/herz',
  'POST /kurzvideos/:id/kommentare',
  'POST /me/stories',
  'POST /stories/:id/antwort',
  'POST /stories/:id/melden',
  'PUT /me/status/stumm/:id',
  'POST /me/kamera/senden',
  'POST /me/avatar/erzeugen',
  'POST /me/avatar/uebernehmen',
  'POST /me/avatar/aendern',
  'POST /me/avatar/zurueck',
  'POST /me/avatar/aktivieren',
  'DELETE /me/avatar',
  'DELETE /me/avatar/einwilligung',
  'PUT /me/pimo/stimme',
  'POST /me/pimo/gespraech',
  'POST /me/pimo/gespraech/antwort',
  'POST /me/pimo/gespraech/bestaetigen',
  'POST /me/pimo/planen',
  'POST /me/pimo/planen/bestaetigen',
  'POST /me/pimo-faden/frage',
  'POST /me/pimo-faden/aktion',
  'POST /me/support',
  'POST /me/support/aktion',
  'POST /me/tagesfrage',
  'DELETE /me/lernen',
  'POST /me/freundschaften/anfrage',
  'POST /me/freundschaften/anfragen-alle',
  'POST /me/freundschaften/:id/chat',
  'POST /me/kontakte/abgleich',
  'POST /me/kontakte/finden',
  'POST /me/kontakte/nachricht',
  'POST /me/gratis-chat/team/:id/chat',

  // Calls, rooms, experiences and partner businesses
  'POST /me/chats/:id/anruf',
  'POST /me/freundschaften/:id/anruf',
  'POST /me/anrufe/:id/annehmen',
  'POST /me/anrufe/:id/gruppe',
  'POST /me/gruppenanrufe/:id/beitreten',
  'POST /me/gruppenanrufe/:id/einladen',
  'POST /me/gratis-chat/gruppen/:id/anruf',
  'POST /me/anruf-links',
  'POST /me/raumchats/:raum/reaktion',
  'POST /me/direkt-anfrage',
  'PUT /me/absicht',
  'PUT /me/absicht/nachfrage',
  'PUT /me/lust',
  'POST /me/bio-aktuell/passt',
  'PUT /me/interessen-zeigen',
  'PUT /me/partner-angebote',
  'PUT /me/partner-angebote/raum',
  'PUT /me/erlebnis-meldung/raum',
  'POST /me/kunden-raeume',
  'PUT /me/kunden-raeume/:nummer/kanal',
  'POST /me/kunden-raeume/:nummer/einladung/neu',
  'POST /me/anlaesse/:id/festlegen',
  'POST /me/erlebnisse',
  'POST /me/erlebnisse/:id/teilnehmen',
  'POST /me/erlebnisse/:id/bewertung',
  'PUT /me/erlebnisse/:id/merken',
  'PUT /me/erlebnisse/:id/mitfahrt',
  'POST /me/erlebnisse/:id/einladen',
  'POST /me/erlebnisse/:id/einladungslink/neu',
  'POST /me/erlebnisse/:id/route/partner',
  'POST /me/erlebnisse/:id/album',
  'POST /me/erlebnisse/:id/chat',
  'POST /me/erlebnisse/:id/chat/reaktion',
  'POST /me/erlebnis-kalender-abo',
  'POST /me/routen',
  'POST /partner/entlang',
  'POST /me/checkin/:token',

  // Promoters
  'POST /me/einstieg/wahl',
  'POST /me/einstieg/schritt',
  'POST /me/einlader',
  'PUT /me/rolle/pause',
  'POST /promoter/kalender/feed',
  'POST /virus/wettbewerb/stimme',
  'POST /me/partner-verbindung',
  'DELETE /me/partner-verbindung',
  'POST /me/partner-verbindung/einmal-link',
])

/** The standard has an empty id. */
const FARBWAHL = [
  'optionen.akzente',
  'optionen.farben',
  'optionen.hintergruende',
  'farben',
  'hintergruende',
].map((liste) => `${liste}.id`)

/** What is always there, also when it is empty: the app tells that from a field that is missing. */
export const IMMER: Readonly<Record<string, readonly string[]>> = {
  'GET /me': ['einfache_ansicht'],

  // Chats, friends and media
  'GET /me/darstellung': FARBWAHL,
  'PUT /me/darstellung': FARBWAHL,
  'POST /me/darstellung/bild': FARBWAHL,
  'DELETE /me/darstellung/bild': FARBWAHL,
  'GET /me/chat-aussehen': FARBWAHL,
  'PUT /me/chat-aussehen': FARBWAHL,

  // Discover, stories, Pimo and the map
  'GET /me/fuer-dich': ['vorschlaege', 'mag_dich'].flatMap((liste) => [
    `${liste}.fotos`,
    `${liste}.interessen`,
  ]),
  // Nobody was there whom one could ask again: that is not the same as asking everybody.
  'GET /me/erlebnisse/:id/wieder': ['einladen'],
  // A member without a relation to it.
  'GET /me/erlebnisse': ['erlebnisse.ich'],
  'GET /me/erlebnisse/:id': ['ich'],
  'POST /me/erlebnisse/:id/teilnehmen': ['ich'],
  'GET /partner/:id': ['fotos', 'leistungen'],
  'GET /me/freundschaften': ['freunde', 'anfragen', 'gesendet'],
  'GET /me/support': ['verlauf'],
  'GET /me/aktuelles': ['neu', 'angesehen', 'stumm'],
  'GET /me/status/privat': ['ausser', 'nur'],
}

/** The ways to all fields of a record that may be missing, so many levels deep. */
type Wahlfrei<T, Ebenen extends 0[] = [0, 0, 0, 0]> = Ebenen extends [0, ...infer Rest extends 0[]]
  ? T extends readonly (infer E)[]
    ? Wahlfrei<E, Ebenen>
    : T extends object
      ? {
          [K in keyof T & string]:
            | (object extends Pick<T, K> ? K : never)
            | `${string extends K ? '*' : K}.${Wahlfrei<NonNullable<T[K]>, Rest>}`
        }[keyof T & string]
      : never
  : never

function felder<T>(...wege: Wahlfrei<T>[]): readonly string[] {
  return wege
}
