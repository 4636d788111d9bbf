import type { Loeschfolgen } from '../../../src/profile/typen'
import { serverZeit } from '../../../src/shell/schreibweise/serverZeit'
import { laeuft } from '../../experiences/sichtbar'
import { istDabei } from '../../experiences/teilnehmen'
import { nurLesen } from '../../lager/beobachten'
import { eigeneOffene } from '../../partner/aufgeben'
import { verdienstDanach } from '../../promoter/rolle/restbetrag'
import { jetzt } from '../../uhr'
import { koerper, modul } from '../../umgebung'
import { kennwortVerlangen } from '../kennwort/verlangen'
import { ueberallAbmelden } from '../sitzungen'
import { FRIST } from './absage'
import { ohnePasswort } from './ohnePasswort'

export const loeschung = modul()

loeschung.post('/me/loeschung', async (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const { passwort } = await koerper<{ passwort: string }>(c)
  if (!ohnePasswort(zustand, ich)) await kennwortVerlangen(c, passwort)
  ich.konto.deletion_at ??= serverZeit(jetzt() + FRIST)
  ueberallAbmelden(zustand, ich.id)
  return c.json({ ok: true })
})

loeschung.get('/me/loeschung', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const erlebnisse = Object.values(nurLesen(zustand.experiences.erlebnisse))
    .filter((eines) => laeuft(eines) && istDabei(eines, ich))
    .sort((a, b) => a.start - b.start)
  // A table for an experience goes with it.
  const tische = eigeneOffene(zustand, ich).filter(({ eine }) => !eine.erlebnis)
  return c.json<Loeschfolgen>({
    abgesagt: [
      ...erlebnisse.map(({ titel }) => titel),
      ...tische.map(({ eine }) => zustand.partner.betriebe[eine.betrieb]?.name ?? ''),
    ],
    verdienst: verdienstDanach(zustand, ich),
  })
})

loeschung.delete('/me/loeschung', (c) => {
  c.get('ich').konto.deletion_at = null
  return c.json({ ok: true })
})
