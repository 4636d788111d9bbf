/*
 * Supplies general Russian words that are not tied to one screen, such as buttons, form labels and
 * gender choices.
 */
import type { Uebersetzung } from '../de'

/**
 * andere and divers are separate keys with the same wording, so change them together.
 */
export const g: Uebersetzung['g'] = {
  nochmal: 'Попробовать ещё раз',
  email: 'Эл. почта',
  passwort: 'Пароль',
  weiter: 'Далее',
  abbrechen: 'Отмена',
  speichern: 'Сохранить',
  gespeichert: 'Сохранено.',
  schliessen: 'Закрыть',
  oder: 'или',
  ja: 'Да',
  nein: 'Нет',
  land: 'Страна',
  frau: 'Женщина',
  mann: 'Мужчина',
  andere: 'Другой пол',
  abgebrochen: 'Отменено.',
  divers: 'Другой пол',
  zurueck: 'Назад',
  sprache: 'Язык',
}
