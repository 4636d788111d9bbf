import type { KATEGORIEN } from '@/texts/kennungen/benachrichtigungen'

interface Umgang {
  /** The member's switch that silences it; null for what they have asked for. */
  schalter: (typeof KATEGORIEN)[number] | null
  /** How a phone rings, as `kanaeleSetzen` makes it. */
  kanal: 'allgemein' | 'anruf_klingeln' | 'erlebnisse' | 'gruppen' | 'nachrichten' | 'snaps_status'
  /** It goes out at night, or never does. All others do where they are about something that begins before the morning. */
  nachts?: boolean
}

/** Every kind of notification there is; one with a dot stands under the bell as well. */
const ALLE = {
  anmeldung: { schalter: null, kanal: 'allgemein', nachts: true },
  'konto.vereinen': { schalter: null, kanal: 'allgemein', nachts: true },
  verifikation: { schalter: null, kanal: 'allgemein' },
  foto: { schalter: null, kanal: 'allgemein' },
  firmenlogo: { schalter: null, kanal: 'allgemein' },
  pimo: { schalter: 'tagesauswahl', kanal: 'allgemein' },
  tagesauswahl: { schalter: 'tagesauswahl', kanal: 'allgemein' },

  nachricht: { schalter: 'nachricht', kanal: 'nachrichten' },
  reaktion: { schalter: 'reaktion', kanal: 'nachrichten' },
  anfrage: { schalter: 'anfrage', kanal: 'nachrichten' },
  match: { schalter: 'match', kanal: 'nachrichten' },
  gruppe: { schalter: 'gruppe', kanal: 'gruppen' },
  raum_chat: { schalter: 'raum_chat', kanal: 'gruppen' },
  'kundenraum.freigegeben': { schalter: null, kanal: 'allgemein' },
  'kundenraum.abgelehnt': { schalter: null, kanal: 'allgemein' },
  'kundenraum.eingefroren': { schalter: null, kanal: 'allgemein' },
  'kundenraum.anlass': { schalter: 'raum_chat', kanal: 'allgemein' },
  'kundenraum.leitung': { schalter: 'raum_chat', kanal: 'allgemein' },
  'kundenraum.getrennt': { schalter: 'raum_chat', kanal: 'allgemein' },

  anruf: { schalter: 'anruf', kanal: 'anruf_klingeln', nachts: true },
  'anrufplan.erinnerung': { schalter: 'anruf', kanal: 'allgemein', nachts: true },
  'anrufplan.abgesagt': { schalter: 'anruf', kanal: 'allgemein' },

  'freund.anfrage': { schalter: 'match', kanal: 'allgemein' },
  'freund.angenommen': { schalter: 'match', kanal: 'allgemein' },
  'paar.frage': { schalter: 'match', kanal: 'allgemein' },
  'paar.checkin': { schalter: 'match', kanal: 'allgemein' },
  'paar.geschenk': { schalter: 'match', kanal: 'allgemein' },

  snap: { schalter: 'snap', kanal: 'snaps_status' },
  'story.geprueft': { schalter: 'story', kanal: 'snaps_status' },
  'kurzvideo.geprueft': { schalter: 'story', kanal: 'snaps_status' },

  'erlebnis.abgelehnt': { schalter: 'erlebnis', kanal: 'erlebnisse' },
  'erlebnis.abgesagt': { schalter: 'erlebnis', kanal: 'erlebnisse' },
  'erlebnis.album': { schalter: 'erlebnis', kanal: 'erlebnisse' },
  'erlebnis.anfrage': { schalter: 'erlebnis', kanal: 'erlebnisse' },
  'erlebnis.angebot': { schalter: 'erlebnis', kanal: 'erlebnisse', nachts: false },
  'erlebnis.angekommen': { schalter: null, kanal: 'erlebnisse', nachts: true },
  'erlebnis.angenommen': { schalter: 'erlebnis', kanal: 'erlebnisse' },
  'erlebnis.draussen': { schalter: 'erlebnis', kanal: 'erlebnisse' },
  'erlebnis.eingeladen': { schalter: 'erlebnis', kanal: 'erlebnisse' },
  'erlebnis.erinnerung': { schalter: 'erlebnis', kanal: 'erlebnisse' },
  'erlebnis.festgelegt': { schalter: 'erlebnis', kanal: 'erlebnisse' },
  'erlebnis.mitfahrt': { schalter: 'erlebnis', kanal: 'erlebnisse' },
  'erlebnis.nachgerueckt': { schalter: 'erlebnis', kanal: 'erlebnisse' },
  'erlebnis.neu': { schalter: 'erlebnis', kanal: 'erlebnisse' },
  'erlebnis.neu_dabei': { schalter: 'erlebnis', kanal: 'erlebnisse' },
  'erlebnis.ohne_antwort': { schalter: 'erlebnis', kanal: 'erlebnisse' },
  'erlebnis.verlassen': { schalter: 'erlebnis', kanal: 'erlebnisse' },
  'erlebnis.wie_wars': { schalter: 'erlebnis', kanal: 'erlebnisse' },
  'buchung.antwort': { schalter: 'erlebnis', kanal: 'erlebnisse' },

  'promoter.betrieb': { schalter: 'promoter', kanal: 'allgemein' },
  'promoter.incentive': { schalter: 'promoter', kanal: 'allgemein' },
  'promoter.problem': { schalter: 'promoter', kanal: 'allgemein' },
  'promoter.rolle': { schalter: 'promoter', kanal: 'allgemein' },
} satisfies Record<string, Umgang>

export type Art = keyof typeof ALLE

export const ARTEN: Readonly<Record<Art, Umgang>> = ALLE
