/*
 * Labels camera and friends in French and describes what the full profile adds.
 */
import type { Uebersetzung } from '../de'

export const cl: Uebersetzung['cl'] = {
  entdecken_text:
    'Tu discutes gratuitement avec tes amis. Avec le profil VELUN complet, tu rencontres en plus de nouvelles personnes qui te correspondent — avec des espaces, des événements et PIMO.',
  kamera: 'Caméra',
  freunde: 'Amis',
}
