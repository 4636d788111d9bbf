import type { NurLesbar } from '../../lager/beobachten'
import type { Mitglied } from '../../mitglied'
import { t } from '../../texte'
import type { Zustand } from '../../zustand'
import { notrufeFuer } from '../gefahr/hilfe'
import { type Hilfsziel, loeschungVon, sichtbarkeitVon, verifikationVon, type ZuDir } from './zuDir'

export interface Thema {
  frage: () => string
  antwort: (ich: NurLesbar<Mitglied>) => string
  /** How one asks for it: beginnings of words. */
  worte: () => string
  /** It takes one of these as well. */
  dazu?: () => string
  /** How it stands with this very account, for who lets an AI read theirs. */
  zuDir?: (zustand: Zustand, ich: string) => ZuDir | undefined
  /** Its words say nothing unless they are all there is. */
  allein?: true
  /** How much its words count beside those of other topics: 1, but for what falls in many a question. */
  gewicht?: number
  /** It takes a person, whatever else the answer says. */
  mensch?: true
  /** What the support offers to do about it. */
  aktion?: 'export' | 'loeschung'
  /** Where it is done, and the words that lead there. */
  ziel?: Hilfsziel
  weg?: () => string
}

/** Offered to whoever asks for something that Pimo doesn't know. */
export const HAEUFIG = ['verifikation', 'sichtbar', 'herzen', 'melden', 'freunde', 'konto'] as const

const loeschworte = () =>
  t(
    'verstehen.t_loeschung',
    'lösch, gelöscht, kündig, austreten, rückgängig, zurückhol, zurücknehm, zurückzieh',
  )

