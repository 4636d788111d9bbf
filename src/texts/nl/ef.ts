import type { Uebersetzung } from '../de'

export const ef: Uebersetzung['ef'] = {
  ablage: 'Ben je uitgenodigd?',
  ablage_t:
    'Heb je VELUN via een uitnodigingslink geladen? Dan staat je uitnodigingscode op het klembord. VELUN kijkt één keer — alleen naar deze code, verder niets.',
  aendern: 'wijzigen',
  doch: 'Toch {name}',
  frage: 'Wie heeft je uitgenodigd?',
  gewaehlt: 'Uitgenodigd door {name}',
  link_stimmt: 'Uitgenodigd door {name} — klopt dat?',
  nachsehen: 'Kijken',
  nein_anderer: 'Nee, iemand anders',
  nein_danke: 'Nee, bedankt',
  nichts: 'Niemand gevonden. Controleer naam, @naam, code of nummer.',
  niemand: 'Niemand / weet ik niet',
  pflicht: 'Vertel ons alsjeblieft wie je heeft uitgenodigd — of tik op «Niemand / weet ik niet».',
  platz: 'Naam, @naam, code of mobiel nummer',
  von: 'Ben je door {name} uitgenodigd?',
  nachtrag_t: 'Heeft iemand je voor VELUN uitgenodigd? Geef die persoon hier op — dan hoor je bij dat team.',
  nachtrag_ok: 'Dank je — {name} staat nu genoteerd als degene die je heeft uitgenodigd.',
}
