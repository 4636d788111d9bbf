import type { Serie } from '../../../src/chats/typen'
import { Abweisung } from '../../Abweisung'
import { gemeinter } from '../../friends/person'
import { nurLesen } from '../../lager/beobachten'
import { worteVergessen } from '../../mitteilungen/worteVergessen'
import { tagNummer } from '../../tage'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { modul } from '../../umgebung'
import { inhaltLoeschen } from '../chatmedien/ablauf'
import { dieses, geaendert } from '../chatmedien/chatmedien'
import { OFFEN_MS } from '../chatmedien/frist'
import { bleibtEinmal, darfNochmals, siehtNochmals } from './nochmal'
import { gerettet, serieAm } from './serie'
import { nichtMehrZaehlen, serieMit, serienstand } from './serien'
import { istZurueckholbar } from './snapFuer'

/** What becomes of a snap once it is in a chat. */
export const snaps = modul()

/** Its sender takes it back: for the others there never was one. */
snaps.post('/me/snaps/:id/loeschen', (c) => {
  const { medium, nachricht, chat, ich, zustand } = dieses(c)
  if (!medium.snap || medium.von !== ich.id)
    throw new Abweisung(403, t('abw.snap_fremd', 'Nur eigene Snaps kannst du zurückholen.'))
  if (medium.snap.zurueck) return c.json({ ok: true })
  if (!istZurueckholbar(medium))
    throw new Abweisung(409, t('abw.snap_offen', 'Dieser Snap wurde schon geöffnet.'))
  nichtMehrZaehlen(zustand, chat, medium)
  medium.snap = { ...medium.snap, zurueck: true }
  inhaltLoeschen(c.get('lager').dateien, medium)
  for (const wer of chat.leute) if (wer !== ich.id) nachricht.entferntVon[wer] ??= jetzt()
  worteVergessen(zustand, nachricht.id, 'weg')
  geaendert(zustand, medium)
  return c.json({ ok: true })
})

/** The second look that a member has each day. */
snaps.post('/me/snaps/:id/nochmal', (c) => {
  const { medium, ich, zustand } = dieses(c)
  if (!medium.snap || medium.von === ich.id || !darfNochmals(zustand, medium, ich.id))
    throw new Abweisung(409, t('abw.snap_nochmal', 'Diesen Snap kannst du nicht nochmals ansehen.'))
  if (!siehtNochmals(medium, ich.id)) {
    medium.nochmals = { ...medium.nochmals, [ich.id]: jetzt() + OFFEN_MS }
    zustand.media.nochmalAm[ich.id] = tagNummer()
    // Their other snaps offer it no more.
    for (const anderer of Object.values(nurLesen(zustand.media.medien))) {
      if (anderer.snap && anderer.von !== ich.id && bleibtEinmal(anderer, ich.id)) geaendert(zustand, anderer)
    }
  }
  return c.json({ ok: true })
})

snaps.post('/me/snaps/serien/:id/retten', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const wer = gemeinter(c, c.req.param('id')).id
  const stand = serienstand(zustand, ich, wer)
  const serie = serieMit(zustand, ich, wer)
  const heute = tagNummer()
  // The other one was faster, or the reply to the first try was lost.
  if (stand?.gerettet === heute && serie) return c.json<{ serie: Serie }>({ serie })
  if (!stand || !serie?.rettbar)
    throw new Abweisung(409, t('abw.serie_weg', 'Diese Serie lässt sich nicht mehr retten.'))
  Object.assign(stand, gerettet(stand, heute))
  return c.json<{ serie: Serie }>({ serie: serieAm(stand, heute) })
})
