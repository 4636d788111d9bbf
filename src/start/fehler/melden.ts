import { bauart } from '@/platform/geraet/bauart'
import { api } from '@/shell/daten/api'
import { EIGENE_VERSION } from '@/shell/daten/einstellungen'
import { bereinigt } from '@/shell/fehler/bereinigt'
import { alsFehler } from './alsFehler'
import { offeneRoute } from './route'

const HOECHSTENS = 15
const GEDULD_MS = 4000

const gemeldet = new Set<string>()

export interface Umstaende {
  /** "start" before the app could show a failure, "global" after that, "render" while it drew. */
  art: 'start' | 'global' | 'render'
  fatal: boolean
  komponente?: string
}

/** Tells the back end of a failure of the app, each once and a few in a run; answers whether it has heard. */
export async function fehlerMelden(
  was: unknown,
  { art, fatal, komponente = '' }: Umstaende,
): Promise<boolean> {
  const { name, message, stack = '' } = alsFehler(was)
  const nachricht = bereinigt(!name || message.startsWith(name) ? message : `${name}: ${message}`, 1000)
  const ohneWorte = bereinigt(stack.replace(message, ''), 6000)
  const schluessel = `${nachricht}|${ohneWorte.split('\n')[1] ?? ''}`
  if (gemeldet.has(schluessel) || gemeldet.size >= HOECHSTENS) return false
  gemeldet.add(schluessel)

  const abbruch = new AbortController()
  const uhr = setTimeout(() => abbruch.abort(), GEDULD_MS)
  const { app_version, ...geraet } = bauart()
  const bericht = {
    nachricht,
    stack: ohneWorte,
    komponente: komponente.slice(0, 3000),
    pfad: offeneRoute.lesen(),
    art,
    fatal,
    ...geraet,
    app_version: app_version || EIGENE_VERSION,
  }
  try {
    await api('/app/fehler', 'POST', bericht, { abbruch: abbruch.signal })
    return true
  } catch (grund) {
    console.warn('[fehlerbericht]', (grund as Error).message)
    return false
  } finally {
    clearTimeout(uhr)
  }
}
