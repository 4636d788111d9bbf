import { doppelteVereinen } from '../../chats/posteingang/doppelte'
import { alleTrennen } from '../../friends/trennen'
import type { Lager } from '../../lager/lager'
import { zusammenfuehren } from '../../lager/wessen'
import type { Mitglied } from '../../mitglied'
import { bestaetigen } from '../../profile/echtheit/stand'
import { meinProfil } from '../../profile/meinProfil'
import { themenchatsVereinen } from '../../rooms/verlassen'
import type { Zustand } from '../../zustand'
import { nummerGeben } from '../nummerGeben'

/** A full account counts more than one for chatting, and that more than one for promoters. */
const rang = ({ konto }: Mitglied): number => (konto.nur_promoter ? 0 : konto.nur_chat ? 1 : 2)

/** Makes one of two accounts, with the number just proved. The fuller one stays, else the one in use. */
export function vereinen(lager: Lager, ich: Mitglied, anderes: Mitglied, nummer = ''): Mitglied {
  const [bleibt, geht] = rang(anderes) > rang(ich) ? [anderes, ich] : [ich, anderes]
  const gilt = nummer || ich.nummer || anderes.nummer
  const selfie = geltendesSelfie(lager.zustand, geht, bleibt)
  themenchatsVereinen(lager.zustand, geht.id, bleibt.id)
  // Whoever had an account before is not led in once more.
  delete lager.zustand.promoter.einstiege[geht.id]
  zusammenfuehren(lager, geht.id, bleibt.id)
  if (selfie) selfieUebernehmen(lager.zustand, bleibt, selfie)
  if (gilt) nummerGeben(bleibt, gilt)
  doppelteVereinen(lager.zustand, bleibt)
  alleTrennen(lager.zustand, bleibt.id)
  return bleibt
}

/** It was compared with the photo that leads the account that goes: it counts on where that one leads afterwards. */
function geltendesSelfie(zustand: Zustand, geht: Mitglied, bleibt: Mitglied) {
  if (!geht.konto.selfie_verifiziert || meinProfil(zustand, bleibt.id).fotos.length) return undefined
  const { biometrie } = meinProfil(zustand, geht.id).einwilligungen
  return { biometrie, seit: zustand.verifikation.selfies[geht.id]?.seit }
}

function selfieUebernehmen(
  zustand: Zustand,
  wer: Mitglied,
  { biometrie, seit }: NonNullable<ReturnType<typeof geltendesSelfie>>,
): void {
  bestaetigen(zustand, wer)
  const stand = zustand.verifikation.selfies[wer.id]
  if (stand && seit) stand.seit = seit
  if (biometrie) meinProfil(zustand, wer.id).einwilligungen.biometrie ??= biometrie
}
