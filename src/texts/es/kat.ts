/*
 * Names the Spanish topic categories, from love to wellness.
 */
import type { Uebersetzung } from '../de'

/**
 * gesundheit covers wellbeing and health together, while wellness is wellbeing alone, so the two
 * labels must stay distinguishable.
 */
export const kat: Uebersetzung['kat'] = {
  dating: 'Amor y Pareja',
  freunde: 'Amistad y conversación',
  reisen: 'Viajes y en camino',
  kultur: 'Salir, cultura y eventos',
  sport: 'Deporte y aire libre',
  spiele: 'Aficiones y creatividad',
  zusammen: 'Familia, parejas y generaciones',
  weitere: 'Más',
  business: 'Negocios e intercambio',
  gesundheit: 'Bienestar y salud',
  gesellschaft: 'Sociedad, saber y compromiso',
  tiere: 'Personas y animales',
  essen_trinken: 'Comer y beber',
  wellness: 'Bienestar',
}
