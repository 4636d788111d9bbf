/*
 * Supplies the Russian notices and day labels for a conversation, including the reasons writing is
 * blocked.
 */
import type { Uebersetzung } from '../de'

/**
 * The type lookup makes the compiler reject a missing required key or a misspelled one.
 */
export const chat: Uebersetzung['chat'] = {
  beendet: 'Это знакомство завершено.',
  erst_verif: 'Писать можно только после проверки фото.',
  inaktiv: 'Этот аккаунт больше не активен.',
  heute: 'Сегодня',
  gestern: 'Вчера',
  bevor: 'Прежде чем вы встретитесь',
  uebersetzen: 'Перевести',
}
