/*
 * Asks in French who invited the user, by search, by link or later on.
 */
import type { Uebersetzung } from '../de'

/**
 * pflicht quotes the wording of niemand, so change both together. ablage_t tells the user that the
 * clipboard is looked at once and just for the invitation code, a promise the reading code has to
 * keep.
 */
export const ef: Uebersetzung['ef'] = {
  frage: "Qui t'a invité(e) ?",
  platz: 'Nom, @nom, code ou mobile',
  nichts: 'Personne trouvé. Vérifie le nom, le @nom, le code ou le numéro.',
  niemand: 'Personne / je ne sais pas',
  pflicht: "Dis-nous s'il te plaît qui t'a invité(e) — ou touche «Personne / je ne sais pas».",
  link_stimmt: "Invité(e) par {name} — c'est juste ?",
  nein_anderer: "Non, quelqu'un d'autre",
  doch: 'Si, {name}',
  gewaehlt: 'Invité(e) par {name}',
  aendern: 'modifier',
  ablage: 'Tu as été invité(e) ?',
  ablage_t:
    "As-tu téléchargé VELUN par un lien d'invitation ? Alors ton code d'invitation est dans le presse-papiers. VELUN regarde une seule fois — seulement ce code, rien d'autre.",
  nachsehen: 'Regarder',
  nein_danke: 'Non merci',
  von: "Est-ce que {name} t'a invité(e) ?",
  nachtrag_t:
    "Quelqu'un t'a invité(e) sur VELUN ? Indique cette personne ici — tu feras alors partie de son équipe.",
  nachtrag_ok: "Merci — c'est noté : {name} t'a invité(e).",
}
