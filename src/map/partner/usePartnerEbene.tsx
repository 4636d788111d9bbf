import { useState } from 'react'
import type { Kartenpartner } from '@/partner/typen'
import { Chip } from '@/shell/kit/feld/Chip'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { t } from '@/shell/texte'
import type { Grenzen } from '../ansicht/ansicht'
import { type Haufen, haufen } from '../ansicht/haufen'
import type { Kartenebene, Nadel } from '../landkarte/typen'
import type { Punkt } from '../typen'
import { ALLE, kartenWeg } from './anfrage'
import { haufenfarbe, zeichenVon } from './farben'
import { PartnerBlatt } from './PartnerBlatt'
import { Partnerfilter } from './Partnerfilter'
import { Haufennadel, Partnernadel } from './Partnernadel'
import { usePartnerImBild, useSparten } from './usePartnerImBild'

const LEER: Kartenebene = { chips: [], nadeln: [] }

/** The partner businesses in sight, as a layer of the map; a chip turns it on. */
export function usePartnerEbene(bild?: Grenzen, ich?: Punkt): Kartenebene {
  const [an, setAn] = useState(false)
  const ebene = usePartner(an, bild, ich)
  if (!ebene) return LEER
  const chip = <Chip key="partner" text={t('sg.ka_partner', 'Partner')} an={an} onPress={() => setAn(!an)} />
  return { ...(an ? ebene : LEER), chips: [chip] }
}

/** The same without its chip; none where there are no businesses for this member, or not yet. */
export function usePartner(an: boolean, bild?: Grenzen, ich?: Punkt): Kartenebene | undefined {
  const darf = useFunktionen().an('partner')
  const sparten = useSparten()
  const [filter, setFilter] = useState(ALLE)
  const [offen, setOffen] = useState<readonly Kartenpartner[]>()
  const { antwort, fehler } = usePartnerImBild(an && bild ? kartenWeg(bild, filter) : null)
  if (!darf || !sparten) return undefined

  function nadel({ glieder, ...ort }: Haufen<Kartenpartner>): Nadel {
    const [einer, ...andere] = glieder
    const onPress = () => setOffen(glieder)
    if (!einer || andere.length) {
      const n = glieder.length
      return {
        ...ort,
        key: `h${einer?.id} ${n}`,
        ...{ breite: 44, hoehe: 44, ankerX: 22, ankerY: 22, onPress },
        label: t('pk.n', '{n} Partner', { n }),
        inhalt: <Haufennadel n={n} farbe={haufenfarbe(sparten ?? [], glieder)} />,
      }
    }
    const { id, name, hauptsparte = '', aktion } = einer
    return {
      ...ort,
      key: `p${id}`,
      ...{ breite: 40, hoehe: 40, ankerX: 20, ankerY: 20, onPress },
      label: `${name} · ${t(`partner.hs.${hauptsparte}`, hauptsparte)}`,
      inhalt: <Partnernadel {...zeichenVon(sparten ?? [], hauptsparte)} aktion={Boolean(aktion)} />,
    }
  }

  const gewaehlt = filter.sparten.length > 0
  const leer = gewaehlt && antwort !== undefined && !antwort.partner?.length
  return {
    chips: [],
    filter: <Partnerfilter sparten={sparten} filter={filter} setzen={setFilter} />,
    nadeln: haufen(antwort?.partner ?? [], bild?.z ?? 7).map(nadel),
    hinweis:
      fehler ||
      (antwort?.mehr
        ? t('pk.mehr', 'Zoome näher heran, um alle zu sehen.')
        : leer
          ? t('pk.leer', 'In diesem Ausschnitt gibt es noch keine Partner dieser Sparte.')
          : undefined),
    blatt: (
      <PartnerBlatt
        partner={offen}
        sparten={sparten}
        ich={ich}
        onWahl={(einer) => setOffen([einer])}
        onZu={() => setOffen(undefined)}
      />
    ),
  }
}
