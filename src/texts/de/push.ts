import type { KATEGORIEN, WEITERE_KATEGORIEN } from '../kennungen/benachrichtigungen'
import type { MitZeilen } from './mitZeilen'

export const push = {
  k_match: 'Neue Verbindungen',
  k_nachricht: 'Neue Nachrichten',
  k_nachricht2: 'Benachrichtigungen für Nachrichten',
  k_anruf: 'Anrufe (klingeln, auch nachts)',
  k_vorschau: 'Name und Vorschau auf dem Sperrbildschirm',
  k_vorschau2: 'Vorschau anzeigen (Name und Text auf dem Sperrbildschirm)',
  k_tagesauswahl: 'Neue Vorschläge um 19:00',
  k_raum_chat: 'Gruppenchats in deinen Räumen',
  k_erlebnis: 'Erlebnisse und Treffen',
  k_story: 'Stories',
  k_promoter: 'Promoter-Neuigkeiten',
  k_snap: 'Snaps und Snap-Serien (Erinnerung höchstens 1× am Tag)',
  k_aktion: 'Aktionen und Gewinnspiele (nur mit deiner Werbe-Einwilligung)',
  k_gruppe: 'Gruppen: neue Nachrichten und wenn dich jemand hinzufügt',
  k_anfrage: 'Nachrichtenanfragen',
  k_reaktion: 'Reaktionen auf deine Nachrichten',
  k_ton: 'Ton',
  k_vibration: 'Vibration',
  k_meeting: 'VELUN Meeting',
  k_buchung: 'Reservierungen und Buchungen',
  k_pimo_monat: 'PIMO-Monatsrechnung: was du als Kunde & Promoter verdient hättest (einmal im Monat)',
} satisfies MitZeilen<`k_${(typeof KATEGORIEN | typeof WEITERE_KATEGORIEN)[number]}`>
