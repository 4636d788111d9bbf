/*
 * Supplies general Portuguese button and field labels.
 */
import type { Uebersetzung } from '../de'

/**
 * andere and divers read the same here but stay separate keys, because the type is keyed by name,
 * not by wording.
 */
export const g: Uebersetzung['g'] = {
  nochmal: 'Tentar de novo',
  email: 'E-mail',
  passwort: 'Palavra-passe',
  weiter: 'Continuar',
  abbrechen: 'Cancelar',
  speichern: 'Guardar',
  gespeichert: 'Guardado.',
  schliessen: 'Fechar',
  oder: 'ou',
  ja: 'Sim',
  nein: 'Não',
  land: 'País',
  frau: 'Mulher',
  mann: 'Homem',
  andere: 'Não binário',
  abgebrochen: 'Cancelado.',
  divers: 'Não binário',
  zurueck: 'Voltar',
  sprache: 'Língua',
}
