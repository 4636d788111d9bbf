import { StyleSheet } from 'react-native'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Chipwahl } from '@/shell/kit/feld/Chipwahl'
import { Skala } from '@/shell/kit/feld/Skala'
import { t } from '@/shell/texte'
import type { Persoenlichkeit, ProfilDaten } from '../typen'
import { skalen, stile } from './persoenlichkeit'

interface Props {
  profil: ProfilDaten
  offen: boolean
  /** Hears the one answer that a tap gave. */
  onChange: (antwort: Persoenlichkeit) => void
  onClose: () => void
}

export function PersoenlichkeitBlatt({ profil, offen, onChange, onClose }: Props) {
  const { personality = {}, dating_raum } = profil
  return (
    <Blatt
      hoch
      offen={offen}
      titel={t('profil.so_bist_du', 'So bist du')}
      unter={t('app.antippen_1_5', 'Antippen — 1 bis 5')}
      onClose={onClose}
    >
      <Blattrolle contentContainerStyle={stil.inhalt}>
        {skalen(dating_raum).map(({ key, links, rechts }) => (
          <Skala
            key={key}
            links={links}
            rechts={rechts}
            wert={personality[key]}
            onChange={(punkt) => onChange({ [key]: punkt })}
          />
        ))}
        {stile().map(({ key, titel, wahl }) => (
          <Chipwahl
            key={key}
            gross
            titel={titel}
            werte={wahl}
            wert={personality[key]}
            onWahl={(wert) => onChange({ [key]: wert })}
          />
        ))}
      </Blattrolle>
    </Blatt>
  )
}

const stil = StyleSheet.create({
  inhalt: { gap: 20, paddingHorizontal: 20, paddingVertical: 8 },
})
