/*
 * Italian texts that invite chat users to the full profile, with camera and friends labels.
 */
import type { Uebersetzung } from '../de'

export const cl: Uebersetzung['cl'] = {
  entdecken_text:
    'Chatti gratis con i tuoi amici. Con il profilo VELUN completo conosci anche persone nuove che vanno bene per te — con stanze, eventi e PIMO.',
  kamera: 'Fotocamera',
  freunde: 'Amici',
}
