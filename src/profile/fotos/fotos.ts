import { pfad } from '@/shell/daten/pfad'
import { t } from '@/shell/texte'
import type { Meldung } from '../Meldungen'
import type { FotoFeedback, ProfilFoto } from '../typen'

export const FOTOS = '/me/fotos'

export const fotoWeg = ({ id, stand = '' }: ProfilFoto): string => pfad`/me/fotos/${id}/bild?v=${stand}`

export const ausschnittWeg = (id: string): string => pfad`/me/fotos/${id}/ausschnitt`

export const inPruefung = ({ status }: ProfilFoto): boolean => status !== 'approved' && status !== 'rejected'

export function statusWort(status: string): string {
  if (status === 'approved') return t('ui.foto_ok', 'freigegeben')
  return status === 'rejected' ? t('app.abgelehnt', 'abgelehnt') : t('app.wird_geprueft', 'wird geprüft')
}

export const fotoName = (nummer: number): string =>
  nummer === 1 ? t('app.profilbild', 'Profilbild') : t('ui.foto_n', 'Foto {n}', { n: nummer })

/** The photos with this one as the profile picture. */
export const mitVorn = (fotos: readonly ProfilFoto[], id: string): ProfilFoto[] => [
  ...fotos.filter((foto) => foto.id === id),
  ...fotos.filter((foto) => foto.id !== id),
]

/** The last thing done to the photos: which one is new, or what to say. */
export interface Zuletzt {
  neu?: string
  text?: string
}

/** What to tell of it. On a new photo the words follow its review, each time the list is loaded. */
export function meldungZu(fotos: readonly ProfilFoto[], { neu, text }: Zuletzt): Meldung | undefined {
  const foto = fotos.find(({ id }) => id === neu)
  if (!foto) return text ? { art: 'ok', text } : undefined
  if (foto.status === 'approved') return { art: 'ok', text: text || t('app.foto_drin', 'Foto ist drin.') }
  return {
    art: inPruefung(foto) ? 'info' : 'fehler',
    text: foto.reason || t('app.foto_geprueft', 'Foto wird geprüft.'),
  }
}

/** What is known of a photo beyond the list: PIMO's view, or why there is none. */
export interface Befund extends FotoFeedback {
  nach_vorn?: boolean
  fehler?: string
  /** PIMO is still looking. */
  schaut?: boolean
}

export interface BefundZeile {
  art: 'urteil' | 'mangel' | 'hinweis' | 'gut' | 'grund'
  text: string
}

export function befundZeilen(befund: Befund, { status, reason }: ProfilFoto): BefundZeile[] {
  const { qualitaet, hinweis, nach_vorn } = befund
  const zeilen: (BefundZeile | false)[] = [
    Boolean(qualitaet) && { art: 'urteil', text: urteil(qualitaet) },
    ...maengel(befund).map((text) => ({ art: 'mangel', text: `• ${text}` }) as const),
    Boolean(hinweis) && { art: 'hinweis', text: `PIMO: ${hinweis}` },
    Boolean(nach_vorn) && {
      art: 'gut',
      text: t('js.foto_nach_vorn', 'Dieses Foto ist jetzt dein Profilbild — es ist das beste.'),
    },
    Boolean(reason && status !== 'approved') && { art: 'grund', text: reason ?? '' },
  ]
  return zeilen.filter((zeile) => zeile !== false)
}

function urteil(qualitaet?: string): string {
  if (qualitaet === 'gut') return t('ui.fb_q_gut', 'Starkes Foto.')
  if (qualitaet === 'mittel') return t('ui.fb_q_mittel', 'Gutes Foto — mit etwas Licht noch besser.')
  return t('ui.fb_q_schwach', 'Dieses Foto wirkt schwächer als deine anderen.')
}

const maengel = (befund: Befund): string[] =>
  [
    // Not merely unknown.
    befund.gesicht_sichtbar === false && t('ui.fb_gesicht', 'Dein Gesicht ist nicht gut zu sehen.'),
    befund.zu_dunkel && t('ui.fb_dunkel', 'Zu dunkel — Tageslicht hilft.'),
    befund.unscharf && t('ui.fb_unscharf', 'Etwas unscharf.'),
    befund.sonnenbrille_verdeckt && t('ui.fb_brille', 'Die Sonnenbrille verdeckt die Augen.'),
    befund.text_oder_logo && t('ui.fb_text', 'Text oder Logo im Bild.'),
    (befund.personen ?? 0) > 1 &&
      t('ui.fb_personen', 'Mehrere Personen — zeig dich allein auf dem Profilbild.'),
  ].filter((text) => typeof text === 'string')
