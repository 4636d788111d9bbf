/*
 * Supplies Turkish hints on photo choice and AI consent; both consent hints quote the same profile
 * section title.
 */
import type { Uebersetzung } from '../de'

export const js: Uebersetzung['js'] = {
  foto_nach_vorn: 'Bu fotoğraf artık profil fotoğrafın — en iyisi bu.',
  w_abwarten: 'beklemek',
  coach_ki: 'Koç için yapay zekâ onayın gerekir — profilde «PIMO ile konuşma» bölümünde.',
  uebersetzen_ki: 'Çeviri için yapay zekâ onayın gerekir — profilde «PIMO ile konuşma» bölümünde.',
}
