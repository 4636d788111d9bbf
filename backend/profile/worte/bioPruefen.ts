import type { BioBefund } from '../../../src/profile/typen'
import { t } from '../../texte'

const KURZ = 60

/** What a stranger could reach the member by, outside of the app. */
const KONTAKT = /\+?\d[\d\s/.-]{7,}\d|\S@\S|https?:|www\.|\b(whatsapp|telegram|insta(gram)?|snapchat)\b/i

/** Says what everybody says. */
const FLOSKEL = /\b(spontan|für jeden spass|lache gern|offen für neues|reise gern|weltoffen|humorvoll)\b/i

const VERNEINT = /\b(kein|keine|keinen|nicht|nie|ohne)\b/gi

/** How a bio reads to those who don't know its author yet. */
export function bioPruefen(text: string): BioBefund {
  if (!text)
    return { gesamt: 'ueberarbeiten', befunde: [{ hinweis: t('bio.leer', 'Hier steht noch nichts.') }] }

  const schwer = [
    KONTAKT.test(text) &&
      t('bio.kontakt', 'Lass Nummern, Adressen und andere Apps weg: Das schützt dich vor Fremden.'),
    text.length < KURZ && t('bio.kurz', 'Zwei, drei Sätze mehr geben anderen etwas zum Anknüpfen.'),
  ].filter((satz) => satz !== false)
  const leicht = [
    text === text.toUpperCase() && t('bio.laut', 'Nur Grossbuchstaben wirken laut.'),
    FLOSKEL.test(text) && t('bio.floskel', 'Zeig es an einem Beispiel, statt es zu behaupten.'),
    (text.match(VERNEINT)?.length ?? 0) > 2 &&
      t('bio.nein', 'Schreib lieber, was du magst, als was du nicht willst.'),
  ].filter((satz) => satz !== false)

  return {
    gesamt: schwer.length ? 'ueberarbeiten' : leicht.length ? 'ok' : 'gut',
    staerke: staerke(text),
    befunde: [...schwer, ...leicht].map((hinweis) => ({ hinweis })),
  }
}

function staerke(text: string): string | undefined {
  if (text.includes('?')) return t('bio.s_frage', 'Deine Frage macht das Antworten leicht.')
  if (/\d/.test(text) && !KONTAKT.test(text)) return t('bio.s_genau', 'Du wirst konkret: Das bleibt hängen.')
  return text.length >= 2 * KURZ ? t('bio.s_bild', 'Man bekommt ein Bild von deinem Alltag.') : undefined
}
