/*
 * Describes in Russian what the full profile adds and what stays.
 */
import type { Uebersetzung } from '../de'

export const vp: Uebersetzung['vp'] = {
  text: 'С полным профилем VELUN ты знакомишься с новыми людьми: предложения, комнаты, события, PIMO. Твои чаты и друзья останутся как есть.',
}
