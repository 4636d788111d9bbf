/*
 * Collects general Spanish labels for buttons, form fields and short confirmations.
 */
import type { Uebersetzung } from '../de'

/**
 * andere and divers are separate keys with the same wording, so change both together.
 */
export const g: Uebersetzung['g'] = {
  nochmal: 'Reintentar',
  email: 'Correo electrónico',
  passwort: 'Contraseña',
  weiter: 'Continuar',
  abbrechen: 'Cancelar',
  speichern: 'Guardar',
  gespeichert: 'Guardado.',
  schliessen: 'Cerrar',
  oder: 'o',
  ja: 'Sí',
  nein: 'No',
  land: 'País',
  frau: 'Mujer',
  mann: 'Hombre',
  andere: 'No binario',
  abgebrochen: 'Cancelado.',
  divers: 'No binario',
  zurueck: 'Atrás',
  sprache: 'Idioma',
}
