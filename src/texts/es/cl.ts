import type { Uebersetzung } from '../de'

export const cl: Uebersetzung['cl'] = {
  entdecken_text:
    'Chateas gratis con tus amigos. Con el perfil completo de VELUN conoces además a gente nueva que encaja contigo, con salas, eventos y PIMO.',
  kamera: 'Cámara',
  freunde: 'Amigos',
}
