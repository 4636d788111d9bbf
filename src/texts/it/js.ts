import type { Uebersetzung } from '../de'

export const js: Uebersetzung['js'] = {
  foto_nach_vorn: 'Questa foto è ora la tua foto profilo — è la migliore.',
  w_abwarten: 'aspettare',
  coach_ki: "Al coach serve il tuo consenso all'IA — nel profilo, in «Conversazione con PIMO».",
  uebersetzen_ki: "Per tradurre serve il tuo consenso all'IA — nel profilo, in «Conversazione con PIMO».",
}
