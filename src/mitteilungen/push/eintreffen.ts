import { beantworten } from '@/calls/eingang/beantwortet'
import { anzeigen, beimEintreffen } from '@/platform/push/eintreffen'
import { gemeldete, meldungWeg } from '@/platform/push/push'
import { tokenLesen } from '@/shell/konto/token'
import { KLINGELN_MS } from '@/shell/push/ort'
import type { Handypush, Pushruecknahme } from '../typen'
import { kanalBereit } from './kanaele'

/** The calls whose tasks still run, with what ends them. */
const klingelnde = new Map<string, () => void>()
/** Taken back: the push that brings one may be the slower of the two. */
const vorbei = new Set<string>()

beimEintreffen<Handypush | Pushruecknahme>('velun-mitteilungen', (push) =>
  'weg' in push ? zuruecknehmen(push) : zeigen(push),
)

/** Before it calls anybody: a phone just woken may have no line. */
async function zeigen(push: Handypush): Promise<void> {
  const { kennung, leise, daten } = push
  // Whoever has signed out hears of nothing, even while the back end doesn't know it yet.
  if (vorbei.has(kennung) || !(await tokenLesen())) return
  if (leise && !(await gemeldete()).some((eine) => eine.kennung === kennung)) return
  await kanalBereit(push.kanal).catch(() => undefined)
  await anzeigen(push)
  if (daten.art === 'anruf') await ausklingeln(kennung)
}

/** Soon after the last task the system ends an app without a screen, even under the finger that answers. */
async function ausklingeln(kennung: string): Promise<void> {
  await new Promise<void>((fertig) => {
    klingelnde.set(kennung, fertig)
    setTimeout(fertig, KLINGELN_MS)
  })
  klingelnde.delete(kennung)
  await meldungWeg(kennung)
}

async function zuruecknehmen({ weg, anruf_id }: Pushruecknahme): Promise<void> {
  for (const kennung of weg) {
    vorbei.add(kennung)
    await meldungWeg(kennung)
    klingelnde.get(kennung)?.()
  }
  // The app may be ringing by itself, behind others.
  if (anruf_id) beantworten(anruf_id)
}
