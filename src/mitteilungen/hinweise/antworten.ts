import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { zielFolgen } from '@/shell/wege/zielFolgen'
import { zielInApp } from '@/shell/wege/zielInApp'
import { zielOeffnen } from '@/shell/wege/zielOeffnen'
import type { ServerHinweis } from '../typen'

export const beantworten = ({ id }: ServerHinweis, bestaetigt: boolean, knopf: boolean): Promise<unknown> =>
  api(pfad`/me/hinweise/${id}/gelesen`, 'POST', { bestaetigt, knopf })

/** Opens what a notice points to: a page of the web, one of the website that the app shows, or a route of its own. */
export async function hinweisFolgen(ziel?: string): Promise<void> {
  if (!ziel) return
  if (/^https?:/.test(ziel)) return zielOeffnen(ziel)
  const gemeint = zielInApp(ziel)
  if (gemeint && !('web' in gemeint)) return zielFolgen(gemeint)
  if (/^\/(?!\/)/.test(ziel)) await zielFolgen({ ort: ziel as never })
}
