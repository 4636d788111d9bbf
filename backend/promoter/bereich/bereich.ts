import type { PromoterLinks, WettbewerbStand } from '../../../src/promoter/bereich/typen'
import { angemeldet, modul } from '../../umgebung'
import { promotercode } from '../promoterlinks'
import { nurPromoter } from '../rolle/nurPromoter'
import { wettbewerbStand } from './wettbewerb'

/** What a promoter looks at each day. */
export const bereich = modul()

bereich.get('/promoter/me', angemeldet, (c) => {
  const meiner = promotercode(c)
  return c.json<PromoterLinks>(meiner ? { links: meiner.links, qr: { start: meiner.qr.start } } : {})
})

bereich.get('/promoter/wettbewerb', angemeldet, (c) => {
  const { id } = c.get('ich')
  nurPromoter(c.get('zustand'), id)
  return c.json<WettbewerbStand>(wettbewerbStand(c.get('zustand'), id))
})
