/*
 * Supplies Russian texts for confirming a number by sending a prepared WhatsApp message, plus
 * status labels.
 */
import type { Uebersetzung } from '../de'

/**
 * kein_whatsapp is the manual fallback, so it needs both {text} and {nummer}; warten needs just
 * {text}.
 */
export const wa: Uebersetzung['wa'] = {
  abgelaufen: 'Время вышло — пожалуйста, начни заново.',
  kein_whatsapp: 'Не удалось открыть WhatsApp. Отправь «{text}» на {nummer} — или выбери «Код по SMS».',
  knopf: 'Подтвердить через WhatsApp',
  nochmal: 'Открыть WhatsApp ещё раз',
  warten: 'В WhatsApp уже готово «{text}» — нажми «Отправить» и вернись. Мы ждём тебя здесь.',
  wartet: 'Ждём твоё сообщение в WhatsApp …',
  status: 'Статус',
  besetzt: 'Занято',
  status_neu_zahl: 'Новые статусы: {n}',
}
