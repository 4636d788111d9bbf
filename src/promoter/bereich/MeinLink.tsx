import { useDaten } from '@/shell/daten/useDaten'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Karte } from '@/shell/kit/Karte'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { Linkknoepfe } from './Linkknoepfe'
import type { PromoterLinks } from './typen'

/** The link by which customers become the promoter's. */
export function MeinLink() {
  const link = useDaten<PromoterLinks>('/promoter/me').daten?.links?.kunde
  return (
    <Platz luecke={ABSTAND.l}>
      {link ? (
        <Karte titel={t('pr.mein_link', 'Dein persönlicher Link')} icon="link-outline">
          <Schrift staerke={700}>
            {t('pr.mein_link_t', 'Das ist dein Link — wer sich darüber anmeldet, gehört zu dir.')}
          </Schrift>
          <Schrift selectable farbe="korall">
            {link}
          </Schrift>
          <Linkknoepfe link={link} />
        </Karte>
      ) : null}
    </Platz>
  )
}
