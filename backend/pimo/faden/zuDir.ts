import type { Adresse } from '../../../src/pimo/support/typen'
import type { Link } from '../../../src/shell/wege/zielInApp'
import { LOCALE } from '../../../src/texts/sprachen'
import { freigegebeneFotos } from '../../profile/hauptfoto'
import { sprache, t } from '../../texte'
import type { Zustand } from '../../zustand'

/** Pimo's messages open it as a link, the support as an address of the app. */
export type Hilfsziel = Extract<Link, Adresse>

/** What there is to say about one account, and where it is mended. */
export interface ZuDir {
  text: string
  ziel?: Hilfsziel
}

/** Why nobody comes upon a member: the first reason is the one to mend. */
export function sichtbarkeitVon(zustand: Zustand, ich: string): ZuDir | undefined {
  const konto = zustand.mitglieder[ich]?.konto
  if (!konto) return undefined
  if (konto.deletion_at) {
    return { text: t('faden.d_geht', 'Im Moment sieht dich niemand: Dein Konto ist zum Löschen vorgemerkt.') }
  }
  if (konto.nur_chat) {
    return {
      text: t('faden.d_nur_chat', 'Beim Kennenlernen zeigt dich niemand: Du hast ein Konto nur für Chats.'),
    }
  }
  if (konto.sichtbarkeit === 'verborgen') {
    return {
      text: t(
        'faden.d_verborgen',
        'Im Moment sieht dich niemand, weil du dich verborgen hast. Im Konto bei «Auf der Suche?» änderst du das.',
      ),
    }
  }
  if (!freigegebeneFotos(zustand, ich).length) {
    return {
      text: t('faden.d_ohne_foto', 'Im Moment sieht dich niemand, weil dir ein freigegebenes Foto fehlt.'),
      ziel: '/profil?zu=foto',
    }
  }
  if (!konto.selfie_verifiziert) {
    return {
      text: t('faden.d_ohne_selfie', 'Im Moment sieht dich niemand: Dir fehlt noch die Foto-Verifikation.'),
      ziel: '/profil?zu=verifikation',
    }
  }
  if (konto.sichtbarkeit === 'anonym') {
    return {
      text: t('faden.d_anonym', 'Du bist anonym: Dich sehen nur die, denen du ein Herz gegeben hast.'),
    }
  }
  return {
    text: t(
      'faden.d_sichtbar',
      'Du bist sichtbar: Dich sehen alle, die jemanden wie dich suchen. Freunde und Chats bleiben dir in jedem Fall.',
    ),
  }
}

export const verifikationVon = ({ mitglieder }: Zustand, ich: string): ZuDir | undefined =>
  mitglieder[ich]?.konto.selfie_verifiziert
    ? { text: t('faden.d_verifiziert', 'Du bist schon verifiziert und trägst den Haken.') }
    : undefined

export function loeschungVon({ mitglieder }: Zustand, ich: string): ZuDir | undefined {
  const am = mitglieder[ich]?.konto.deletion_at
  if (!am) return undefined
  const tag = new Intl.DateTimeFormat(LOCALE[sprache()], { dateStyle: 'long', timeZone: 'Europe/Zurich' })
  return {
    text: t('faden.d_loeschung', 'Bis zum {tag} kannst du die Löschung im Konto zurücknehmen.', {
      tag: tag.format(Date.parse(`${am.replace(' ', 'T')}Z`)),
    }),
  }
}
