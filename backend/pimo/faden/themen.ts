import { t } from '../../texte'

export interface Thema {
  frage: () => string
  antwort: () => string
  /** Words by which one asks for it in German, as `einfach` writes them. */
  worte: RegExp
  /** Where it is done, and the words that lead there. */
  ziel?: string
  weg?: () => string
}

/** What Pimo can be asked about. The questions are offered as buttons too, so every language has them. */
export const THEMEN: Readonly<Record<string, Thema>> = {
  verifikation: {
    frage: () => t('faden.f_verifikation', 'Wie werde ich verifiziert?'),
    antwort: () =>
      t(
        'faden.a_verifikation',
        'Mit einem Live-Selfie und einer Geste. Du machst es im Profil bei deinen Fotos, es dauert keine Minute. Danach trägst du den Haken.',
      ),
    worte: /\b(verifi\w*|selfie|haken|echt(heit)?)\b/,
    ziel: '/profil',
    weg: () => t('faden.zum_profil', 'Zum Profil'),
  },
  sichtbar: {
    frage: () => t('faden.f_sichtbar', 'Wer sieht mich?'),
    antwort: () =>
      t(
        'faden.a_sichtbar',
        'Das bestimmst du: öffentlich, anonym oder verborgen. Du stellst es im Konto bei «Auf der Suche?» ein. Freunde und Chats bleiben dir in jedem Fall.',
      ),
    worte: /\b(sieht|sehen|sichtbar\w*|verbergen|anonym|unsichtbar|pause)\b/,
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
    worte: /\b(doppelherz\w*|herz(en)?|likes?)\b/,
    ziel: '/entdecken',
    weg: () => t('faden.entdecken', 'Leute entdecken'),
  },
  melden: {
    frage: () => t('faden.f_melden', 'Jemand ist unangenehm. Was tun?'),
    antwort: () =>
      t(
        'faden.a_melden',
        'Du musst nicht antworten. Öffne das Menü im Chat: Dort kannst du die Person blockieren und melden. Ein Mensch aus dem VELUN-Team schaut es innerhalb von 24 Stunden an. Wenn du in Gefahr bist, ruf die Polizei: 117.',
      ),
    worte: /\b(meld\w*|blockier\w*|belaestig\w*|unangenehm|betrug|betrueg\w*|fake|droh\w*|angst)\b/,
  },
  freunde: {
    frage: () => t('faden.f_freunde', 'Wie finde ich meine Freunde?'),
    antwort: () =>
      t(
        'faden.a_freunde',
        'Bei «Freunde» suchst du nach Namen, Benutzernamen oder Handynummer, oder du schickst deinen Link.',
      ),
    worte: /\b(freund\w*|kontakte?|einlad\w*)\b/,
    ziel: '/freunde',
    weg: () => t('faden.zu_freunden', 'Zu deinen Freunden'),
  },
  konto: {
    frage: () => t('faden.f_konto', 'Wo ändere ich mein Konto?'),
    antwort: () =>
      t('faden.a_konto', 'Unter «Mein Konto» findest du Name, Sprache, Einwilligungen und alles Weitere.'),
    worte: /\b(konto|loesch\w*|passwort|sprache|e ?mail|nummer|abmelden|einstellung\w*)\b/,
    ziel: '/konto',
    weg: () => t('faden.zum_konto', 'Zum Konto'),
  },
}
