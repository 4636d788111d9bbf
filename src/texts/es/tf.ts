/*
 * Offers optional Spanish questions about happiness, values and relationships, with the texts for
 * skipping, answering briefly and choosing who sees the answer.
 */
import type { Uebersetzung } from '../de'

/**
 * text promises at most two questions per visit, but a string cannot enforce that, so the wording
 * has to follow the limit in the logic. sicht_matching and sicht_profil differ in privacy:
 * suggestions only versus shown on the profile.
 */
export const tf: Uebersetzung['tf'] = {
  titel: 'Ir más a fondo',
  text: 'Una pregunta, si quieres: saltarla está muy bien. Nunca hay más de dos por visita.',
  ueberspringen: 'Saltar',
  frei_platz: 'Con tus propias palabras (opcional, breve)',
  sicht_matching: 'Solo para las sugerencias',
  sicht_profil: 'Mostrar en mi perfil',
  fertig: 'Bastante profundidad por hoy: ¡gracias!',
  gluecklich: '¿Qué te hace feliz de verdad?',
  wert: '¿Un valor al que nunca renuncias?',
  perfekter_tag: '¿Cómo es tu día perfecto?',
  tempo: '¿A qué ritmo te gusta conocer a alguien?',
  zuneigung: '¿Cómo prefieres mostrar cariño?',
  liebe: '¿Qué significa el amor para ti?',
  schlecht: '¿Qué necesitas cuando estás mal?',
  gelernt: '¿Qué has aprendido de relaciones anteriores?',
  zeit_zweit: '¿Cuánto tiempo en pareja y cuánto para ti?',
  treue: '¿Qué te importa de la fidelidad?',
  sonntag_zweit: '¿Cómo te imaginas un domingo normal en pareja?',
  fuenf_jahre: '¿Dónde te ves dentro de cinco años?',
  familie_freunde: 'Familia y amigos: ¿qué papel deben tener?',
}
