/*
 * Provides the French wording for optional questions about the user's wishes and values. The first
 * entries are the frame around them: title, intro, skip, free-text hint, two visibility choices
 * and a closing thanks.
 */
import type { Uebersetzung } from '../de'

/**
 * The intro promises at most two questions per visit, but that is wording only; nothing here
 * counts them. Texts with an apostrophe stand in double quotes so it needs no escape.
 */
export const tf: Uebersetzung['tf'] = {
  titel: 'Aller plus loin',
  text: "Une question, si tu veux — passer est tout à fait permis. Il n'y en a jamais plus de deux par visite.",
  ueberspringen: 'Passer',
  frei_platz: 'Avec tes mots (facultatif, bref)',
  sicht_matching: 'Seulement pour les suggestions',
  sicht_profil: 'Montrer sur mon profil',
  fertig: "Assez de profondeur pour aujourd'hui — merci !",
  gluecklich: "Qu'est-ce qui te rend vraiment heureux ou heureuse ?",
  wert: 'Une valeur à laquelle tu ne renonces jamais ?',
  perfekter_tag: 'À quoi ressemble ta journée parfaite ?',
  tempo: 'À quel rythme aimes-tu faire connaissance ?',
  zuneigung: 'Comment montres-tu le plus volontiers ton affection ?',
  liebe: "Que signifie l'amour pour toi ?",
  schlecht: 'De quoi as-tu besoin quand tu ne vas pas bien ?',
  gelernt: "Qu'as-tu appris de tes relations passées ?",
  zeit_zweit: 'Combien de temps à deux — et combien pour toi ?',
  treue: "Qu'est-ce qui compte pour toi dans la fidélité ?",
  sonntag_zweit: 'Comment imagines-tu un dimanche ordinaire à deux ?',
  fuenf_jahre: 'Où te vois-tu dans cinq ans ?',
  familie_freunde: 'Famille et amis — quelle place doivent-ils avoir ?',
}
