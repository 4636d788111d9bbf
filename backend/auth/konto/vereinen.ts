import type { Lager } from '../../lager/lager'
import { zusammenfuehren } from '../../lager/wessen'
import type { Mitglied } from '../../mitglied'
import { getrennt } from '../../trennung'
import { nummerGeben } from '../nummer/nummerGeben'
import { andereAbmelden } from '../sitzungen'

/** A full account counts more than one for chatting, and that more than one for promoters. */
const rang = ({ konto }: Mitglied): number => (konto.nur_promoter ? 0 : konto.nur_chat ? 1 : 2)

/**
 * Makes one of two accounts, with the number just proved. The fuller one stays, else the one in use; `anmeldung` is that
 * of the device that has asked for it.
 */
export function vereinen(
  lager: Lager,
  ich: Mitglied,
  anderes: Mitglied,
  { nummer = '', anmeldung = '' } = {},
): Mitglied {
  const [bleibt, geht] = rang(anderes) > rang(ich) ? [anderes, ich] : [ich, anderes]
  const gilt = nummer || ich.nummer || anderes.nummer
  andereAbmelden(lager.zustand, geht.id, anmeldung)
  getrennt(lager.zustand, 'vereint', { wer: geht.id, mit: bleibt.id }, () => {
    zusammenfuehren(lager, geht.id, bleibt.id)
    if (gilt) nummerGeben(bleibt, gilt)
  })
  return bleibt
}
