import { ApiFehler } from '../ApiFehler'

/** The ways of deletions whose reply was lost. */
const fraglich = new Set<string>()

/** Whoever deletes something again, as the first reply was lost, has what they want when it is gone. */
export async function loeschen<T>(weg: string, rufen: () => Promise<T>): Promise<T> {
  try {
    return await rufen()
  } catch (grund) {
    const status = grund instanceof ApiFehler ? grund.status : undefined
    const schon = fraglich.delete(weg) && (status === 404 || status === 410)
    if (schon) return {} as T
    if (status === 0) fraglich.add(weg)
    throw grund
  }
}
