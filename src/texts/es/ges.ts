/*
 * Holds the Spanish medical notice and the consent to storing health data.
 */
import type { Uebersetzung } from '../de'

/**
 * The emergency numbers are grouped by country, and einwilligung spells out exactly what a user
 * agrees to, limits included.
 */
export const ges: Uebersetzung['ges'] = {
  hinweis:
    'VELUN no sustituye el consejo de un médico. En caso de emergencia: Suiza 144 (emergencias), 143 (Die Dargebotene Hand, ayuda para todos), 147 (niños y jóvenes) · Alemania 112, 0800 111 0 111 (atención telefónica) · Austria 144, 142 (atención telefónica).',
  einwilligung:
    'Acepto expresamente que VELUN guarde cifrados mis datos de esta sala (datos de salud) y los use solo para sugerencias en la sala «Salud»: nunca para publicidad, nunca para una IA, nunca en tarjetas fuera de ella. Revocable en la cuenta.',
}
