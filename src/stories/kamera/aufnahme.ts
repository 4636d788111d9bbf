import type { GewaehltesMedium } from '@/media/senden/gewaehlt'
import type { Bilddatei } from '@/platform/kamera/Sucherbild'

/** What the viewfinder has taken, as the editors take it; a film has its length in seconds. */
export function aufnahme({ uri, mime, breite, hoehe }: Bilddatei, dauer = 0): GewaehltesMedium {
  const art = mime.startsWith('video/') ? 'video' : 'foto'
  const name = art === 'video' ? `video.${mime.slice('video/'.length)}` : 'foto.jpg'
  return { uri, art, mime, dauer, breite, hoehe, live: false, name }
}