/** What Pimo can be asked about, in its thread and in the support. */
export const THEMEN: Readonly<Record<string, Thema>> = {
  verifikation: {
    frage: () => t('faden.f_verifikation', 'Wie werde ich verifiziert?'),
    antwort: () =>
      t(
        'faden.a_verifikation',
        'Mit einem Live-Selfie und einer Geste. Du machst es im Profil bei deinen Fotos, es dauert keine Minute. Danach trägst du den Haken.',
      ),
    worte: () => t('verstehen.t_verifikation', 'verifi, selfie, haken, echtheit, echt'),
    zuDir: verifikationVon,
    ziel: '/profil?zu=verifikation',
    weg: () => t('faden.zum_profil', 'Zum Profil'),
  },
  sichtbar: {
    frage: () => t('faden.f_sichtbar', 'Wer sieht mich?'),
    antwort: () =>
      t(
        'faden.a_sichtbar',
        'Das bestimmst du: öffentlich, anonym oder verborgen. Du stellst es im Konto bei «Auf der Suche?» ein. Freunde und Chats bleiben dir in jedem Fall.',
      ),
    worte: () =>
      t(
        'verstehen.t_sichtbar',
        'sieht mich, sehen mich, mich sehen, mich niemand, sichtbar, unsichtbar, verbergen, verborgen, anonym, pause, sieht mein profil, mein profil sehen, sieht man mich, gseht mi, gsehnd mi',
      ),
    zuDir: sichtbarkeitVon,
    ziel: '/konto',
    weg: () => t('faden.zum_konto', 'Zum Konto'),
  },
  herzen: {
    frage: () => t('faden.f_herzen', 'Was ist ein Doppelherz?'),
    antwort: () =>
      t(
        'faden.a_herzen',
        'Ein Herz sieht die andere Person erst, wenn sie dich auch mag. Ein Doppelherz sieht sie sofort, mit deinem Namen. Du hast drei am Tag, und deine Serie bringt dir weitere.',
      ),
    worte: () =>
      t(
        'verstehen.t_herzen',
        'doppelherz, herz, like, ein match bekomm, bekomme ich ein match, kriege ich ein match, zu einem match, was ist ein match',
      ),
    ziel: '/entdecken',
    weg: () => t('faden.entdecken', 'Leute entdecken'),
  },
  melden: {
    frage: () => t('faden.f_melden', 'Jemand ist unangenehm. Was tun?'),
    antwort: (ich) =>
      t(
        'faden.a_melden',
        'Du musst nicht antworten. Öffne das Menü im Chat: Dort kannst du die Person blockieren und melden. Ein Mensch aus dem VELUN-Team schaut es innerhalb von 24 Stunden an. Wenn du in Gefahr bist, ruf die Polizei: {nummer}.',
        { nummer: notrufeFuer(ich)[0]?.nummer ?? '' },
      ),
    worte: () =>
      t(
        'verstehen.t_melden',
        'melden, gemeldet, blockier, belästig, unangenehm, betrug, betrüg, fake, bedroh, droht, erpress, nacktbild, vergewaltig, missbrauch, stalk, um geld, geld geschickt, will geld',
      ),
    mensch: true,
  },
  freunde: {
    frage: () => t('faden.f_freunde', 'Wie finde ich meine Freunde?'),
    antwort: () =>
      t(
        'faden.a_freunde',
        'Bei «Freunde» suchst du nach Namen, Benutzernamen oder Handynummer, oder du schickst deinen Link.',
      ),
    worte: () => t('verstehen.t_freunde', 'freund, kontakt, einlad, jemanden ein, leute ein'),
    ziel: '/freunde',
    weg: () => t('faden.zu_freunden', 'Zu deinen Freunden'),
  },
  entfreunden: {
    frage: () => t('faden.f_entfreunden', 'Wie entferne ich einen Freund?'),
    antwort: () =>
      t(
        'faden.a_entfreunden',
        'Bei «Freunde» tippst du neben der Person auf die drei Punkte und dann auf «Als Freund entfernen».',
      ),
    worte: () =>
      t('verstehen.t_entfreunden', 'entfern, lösch, loswerden, beend, auflös, nicht mehr befreundet'),
    dazu: () => t('verstehen.t_befreundet', 'freund, kontakt, befreundet'),
    gewicht: 3,
    ziel: '/freunde',
    weg: () => t('faden.zu_freunden', 'Zu deinen Freunden'),
  },
  konto: {
    frage: () => t('faden.f_konto', 'Wo ändere ich mein Konto?'),
    antwort: () =>
      t('faden.a_konto', 'Unter «Mein Konto» findest du Name, Sprache, Einwilligungen und alles Weitere.'),
    worte: () =>
      t(
        'verstehen.t_konto',
        'konto, meinen namen, den namen, namen änder, namen wechsel, anderen namen, anzeigename, umbenennen, passwort, sprache, mail, handynummer, nummer, abmelden, melde ich mich ab, einstellung, dunkelmodus, dunkel, erscheinungsbild, lesebestätigung, gelesen, telefonnummer, benutzername, auf französisch, auf englisch, auf italienisch, auf deutsch',
      ),
    gewicht: 0.3,
    ziel: '/konto',
    weg: () => t('faden.zum_konto', 'Zum Konto'),
  },
  loeschung: {
    frage: () => t('faden.f_loeschung', 'Wie lösche ich mein Konto?'),
    antwort: () =>
      t(
        'faden.a_loeschung',
        'Unter «Mein Konto» bei «Meine Daten». Danach hast du 30 Tage, um es dir anders zu überlegen: Melde dich einfach wieder an.',
      ),
    worte: loeschworte,
    // Whoever asks how to delete a note is not shown how to delete their account.
    dazu: () =>
      t(
        'verstehen.t_ganz',
        'konto, profil, account, mich, meine daten, velun, app, alles, kündig, austreten, abmeld, registrier, mitgliedschaft, löschung, rückgängig',
      ),
    zuDir: loeschungVon,
    aktion: 'loeschung',
    ziel: '/konto',
    weg: () => t('faden.zum_konto', 'Zum Konto'),
  },
  wegnehmen: {
    frage: () => t('faden.f_wegnehmen', 'Wie lösche ich eine Nachricht?'),
    antwort: () =>
      t(
        'faden.a_wegnehmen',
        'Halte gedrückt, was weg soll: eine Nachricht, einen Chat in der Liste oder ein Foto in deinem Profil. Bei einer Story steht es im Menü.',
      ),
    worte: loeschworte,
    dazu: () =>
      t('verstehen.t_wegnehmen', 'nachricht, chat, unterhaltung, foto, bild, story, stories, video, beitrag'),
  },
  entfernt: {
    frage: () => t('faden.f_entfernt', 'Warum wurde mein Foto gelöscht?'),
    antwort: () =>
      t(
        'faden.a_entfernt',
        'Jedes Bild und jedes Video wird geprüft. Was gegen unsere Regeln verstösst, kommt weg. Scheint dir das falsch, schaut es ein Mensch vom VELUN-Team noch einmal an.',
      ),
    worte: () =>
      t(
        'verstehen.t_entfernt',
        'warum wurde, wieso wurde, wurde gelöscht, wurde entfernt, ist weg, verschwunden',
      ),
    dazu: () => t('verstehen.bilder', 'foto, bild, story, stories, video, beitrag'),
    mensch: true,
  },
  daten: {
    frage: () => t('faden.f_daten', 'Was weiss VELUN über mich?'),
    antwort: () =>
      t(
        'faden.a_daten',
        'Alles, was wir von dir haben, lädst du als ZIP herunter: unter «Mein Konto» bei «Meine Daten».',
      ),
    worte: () =>
      t(
        'verstehen.t_daten',
        'meine daten, meinen daten, datenschutz, export, herunterladen, gespeichert, dsgvo',
      ),
    aktion: 'export',
    ziel: '/konto',
    weg: () => t('faden.zum_konto', 'Zum Konto'),
  },
  buchung: {
    frage: () => t('faden.f_buchung', 'Wo sind meine Buchungen?'),
    antwort: () =>
      t(
        'faden.a_buchung',
        'Alles, was du bei Betrieben gebucht oder angefragt hast, steht unter «Meine Buchungen». Dort sagst du auch ab.',
      ),
    worte: () =>
      t(
        'verstehen.t_buchung',
        'buchung, gebucht, reserv, stornier, gutschein, termin absagen, meine termine, mini termin',
      ),
    ziel: '/buchungen',
    weg: () => t('faden.zu_buchungen', 'Zu deinen Buchungen'),
  },
  mitteilungen: {
    frage: () => t('faden.f_mitteilungen', 'Wie bekomme ich weniger Mitteilungen?'),
    antwort: () =>
      t(
        'faden.a_mitteilungen',
        'Du wählst selbst, wovon du hörst, und wann es still bleibt: in den Einstellungen für Mitteilungen.',
      ),
    worte: () =>
      t(
        'verstehen.t_mitteilungen',
        'mitteilung, benachrichtig, push, klingel, ton aus, stumm, ruhezeit, keine nachrichten',
      ),
    ziel: '/push-einstellungen',
    weg: () => t('faden.zu_mitteilungen', 'Zu den Mitteilungen'),
  },
  beschwerde: {
    frage: () => t('faden.f_beschwerde', 'Ich möchte mich beschweren.'),
    antwort: () =>
      t('faden.a_beschwerde', 'Das tut mir leid. Damit es jemand in Ruhe anschaut, gebe ich es gern weiter.'),
    worte: () => t('verstehen.t_beschwerde', 'beschwer, reklam, unzufrieden, frechheit, anwalt'),
    mensch: true,
  },
  geld: {
    frage: () => t('faden.f_geld', 'Ich möchte Geld zurück.'),
    antwort: () =>
      t(
        'faden.a_geld',
        'Über Rückerstattungen entscheidet ein Mensch vom VELUN-Team, nicht ich. Soll ich fragen?',
      ),
    worte: () =>
      t(
        'verstehen.t_geld',
        'geld zurück, rückerstatt, erstatt, rückzahl, abgebucht, doppelt bezahlt, refund',
      ),
    mensch: true,
  },
  kosten: {
    frage: () => t('faden.f_kosten', 'Was kostet VELUN?'),
    antwort: () =>
      t(
        'faden.a_kosten',
        'Chatten und Telefonieren ist kostenlos. Zu allem anderen, was mit Preisen und Zahlungen zu tun hat, frage ich gern jemanden vom VELUN-Team.',
      ),
    worte: () =>
      t(
        'verstehen.t_kosten',
        'kostet, kosten, kostenlos, gratis, preis, abo, abos, mein abo, abo künd, abonnement, gebühr, premium, bezahl, zahlen, chostet, choscht',
      ),
    mensch: true,
  },
  kunde: {
    frage: () => t('faden.f_kunde', 'Was heisst «Kunde»?'),
    antwort: () =>
      t(
        'faden.a_kunde',
        'Als «Kunde» lernst du hier Leute kennen. Als «Promoter» empfiehlst du VELUN weiter und verdienst mit. Mit «Gratis-Chat» schreibst du nur mit Leuten, die du schon kennst.',
      ),
    worte: () =>
      t(
        'verstehen.t_kunde',
        'kunde, kundin, promoter, gratis chat, gratischat, verdiene ich, geld verdienen',
      ),
    // Who asks for the «Kundendienst» means somebody else.
    gewicht: 0.6,
  },
  sperre: {
    frage: () => t('faden.f_sperre', 'Warum bin ich gesperrt?'),
    antwort: () =>
      t('faden.a_sperre', 'Sperren prüft ein Mensch vom VELUN-Team. Ich gebe deine Frage gern weiter.'),
    worte: () =>
      t(
        'verstehen.t_sperre',
        'gesperrt, sperre, sperrung, verwarnt, verwarnung, stummgeschaltet, ausgeschlossen',
      ),
    mensch: true,
  },
  mensch: {
    frage: () => t('faden.f_mensch', 'Ich möchte mit einem Menschen sprechen.'),
    antwort: () => t('faden.a_mensch', 'Gern. Soll ich jemanden vom VELUN-Team dazuholen?'),
    worte: () =>
      t(
        'verstehen.t_mensch',
        'mensch, mitarbeiter, jemanden sprechen, kundendienst, brauche hilfe, hilfe, wurde gehackt, gehackt',
      ),
    gewicht: 0.3,
    mensch: true,
  },
  schreiben: {
    frage: () => t('faden.f_schreiben', 'Warum kann ich nicht schreiben?'),
    antwort: () =>
      t(
        'faden.a_schreiben',
        'Wen du hier kennenlernst, dem schreibst du nach deiner Foto-Verifikation. Freunden und dem Team schreibst du immer. Hat jemand eine Verbindung beendet, bleibt der Chat nur zum Lesen.',
      ),
    worte: () =>
      t(
        'verstehen.t_schreiben',
        'nicht schreiben, nichts schreiben, nachricht senden, nachricht schicken, kann schreiben',
      ),
    ziel: '/profil?zu=verifikation',
    weg: () => t('faden.zum_profil', 'Zum Profil'),
  },
  raum: {
    frage: () => t('faden.f_raum', 'Wie komme ich in einen Raum?'),
    antwort: () =>
      t(
        'faden.a_raum',
        'Unter «Räume» kreuzt du an, was dich interessiert. Dann bist du dabei und siehst, wer mitmacht und was geplant ist.',
      ),
    worte: () =>
      t(
        'verstehen.t_raum',
        'raum, räume, thema, themen, gruppe, community, finde ich leute, leute zum, leute für, einsam, leute kennenlernen, leute kennen, neue leute',
      ),
    ziel: '/raeume',
    weg: () => t('faden.zu_raeumen', 'Zu den Räumen'),
  },
  foto: {
    frage: () => t('faden.f_foto', 'Warum sieht man mein Foto nicht?'),
    antwort: () =>
      t(
        'faden.a_foto',
        'Jedes Foto wird geprüft, bevor andere es sehen. Wurde eines abgelehnt, nimm eines, auf dem dein Gesicht gut zu erkennen ist.',
      ),
    worte: () =>
      t(
        'verstehen.t_foto',
        'foto, fotos, profilbild, bild abgelehnt, bild hochladen, mein bild, mis bild, mis foti, föteli',
      ),
    ziel: '/profil?zu=foto',
    weg: () => t('faden.zum_profil', 'Zum Profil'),
  },
  standort: {
    frage: () => t('faden.f_standort', 'Wie ändere ich meinen Standort?'),
    antwort: () =>
      t(
        'faden.a_standort',
        'Im Profil bei «Standort» sagst du, wo du wohnst und wie weit du schaust. Andere sehen davon nur, wie weit weg du ungefähr bist.',
      ),
    worte: () => t('verstehen.t_standort', 'standort, wohnort, umkreis, umgezogen, reisemodus, entfernung'),
    ziel: '/profil?zu=standort',
    weg: () => t('faden.zum_profil', 'Zum Profil'),
  },
  standort_teilen: {
    frage: () => t('faden.f_standort_teilen', 'Wer sieht meinen Standort?'),
    antwort: () =>
      t(
        'faden.a_standort_teilen',
        'Genau nur, wem du ihn selbst zeigst: in einem Chat als Standort oder Live-Standort, oder unterwegs auf einer Tour. Auf der Karte sehen dich die Freunde, die du wählst, auf etwa einen Kilometer. Live beendest du im Chat mit «Beenden», die Karte bei «Wer sieht mich?».',
      ),
    worte: () =>
      t('verstehen.t_ort', 'standort, wo ich bin, wo ich gerade bin, mich auf der karte, geistermodus'),
    dazu: () =>
      t(
        'verstehen.t_ort_teilen',
        'sieht, sehen, siehst, teil, beend, stopp, ausschalt, abschalt, live, verfolg, orten, geister',
      ),
    ziel: '/karte',
    weg: () => t('faden.zur_karte', 'Zur Karte'),
  },
  karte: {
    frage: () => t('faden.f_karte', 'Wo sehe ich die Karte?'),
    antwort: () =>
      t(
        'faden.a_karte',
        'In den Chats oben bei den drei Punkten, dann «Karte». Freunde siehst du dort, wenn sie ihren Standort mit dir teilen.',
      ),
    worte: () => t('verstehen.t_karte', 'karte, landkarte'),
    ziel: '/karte',
    weg: () => t('faden.zur_karte', 'Zur Karte'),
  },
  story: {
    frage: () => t('faden.f_story', 'Wie mache ich eine Story?'),
    antwort: () =>
      t(
        'faden.a_story',
        'Bei deinen Beiträgen mit «+». Du wählst, wer sie sieht, und nach 24 Stunden ist sie weg.',
      ),
    worte: () => t('verstehen.t_story', 'story, stories'),
    gewicht: 0.8,
    ziel: '/beitraege',
    weg: () => t('faden.zu_beitraegen', 'Zu deinen Beiträgen'),
  },
  anruf: {
    frage: () => t('faden.f_anruf', 'Wie rufe ich jemanden an?'),
    antwort: () =>
      t('faden.a_anruf', 'Öffne euren Chat: Oben tippst du auf den Hörer oder, mit Bild, auf die Kamera.'),
    worte: () =>
      t(
        'verstehen.t_anruf',
        'anruf, anzuruf, rufe ich, ruf ich, telefonier, videotelefon, videoanruf, videocall',
      ),
    ziel: '/matches',
    weg: () => t('faden.zu_chats', 'Zu deinen Chats'),
  },
  wuensche: {
    frage: () => t('faden.f_wuensche', 'Wie ändere ich, wen ich suche?'),
    antwort: () =>
      t(
        'faden.a_wuensche',
        'Bei PIMO unter «Wünsche an andere»: Alter, Entfernung und was dir wichtig ist. Je weniger ein Muss ist, desto mehr Leute siehst du.',
      ),
    worte: () =>
      t(
        'verstehen.t_wuensche',
        'wen ich suche, ich suche nur, altersgrenze, altersbereich, keine vorschläge, mehr vorschläge, neue vorschläge, keine matches, kein match, partnerwünsche, wünsche an, niemanden in meiner nähe, niemand in meiner nähe, keine leute, zu wenig leute, wenig leute, sehe ich niemanden, niemer i de nöchi',
      ),
    ziel: '/pimo',
    weg: () => t('faden.zu_pimo', 'Zu PIMO'),
  },
  bio: {
    frage: () => t('faden.f_bio', 'Wo schreibe ich etwas über mich?'),
    antwort: () =>
      t('faden.a_bio', 'Im Profil bei «So bist du». Ich schreibe dir dort auch Vorschläge, wenn du magst.'),
    worte: () => t('verstehen.t_bio', 'bio, über mich schreiben, etwas über mich, profiltext, beschreibung'),
    ziel: '/profil',
    weg: () => t('faden.zum_profil', 'Zum Profil'),
  },
  technik: {
    frage: () => t('faden.f_technik', 'Etwas funktioniert nicht.'),
    antwort: () =>
      t(
        'faden.a_technik',
        'Das tut mir leid. Schliess die App ganz und öffne sie wieder. Hilft das nicht, schaut es sich jemand vom VELUN-Team an.',
      ),
    worte: () =>
      t(
        'verstehen.t_technik',
        'stürzt, abgestürzt, funktioniert nicht, app geht nicht, kamera geht nicht, geht nicht auf, hängt, lädt nicht, keinen code, kein code, fehlermeldung, bug, schwarzer bildschirm',
      ),
    mensch: true,
  },
  einfach: {
    frage: () => t('faden.f_einfach', 'Kann ich alles grösser sehen?'),
    antwort: () =>
      t(
        'faden.a_einfach',
        'Ja, mit der einfachen Ansicht: Sie zeigt grosse Schrift und nur das Wichtigste. Du schaltest sie in deinem Konto ein.',
      ),
    worte: () =>
      t('verstehen.t_einfach', 'schrift, zu klein, grösser, einfache ansicht, schlecht lesen, kompliziert'),
    ziel: '/konto',
    weg: () => t('faden.zum_konto', 'Zum Konto'),
  },
  gruss: {
    frage: () => t('faden.f_gruss', 'Hallo'),
    antwort: () => t('faden.a_gruss', 'Hallo! Womit kann ich dir helfen?'),
    worte: () =>
      t(
        'verstehen.t_gruss',
        'hallo, hallo pimo, hoi, hoi pimo, hey, hi, hi pimo, hey pimo, salü, ciao, grüezi, guten tag, guten morgen, guten abend, servus, moin, wie geht es dir, wie gehts, wer bist du',
      ),
    allein: true,
  },
  dank: {
    frage: () => t('faden.f_dank', 'Danke'),
    antwort: () => t('faden.a_dank', 'Gern geschehen!'),
    worte: () =>
      t(
        'verstehen.t_dank',
        'danke, danke dir, danke pimo, danke schön, dankeschön, vielen dank, merci, merci vielmal, ok, ok danke, okay, super, super danke, alles klar, alles klar danke, tschüss, bis bald, passt',
      ),
    allein: true,
  },
  planen: {
    frage: () => t('faden.f_planen', 'Wie plane ich ein Treffen?'),
    antwort: () =>
      t(
        'faden.a_planen',
        'Sag mir einfach, was du vorhast, wann und mit wem: Ich schlage dir etwas vor, und du bestätigst es.',
      ),
    worte: () =>
      t(
        'verstehen.t_planen',
        'treffen planen, plane ich, planen, verabreden, event eröffnen, organisier, ein erlebnis, erlebnis erstell, ein treffen, treffen erstell, treffen mach, treffen vorschlag, langweilig, schlag mir etwas vor, schlag etwas vor, was kannst du, was kann ich machen, was soll ich machen',
      ),
    ziel: '/planen',
    weg: () => t('planer.titel', 'Plan etwas mit PIMO'),
  },
}
