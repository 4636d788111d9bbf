import { t } from '../../texte'

/** A question, and its answers with a dot between them. */
const FRAGEN: Record<string, () => [frage: string, antworten: string]> = {
  morgen: () => [
    t('quiz.morgen', 'Sonntagmorgen, acht Uhr: Wo bist du?'),
    t('quiz.morgen_a', 'Im Bett · Auf einem Berg · Beim Zmorge · Noch wach'),
  ],
  ferien: () => [
    t('quiz.ferien', 'Eine Woche frei. Wohin?'),
    t('quiz.ferien_a', 'Ans Meer · In die Berge · In eine Stadt · Auf den Balkon'),
  ],
  streit: () => [
    t('quiz.streit', 'Nach einem Streit brauche ich …'),
    t('quiz.streit_a', 'ein Gespräch · Zeit für mich · eine Umarmung · etwas zum Lachen'),
  ],
  essen: () => [
    t('quiz.essen', 'Was kommt am Freitagabend auf den Tisch?'),
    t('quiz.essen_a', 'Selbst Gekochtes · Pizza · Fondue · Die Reste von gestern'),
  ],
  feier: () => [
    t('quiz.feier', 'Auf einer Feier kenne ich niemanden. Ich …'),
    t('quiz.feier_a', 'rede mit allen · suche den Hund · helfe in der Küche · gehe früh heim'),
  ],
  geschenk: () => [
    t('quiz.geschenk', 'Das schönste Geschenk ist …'),
    t('quiz.geschenk_a', 'ein gemeinsamer Tag · etwas Selbstgemachtes · ein Brief · eine Überraschung'),
  ],
  planen: () => [
    t('quiz.planen', 'Mein Kalender ist …'),
    t('quiz.planen_a', 'voll und farbig · eine grobe Idee · in meinem Kopf · welcher Kalender?'),
  ],
  regen: () => [
    t('quiz.regen', 'Es regnet den ganzen Tag.'),
    t('quiz.regen_a', 'Film und Decke · Museum · Trotzdem raus · Endlich aufräumen'),
  ],
  musik: () => [
    t('quiz.musik', 'Im Auto läuft …'),
    t('quiz.musik_a', 'alles zum Mitsingen · ein Podcast · ruhige Musik · gar nichts'),
  ],
  mut: () => [
    t('quiz.mut', 'Wozu liesse ich mich sofort überreden?'),
    t('quiz.mut_a', 'Aareschwumm im Mai · Karaoke · Gleitschirm · Zelten im Schnee'),
  ],
}

export const QUIZFRAGEN: readonly string[] = Object.keys(FRAGEN)

export function quizfrage(id: string): { id: string; frage: string; optionen: string[] } {
  const [frage = '', antworten = ''] = FRAGEN[id]?.() ?? []
  return { id, frage, optionen: antworten.split(' · ') }
}
