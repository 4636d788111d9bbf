import type { Uebersetzung } from '../de'

export const cl: Uebersetzung['cl'] = {
  entdecken_text:
    'Je chat gratis met je vrienden. Met het volledige VELUN-profiel leer je ook nieuwe mensen kennen die bij je passen — met ruimtes, events en PIMO.',
  kamera: 'Camera',
  freunde: 'Vrienden',
}
