import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import type { Einlader, Einladung } from './typen'

/** The first name of whoever has the code; empty when they gave none. */
export async function einladerName({ art, code }: Einladung): Promise<string> {
  const { vorname } = await api<Einlader>(pfad`/einladung/wer?art=${art}&code=${code}`)
  return vorname || ''
}
