/*
 * Supplies Russian labels for camera and friends, plus the pitch for upgrading from free chat to
 * the full profile.
 */
import type { Uebersetzung } from '../de'

export const cl: Uebersetzung['cl'] = {
  entdecken_text:
    'Ты бесплатно общаешься с друзьями. С полным профилем VELUN ты знакомишься и с новыми людьми, которые тебе подходят, — с комнатами, событиями и PIMO.',
  kamera: 'Камера',
  freunde: 'Друзья',
}
