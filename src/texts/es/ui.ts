/*
 * Labels Spanish navigation tabs and shared controls.
 */
import type { Uebersetzung } from '../de'

/**
 * neu is worded as an action, "Crear", not as "new".
 */
export const ui: Uebersetzung['ui'] = {
  benachrichtigungen: 'Notificaciones',
  pimo_oeffnen: 'Hablar con PIMO',
  test_schild: 'Prueba: solo visible para promotores · Informar de un error',
  tab_raeume: 'Salas',
  neu: 'Crear',
  tab_chats: 'Chats',
  tab_ich: 'Yo',
}
