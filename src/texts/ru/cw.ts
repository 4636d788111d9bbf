/*
 * Supplies Russian wording for call entries, message actions and the message info view.
 */
import type { Uebersetzung } from '../de'

/**
 * Braces mark values the caller must fill in: h=1 and m=5 turn std into "1 ч 5 мин". loeschen_n
 * keeps the count in parentheses because a Russian noun changes its ending with the number before
 * it.
 */
export const cw: Uebersetzung['cw'] = {
  verpasst_video: 'Пропущенный видеозвонок',
  verpasst_sprache: 'Пропущенный аудиозвонок',
  sprachanruf: 'Аудиозвонок',
  abgelehnt: 'Отклонён',
  keine_antwort: 'Нет ответа',
  sek: '{n} сек',
  min: '{n} мин',
  std: '{h} ч {m} мин',
  nachricht: 'Сообщение',
  auswaehlen: 'Выбрать сообщение',
  loeschen: 'Удалить',
  loeschen_n: 'Удалить сообщения ({n})?',
  info: 'Информация',
  info_titel: 'Информация о сообщении',
  info_ohne_lesen: 'Отметка о прочтении видна, только если вы оба включили отчёты о прочтении.',
  fixieren: 'Закрепить',
  fix_loesen: 'Открепить',
  fixiert: 'Закреплённое сообщение',
}
