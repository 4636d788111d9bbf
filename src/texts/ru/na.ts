/*
 * Supplies Russian texts for a message request from someone outside the contacts.
 */
import type { Uebersetzung } from '../de'

/**
 * gemeinsam_1 has its number built in; gemeinsam_n puts {n} after a colon, so 3 and 5 need no
 * different noun endings.
 */
export const na: Uebersetzung['na'] = {
  anfrage_text: '{name} хочет тебе написать',
  nur_name: 'Пока ты не примешь запрос, вы видите друг у друга только имя и фото.',
  annehmen: 'Принять · в контакты',
  ignorieren: 'Игнорировать',
  nicht_kontakt: 'Нет в твоих контактах',
  gemeinsam_1: '1 общий контакт',
  gemeinsam_n: 'Общие контакты: {n}',
  blockiert_ok: 'Заблокировано. {name} больше не сможет тебе писать.',
  label: 'Запрос на переписку',
}
