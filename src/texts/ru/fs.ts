/*
 * Supplies Russian invitation texts, with {name} standing for inviter or invitee.
 */
import type { Uebersetzung } from '../de'

export const fs: Uebersetzung['fs'] = {
  einladen: 'Пригласить',
  hallo_einlader: '👋 Тебя приглашает {name}',
  hallo_eingeladen: 'Новое: {name} теперь здесь благодаря тебе',
  hallo_sagen: 'Поздороваться',
}
