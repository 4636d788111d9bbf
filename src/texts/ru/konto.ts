/*
 * Supplies Russian account page labels, chiefly the names of the individual consents.
 */
import type { Uebersetzung } from '../de'

/**
 * The z_ entries name what a person agreed to, so a rewording must keep the same scope.
 */
export const konto: Uebersetzung['konto'] = {
  z_agb: 'Условия и защита данных',
  z_sensibel: 'Чувствительные поля профиля',
  z_biometrie: 'Проверка по селфи (биометрия)',
  z_standort: 'Местоположение',
  z_marketing: 'Рекламные письма',
  z_kontakte: 'Сверка контактов (приложение)',
  z_gesundheit: 'Данные о здоровье (комната «Здоровье»)',
  z_geschuetzt_bilder: 'Проверка изображений ИИ в защищённом разделе',
  logout: 'Выйти',
  titel: 'Мой аккаунт',
}
