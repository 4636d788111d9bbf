/*
 * Supplies Russian texts for the simple view: the offer to switch, its tabs, delivery states
 * spelled out as sentences, and confirmation questions.
 */
import type { Uebersetzung } from '../de'

/**
 * schalter_text quotes the bottom tabs by name, so it has to follow tab_anrufen and tab_hilfe here
 * and tab_chats in the ui section when one of them is reworded.
 */
export const ea: Uebersetzung['ea'] = {
  tab_anrufen: 'Позвонить',
  tab_hilfe: 'Помощь (PIMO)',
  gelesen: 'Прочитано — твоё сообщение увидели.',
  zugestellt: 'Доставлено — ещё не прочитано.',
  gesendet: 'Отправлено — ещё не доставлено.',
  alle: 'Показать все функции',
  frage: 'Хочешь VELUN в простом виде?',
  frage_text: 'Крупнее шрифт, меньше кнопок.',
  frage_spaeter: 'Это всегда можно изменить в аккаунте.',
  ja: 'Да, простой вид',
  nein: 'Нет, все функции',
  titel: 'Простой вид',
  schalter_text: 'Крупнее шрифт, меньше кнопок: внизу только «Чаты», «Позвонить» и «Помощь».',
  konto: 'Мой аккаунт',
  person: 'Добавить человека',
  person_nummer: 'Добавить человека по номеру телефона',
  adressbuch: 'Из адресной книги',
  mehr: 'Ещё',
  ablehnen_frage: 'Точно отклонить запрос от {name}?',
  loeschen_frage: 'Точно удалить это сообщение?',
}
