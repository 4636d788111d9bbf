import type { Uebersetzung } from '../de'

export const emoji: Uebersetzung['emoji'] = {
  waehlen: 'Emoji kiezen',
  zuletzt: 'Recent',
  nichts: 'Geen emoji gevonden.',
  suchen: 'Emoji zoeken',
  zuletzt_leer: "Hier verschijnen de emoji's die je het laatst hebt gebruikt.",
  g_smileys: 'Smileys & personen',
  g_tiere: 'Dieren & natuur',
  g_essen: 'Eten & drinken',
  g_aktivitaeten: 'Activiteiten',
  g_reisen: 'Reizen & plaatsen',
  g_objekte: 'Voorwerpen',
  g_symbole: 'Symbolen',
  g_flaggen: 'Vlaggen',
  hautfarbe: 'Huidskleur',
}
