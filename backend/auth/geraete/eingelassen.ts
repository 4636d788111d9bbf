import { type Ruf, tokenHash } from '../../umgebung'

const sitzungVon = (c: Ruf) => c.get('zustand').auth.sitzungen[tokenHash(c)]

/** Another device has let this one in, and nobody has brought a code here since: its own lock may be a stranger's. */
export const eingelassen = (c: Ruf): boolean => sitzungVon(c)?.durch !== undefined

/** A code that went to the member has come back from here. */
export function hierBewiesen(c: Ruf): void {
  const sitzung = sitzungVon(c)
  if (sitzung) delete sitzung.durch
}
