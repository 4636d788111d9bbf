import type { Uebersetzung } from '../de'

export const ges: Uebersetzung['ges'] = {
  hinweis:
    'VELUN vervangt geen medisch advies. In noodgevallen: Zwitserland 144 (noodnummer), 143 (Die Dargebotene Hand, een luisterend oor), 147 (kinderen en jongeren) · Duitsland 112, 0800 111 0 111 (telefonische hulplijn) · Oostenrijk 144, 142 (telefonische hulplijn).',
  einwilligung:
    'Ik stem er uitdrukkelijk mee in dat VELUN mijn gegevens in deze ruimte (gezondheidsgegevens) versleuteld opslaat en alleen in de ruimte «Gezondheid» voor suggesties gebruikt — nooit voor reclame, nooit voor een AI, nooit op kaarten daarbuiten. In te trekken in je account.',
}
