import type { Uebersetzung } from '../de'

export const ef: Uebersetzung['ef'] = {
  ablage: 'Tu as été invité(e) ?',
  ablage_t:
    "As-tu téléchargé VELUN par un lien d'invitation ? Alors ton code d'invitation est dans le presse-papiers. VELUN regarde une seule fois — seulement ce code, rien d'autre.",
  aendern: 'modifier',
  doch: 'Si, {name}',
  frage: "Qui t'a invité(e) ?",
  gewaehlt: 'Invité(e) par {name}',
  link_stimmt: "Invité(e) par {name} — c'est juste ?",
  nachsehen: 'Regarder',
  nein_anderer: "Non, quelqu'un d'autre",
  nein_danke: 'Non merci',
  nichts: 'Personne trouvé. Vérifie le nom, le @nom, le code ou le numéro.',
  niemand: 'Personne / je ne sais pas',
  pflicht: "Dis-nous s'il te plaît qui t'a invité(e) — ou touche «Personne / je ne sais pas».",
  platz: 'Nom, @nom, code ou numéro de mobile',
  von: "Est-ce que {name} t'a invité(e) ?",
}
