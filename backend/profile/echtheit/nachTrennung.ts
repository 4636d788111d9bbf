import { type Nach, nichts } from '../../trennung'
import { meinProfil } from '../meinProfil'
import { bestaetigen } from './stand'

export const nach: Nach = {
  ...nichts('block', 'ende', 'hinaus', 'raumWeg', 'abgesagt', 'abgemeldet', 'promoterende', 'geloescht'),
  /** The selfie was compared with the photo that leads the account that goes: it counts on where that one leads afterwards. */
  vereint(zustand, { wer, mit }) {
    const gilt = zustand.mitglieder[wer]?.konto.selfie_verifiziert && !meinProfil(zustand, mit).fotos.length
    if (!gilt) return undefined
    const { biometrie } = meinProfil(zustand, wer).einwilligungen
    const seit = zustand.verifikation.selfies[wer]?.seit
    return () => {
      const bleibt = zustand.mitglieder[mit]
      if (bleibt) bestaetigen(zustand, bleibt)
      const stand = zustand.verifikation.selfies[mit]
      if (stand && seit) stand.seit = seit
      if (biometrie) meinProfil(zustand, mit).einwilligungen.biometrie ??= biometrie
    }
  },
}
