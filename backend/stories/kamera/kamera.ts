import { AUFNAHME_MAX_S } from '../../../src/media/grenzen'
import type { KameraGesendet, Snapliste, SnapStand } from '../../../src/stories/kamera/typen'
import { modul } from '../../umgebung'
import { empfaenger } from './empfaenger'
import { aufnahmeSenden } from './senden'

/** The camera: to whom it can send, and what it sends. */
export const kamera = modul()

kamera.get('/me/snaps/stand', (c) => c.json<SnapStand>({ video_max: AUFNAHME_MAX_S }))

kamera.get('/me/snaps/empfaenger', (c) => c.json<Snapliste>(empfaenger(c.get('zustand'), c.get('ich'))))

kamera.post('/me/kamera/senden', async (c) => c.json<KameraGesendet>(await aufnahmeSenden(c)))
