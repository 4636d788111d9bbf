/*
 * Supplies Portuguese labels for camera and friends, and a pitch for the full profile.
 */
import type { Uebersetzung } from '../de'

export const cl: Uebersetzung['cl'] = {
  entdecken_text:
    'Conversas grátis com os teus amigos. Com o perfil VELUN completo conheces também pessoas novas que combinam contigo — com salas, eventos e PIMO.',
  kamera: 'Câmara',
  freunde: 'Amigos',
}
