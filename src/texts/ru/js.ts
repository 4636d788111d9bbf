/*
 * Supplies Russian hints on photo choice and AI consent; the consent hints quote a profile
 * section's title, so both depend on it.
 */
import type { Uebersetzung } from '../de'

export const js: Uebersetzung['js'] = {
  foto_nach_vorn: 'Теперь это твоё фото профиля — оно лучшее.',
  w_abwarten: 'подождать',
  coach_ki: 'Коучу нужно твоё согласие на ИИ — в профиле, раздел «Разговор с PIMO».',
  uebersetzen_ki: 'Для перевода нужно твоё согласие на ИИ — в профиле, раздел «Разговор с PIMO».',
}
