import { demobildMalen } from './demofotos'
import { demostimme } from './stimmen'

/** What the demo members have sent comes with the program, or is drawn. */
export const demodatei = async (name: string): Promise<Blob | undefined> =>
  (await demostimme(name)) ??
  (/^demo-\d+-\d+$/.test(name) ? new Blob([new Uint8Array(await demobildMalen(name))]) : undefined)
