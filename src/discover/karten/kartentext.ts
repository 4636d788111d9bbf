import type { Erlebnis } from '@/experiences/typen'
import { name } from '@/shell/optionsname'
import { kmText } from '@/shell/schreibweise/einheiten'
import { t } from '@/shell/texte'
import { raumKurz } from '../raumKurz'
import type { Neuigkeit, Vorschlag } from '../typen'

/** What is new about somebody who got a no once. */
export const zbText = ({ zweiter_blick }: Pick<Vorschlag, 'zweiter_blick'>): string =>
  (zweiter_blick?.neu ?? []).map(neuigkeit).filter(Boolean).join(' · ')

function neuigkeit(neu: Neuigkeit): string {
  if (neu.art === 'fotos') {
    return neu.n === 1
      ? t('wm.neu_foto', 'ein neues Foto')
      : t('wm.neu_fotos', '{n} neue Fotos', { n: neu.n ?? 0 })
  }
  if (neu.art === 'raeume') {
    return t('wm.neu_raum', 'Raum {raeume}', { raeume: neu.raeume.map(raumKurz).join(', ') })
  }
  return neu.werte.map(name).join(', ')
}

/** What an event costs, as far as that is known. */
export function kostenText({ kosten }: Pick<Erlebnis, 'kosten'>): string {
  if (!kosten) return ''
  const { betrag, waehrung = 'CHF', text = '' } = kosten
  return typeof betrag === 'number' ? `${waehrung} ${betrag}` : text
}

/** How far away somebody or something is, as far as that is known. */
export const entferntText = ({ distanz_km }: { distanz_km?: number | null }): string =>
  typeof distanz_km === 'number' ? `~${kmText(distanz_km)}` : ''

/** Where a person is from, how far away, and where they travel. */
export const ortsteile = (k: Vorschlag): string[] =>
  [
    k.region ? name(k.region) : '',
    entferntText(k),
    k.reise ? t('app.unterwegs_in', 'unterwegs in {ort}', { ort: k.reise }) : '',
  ].filter(Boolean)
