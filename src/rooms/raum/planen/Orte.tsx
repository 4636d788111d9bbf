import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Raumpartner } from '@/partner/typen'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { TREFFPUNKT_MAX } from '@/shell/grenzen'
import { Chip } from '@/shell/kit/feld/Chip'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { SchalterZeile } from '@/shell/kit/feld/SchalterZeile'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND } from '@/shell/masse'
import { kmText } from '@/shell/schreibweise/einheiten'
import { t } from '@/shell/texte'
import { ORTE_MAX } from '../../grenzen'
import { type Entwurf, partnerUmschalten } from './entwurf'
import type { Anlassleute } from './typen'

export interface TeilProps {
  raumId: string
  e: Entwurf
  aendern: (neu: Partial<Entwurf>) => void
  titel: ReactNode
}

/** Where one could meet: in words, or at a business nearby. */
export function Orte({ raumId, e: { orte, oeffentlich }, aendern, titel }: TeilProps) {
  const { daten: leute } = useDaten<Anlassleute>(pfad`/me/kunden-raeume/${raumId}/anlass-leute`)
  const { daten } = useDaten<Pick<Raumpartner, 'partner'>>(
    leute?.partner_erlaubt ? pfad`/me/kunden-raeume/${raumId}/anlass-partner` : null,
  )
  return (
    <View style={stil.gruppe}>
      {titel}
      {orte.map(({ name, partner_id }, i) => (
        <View key={i} style={stil.zeile}>
          <View style={stil.feld}>
            <Eingabe
              aria-label={`${t('anl.ort', 'Ort')} ${i + 1}`}
              placeholder={t('anl.ort_platz', 'Ort, z. B. Café am See, Luzern')}
              maxLength={TREFFPUNKT_MAX}
              editable={!partner_id}
              value={name}
              onChangeText={(neuer) => aendern({ orte: orte.with(i, { name: neuer }) })}
            />
          </View>
          {orte.length > 1 ? (
            <Rundknopf
              icon="close"
              label={`${t('anl.weg', 'Entfernen')}: ${name || i + 1}`}
              onPress={() => aendern({ orte: orte.toSpliced(i, 1) })}
            />
          ) : partner_id ? (
            <Rundknopf
              icon="close"
              label={`${t('anl.weg', 'Entfernen')}: ${name}`}
              onPress={() => aendern({ orte: [{ name: '' }] })}
            />
          ) : null}
        </View>
      ))}
      {orte.length < ORTE_MAX ? (
        <Textknopf
          icon="add"
          titel={t('anl.ort', 'Ort')}
          onPress={() => aendern({ orte: [...orte, { name: '' }] })}
        />
      ) : null}
      {daten?.partner?.length ? (
        <>
          <Schrift art="neben" farbe="nebel">
            ★ {t('anl.partner', 'VELUN-Partner in der Nähe:')}
          </Schrift>
          <View style={stil.reihe}>
            {daten.partner.map((betrieb) => (
              <Chip
                key={betrieb.id}
                an={orte.some(({ partner_id }) => partner_id === betrieb.id)}
                text={[betrieb.name, typeof betrieb.km === 'number' && kmText(betrieb.km)]
                  .filter(Boolean)
                  .join(' · ')}
                onPress={() => aendern({ orte: partnerUmschalten(orte, betrieb) })}
              />
            ))}
          </View>
        </>
      ) : null}
      <SchalterZeile
        label={t('anl.oeffentlich', 'Die Orte sind öffentliche Orte (Restaurant, Bahnhof, Park …)')}
        wert={oeffentlich}
        setzen={(neu) => aendern({ oeffentlich: neu })}
      />
    </View>
  )
}

const stil = StyleSheet.create({
  gruppe: { gap: ABSTAND.s },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s },
  feld: { flex: 1 },
  reihe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
})
