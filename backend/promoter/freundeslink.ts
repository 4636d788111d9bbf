import type { Ruf } from '../umgebung'
import { websiteAdresse } from '../website/website'
import { codeVergeben, codeVon } from './codes'

/** The member's own address on the website, by which others join. */
export function freundeslink(c: Ruf): string {
  const { id } = c.get('ich')
  const zustand = c.get('zustand')
  const code = codeVon(zustand, 'f', id) ?? codeVergeben(zustand, 'f', id)
  return `${websiteAdresse(c)}/f/${code}`
}
