import { t } from '@/shell/texte'

export const FAECHER = ['aktiv', 'archiv', 'album', 'privat'] as const

export type Fach = (typeof FAECHER)[number]

interface Worte {
  titel: string
  text: string
  leer: string
}

/** What a part of the member's library is called, what it is for, and what stands there while it is empty. */
export function fachText(fach: Fach): Worte {
  switch (fach) {
    case 'aktiv':
      return {
        titel: t('mb.aktiv', 'Aktiv'),
        text: t(
          'mb.aktiv_t',
          'Läuft gerade — 24 Stunden ab dem Teilen. Du siehst, wie viele sie angeschaut haben und für wen sie sichtbar ist.',
        ),
        leer: t('mb.leer_aktiv', 'Gerade läuft keine Story.'),
      }
    case 'archiv':
      return {
        titel: t('mb.archiv', 'Archiv'),
        text: t(
          'mb.archiv_t',
          'Nur für dich. Abgelaufene Stories bleiben hier 12 Monate — teile sie nochmals, leg sie ins Album oder lösch sie.',
        ),
        leer: t('mb.leer_archiv', 'Noch nichts im Archiv.'),
      }
    case 'album':
      return {
        titel: t('mb.album', 'Album'),
        text: t(
          'mb.album_t',
          'Dein Album im Profil — dauerhaft, für die Leute, die die Story nach ihrer Regel sehen dürfen.',
        ),
        leer: t('mb.leer_album', 'Dein Album ist noch leer.'),
      }
    case 'privat':
      return {
        titel: `🔒 ${t('sg.mb_privat', 'Privat')}`,
        text: t(
          'sg.mb_privat_t',
          'Nur für dich, mit PIN. Die Bilder liegen verschlüsselt bei VELUN — niemand sonst sieht sie, auch nicht im Profil.',
        ),
        leer: t('sg.mb_leer_privat', 'Noch nichts im privaten Bereich.'),
      }
  }
}
