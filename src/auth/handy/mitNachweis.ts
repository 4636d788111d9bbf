import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { codes } from '../beitritt/einladungsfelder'
import { felder } from './aufgabe'

/** A request that costs a solved puzzle. One that may have run out on its way is repeated with the next. */
export async function mitNachweis<T>(weg: string, angaben: object): Promise<T> {
  const anfragen = async () => api<T>(weg, 'POST', { ...angaben, ...(await codes()), ...(await felder()) })
  return anfragen().catch((grund) => {
    if (grund instanceof ApiFehler && grund.status === 400) return anfragen()
    throw grund
  })
}
