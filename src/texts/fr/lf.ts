/*
 * Explains in French why the country is asked for once.
 */
import type { Uebersetzung } from '../de'

export const lf: Uebersetzung['lf'] = {
  warum: "Le pays détermine le prix, la monnaie et les taxes — c'est pourquoi nous le demandons une fois.",
}
