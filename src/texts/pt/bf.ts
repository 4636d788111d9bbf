/*
 * Names ten availability states in Portuguese, from available to ill.
 */
import type { Uebersetzung } from '../de'

/**
 * 'Ocupado/a' carries both genders, since the label does not know the person's.
 */
export const bf: Uebersetzung['bf'] = {
  v_verfuegbar: 'Disponível',
  v_beschaeftigt: 'Ocupado/a',
  v_unterwegs: 'A caminho',
  v_meeting: 'Em reunião',
  v_arbeit: 'No trabalho',
  v_sport: 'A fazer desporto',
  v_akku: 'Bateria quase vazia',
  v_schlafe: 'A dormir',
  v_ferien: 'De férias',
  v_krank: 'Doente',
}
