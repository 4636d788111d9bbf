import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { api } from '@/shell/daten/api'
import { mitLeerem } from '@/shell/daten/mitLeerem'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { Chip } from '@/shell/kit/feld/Chip'
import { Rollreihe } from '@/shell/kit/Rollreihe'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import type { Partnerweg } from './typen'

const KM = 5
/** The nearest ones; the others come with a tap. */
const NAECHSTE = 3
const HOECHSTENS = 30

/** Partner businesses along a tour, of one kind or all. */
export function AmWeg({ id }: { id: string }) {
  const [kategorie, setKategorie] = useState('')
  const alle = usePartnerweg(id, '')
  // While those of a kind load, its choice stays in sight.
  const seine = usePartnerweg(id, kategorie)
  const [ganz, setGanz] = useState(false)
  const gehen = useGehen()
  if (!alle?.kategorien.length) return null
  const name = (eine: string) => t(`ew.pk_${eine}`, eine)
  return (
    <>
      <Schrift role="heading" aria-level={3} staerke={700}>
        {t('tk.am_weg', 'VELUN-Partner auf dem Weg')}
      </Schrift>
      <Rollreihe contentContainerStyle={stil.wahl}>
        {['', ...alle.kategorien].map((eine) => (
          <Chip
            key={eine}
            rolle="radio"
            text={eine ? name(eine) : t('tk.alle', 'Alle')}
            an={eine === kategorie}
            onPress={() => setKategorie(eine)}
          />
        ))}
      </Rollreihe>
      {seine?.partner
        .slice(0, ganz ? HOECHSTENS : NAECHSTE)
        .map(({ id, name: titel, kategorie, ort, km_vom_weg: km, vorteil }) => (
          <View key={id}>
            <Textknopf
              titel={`${titel} ›`}
              onPress={() => gehen({ pathname: '/betrieb/[id]', params: { id } })}
              style={stil.name}
            />
            <Schrift art="klein" farbe="nebel">
              {[name(kategorie), ort, km !== undefined && t('tk.km_vom_weg', '{km} km vom Weg', { km })]
                .filter(Boolean)
                .join(' · ')}
            </Schrift>
            {vorteil ? <Schrift art="neben">{`🎁 ${vorteil}`}</Schrift> : null}
          </View>
        ))}
      {!ganz && seine && seine.partner.length > NAECHSTE ? (
        <Textknopf titel={t('tk.alle_zeigen', 'Alle zeigen')} onPress={() => setGanz(true)} />
      ) : null}
    </>
  )
}

function usePartnerweg(id: string, kategorie: string) {
  const { daten } = useDaten(pfad`/me/erlebnisse/${id}/route/partner?kategorie=${kategorie}`, {
    laden: async () =>
      mitLeerem(
        await api<Partnerweg>(pfad`/me/erlebnisse/${id}/route/partner`, 'POST', { kategorie, km_radius: KM }),
        { kategorien: [], partner: [] },
      ),
  })
  return daten
}

const stil = StyleSheet.create({
  wahl: { gap: ABSTAND.s },
  // As high as a finger needs it, but no further from its words.
  name: { marginBottom: -ABSTAND.m },
})
