import type { Uebersetzung } from '../de'

export const js: Uebersetzung['js'] = {
  foto_nach_vorn: 'Deze foto is nu je profielfoto — het is de beste.',
  w_abwarten: 'afwachten',
  coach_ki: 'De coach heeft je toestemming voor AI nodig — in je profiel bij «Gesprek met PIMO».',
  uebersetzen_ki: 'Vertalen heeft je toestemming voor AI nodig — in je profiel bij «Gesprek met PIMO».',
}
