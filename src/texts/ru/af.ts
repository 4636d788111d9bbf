/*
 * Explains in Russian that login uses an e-mailed code, without a password.
 */
import type { Uebersetzung } from '../de'

export const af: Uebersetzung['af'] = {
  einfuegen: 'Вставить код',
  kein_passwort: 'Пароль не нужен — ты всегда входишь по коду, который мы присылаем по эл. почте.',
}
