import type { Uebersetzung } from '../de'

export const js: Uebersetzung['js'] = {
  foto_nach_vorn: 'To zdjęcie jest teraz twoim zdjęciem profilowym — jest najlepsze.',
  w_abwarten: 'poczekać',
  coach_ki: 'Coach potrzebuje twojej zgody na AI — w profilu przy «Rozmowa z PIMO».',
  uebersetzen_ki: 'Tłumaczenie wymaga twojej zgody na AI — w profilu przy «Rozmowa z PIMO».',
}
