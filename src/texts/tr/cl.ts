/*
 * Supplies Turkish labels for camera and friends, and the text promoting the full profile.
 */
import type { Uebersetzung } from '../de'

export const cl: Uebersetzung['cl'] = {
  entdecken_text:
    'Arkadaşlarınla ücretsiz sohbet ediyorsun. Tam VELUN profiliyle sana uyan yeni insanlarla da tanışırsın — odalar, etkinlikler ve PIMO ile.',
  kamera: 'Kamera',
  freunde: 'Arkadaşlar',
}
