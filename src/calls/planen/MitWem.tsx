import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Freundschaften } from '@/friends/typen'
import type { Communityliste } from '@/rooms/typen'
import { useDaten } from '@/shell/daten/useDaten'
import { Suchfeld } from '@/shell/kit/feld/Suchfeld'
import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { Fehler } from '@/shell/kit/seite/Fehler'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND } from '@/shell/masse'
import { mitNamen } from '@/shell/schreibweise/mitNamen'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import type { GeplanterAnruf } from '../typen'
import { Partnerbild } from './Partnerbild'

const OHNE_SUCHE = 6
const HOECHSTENS = 40

export interface Partner extends Pick<GeplanterAnruf, 'art' | 'name' | 'foto'> {
  id: string
}

interface Props {
  partner?: Partner
  onWahl: (partner?: Partner) => void
}

/** The friend or the group that a call is planned with. */
export function MitWem({ partner, onWahl }: Props) {
  const freunde = useDaten<Freundschaften>('/me/freundschaften')
  const gruppen = useDaten<Communityliste>('/me/communitys')
  const [suche, setSuche] = useState('')
  const alle = freunde.daten && [
    ...(freunde.daten.freunde ?? []).map(({ user_id: id, name, foto }) => ({
      art: 'freund' as const,
      id,
      name,
      foto,
    })),
    // Without the groups the friends are enough.
    ...(gruppen.daten?.gruppen ?? []).map(({ id, name }) => ({ art: 'gruppe' as const, id, name })),
  ]
  return (
    <View style={stil.alle}>
      <Schrift art="neben" staerke={600}>
        {t('ap.mit', 'Mit wem?')}
      </Schrift>
      {partner ? (
        <Zeile partner={partner} gewaehlt onPress={() => onWahl(undefined)} />
      ) : (
        <>
          {alle && alle.length > OHNE_SUCHE ? (
            <Suchfeld wert={suche} onChange={setSuche} hinweis={t('ga.suchen', 'Kontakte suchen')} />
          ) : null}
          {alle?.length === 0 ? (
            <Schrift farbe="nebel">
              {t('wa.keine_freunde', 'Zum Anrufen brauchst du zuerst Freunde — lade sie ein.')}
            </Schrift>
          ) : null}
          {mitNamen<Partner>(alle ?? [], suche)
            .slice(0, HOECHSTENS)
            .map((einer) => (
              <Zeile key={`${einer.art} ${einer.id}`} partner={einer} onPress={() => onWahl(einer)} />
            ))}
          {freunde.fehler ? <Fehler text={freunde.fehler} nochmal={freunde.neuLaden} /> : null}
        </>
      )}
    </View>
  )
}

interface ZeileProps {
  partner: Partner
  gewaehlt?: boolean
  onPress: () => void
}

const Zeile = ({ partner: { art, id, name, foto }, gewaehlt, onPress }: ZeileProps) => (
  <Tippflaeche role="button" aria-pressed={gewaehlt} onPress={onPress} style={stil.zeile}>
    <Partnerbild name={name} user_id={art === 'freund' ? id : undefined} foto={foto} groesse={36} />
    <Schrift numberOfLines={1} style={stil.name}>
      {name}
    </Schrift>
    {gewaehlt ? (
      <Icon name="close" size={20} color={F.nebel} />
    ) : art === 'gruppe' ? (
      <Schrift art="klein" farbe="nebel">
        {t('wa.gruppe', 'Gruppe')}
      </Schrift>
    ) : null}
  </Tippflaeche>
)

const stil = StyleSheet.create({
  alle: { gap: ABSTAND.s },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m, minHeight: 48 },
  name: { flex: 1 },
})
