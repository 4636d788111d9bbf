/*
 * Passes the Turkish weekday names on as the planner section.
 */
import type { Uebersetzung } from '../de'
import { wochentage } from './wochentage'

/**
 * The annotation checks that wochentage covers the required keys.
 */
export const planer: Uebersetzung['planer'] = {
  ...wochentage,
}
