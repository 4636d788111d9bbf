import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useDaten } from '@/shell/daten/useDaten'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Fehler } from '@/shell/kit/seite/Fehler'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { weg } from '../entdecken/weg'
import { raumKurz } from '../raumKurz'
import type { Nahe, Umkreis } from '../typen'
import { useMeinBild } from '../useMeinBild'
import { Vollblatt } from '../Vollblatt'
import { Radar } from './Radar'

const RINGE = [5, 25, 100]

interface Props {
  /** Only those of this room; empty for all. */
  raum: string
  onPerson: (person: Nahe) => void
  onZu: () => void
}

/** The people around the member. */
export function InDerNaehe({ raum, onPerson, onZu }: Props) {
  const gehen = useGehen()
  const { width } = useWindowDimensions()
  const umkreis = useDaten<Umkreis>(weg({ raum }, '/me/umkreis'))
  const meinBild = useMeinBild()
  const titel = [t('ent.umkreis_titel', 'In deiner Nähe'), raum && raumKurz(raum)].filter(Boolean).join(' · ')

  function standort() {
    onZu()
    gehen({ pathname: '/(tabs)/profil', params: { zu: 'standort' } })
  }

  function inhalt() {
    const { daten, fehler } = umkreis
    if (!daten && fehler) return <Fehler text={fehler} nochmal={umkreis.neuLaden} />
    if (daten && !daten.bereit) {
      const { grund = '', grund_code, standort_fehlt } = daten
      return (
        <>
          <Hinweis
            art="warn"
            text={
              grund_code === 'radar_aus'
                ? t(
                    'ew.umkreis_radar_aus',
                    'In diesem geschützten Raum bist du nicht im Umkreis — und siehst darum auch niemanden. Einschalten kannst du es im Profil unter «Geschützter Bereich».',
                  )
                : grund
            }
          />
          {standort_fehlt && (
            <Knopf titel={t('app.standort_einschalten', 'Standort einschalten')} onPress={standort} />
          )}
        </>
      )
    }
    // The rings are there at once; who is near comes into them.
    const { personen = [], ringe = RINGE } = daten ?? {}
    return (
      <>
        <View style={stil.radar}>
          <Radar
            personen={personen}
            ringe={ringe}
            meinBild={meinBild}
            groesse={Math.min(width - 16, 420)}
            onPress={onPerson}
          />
        </View>
        <Schrift art="neben" farbe="nebel" style={stil.mitte}>
          {daten ? werText(personen.length) : t('app.schaue_nach', 'Schaue nach …')}
        </Schrift>
      </>
    )
  }

  return (
    <Vollblatt name={titel} onZu={onZu}>
      <View style={stil.inhalt}>
        <Schrift role="heading" aria-level={1} art="reiter">
          {titel}
        </Schrift>
        <Schrift art="neben" farbe="nebel">
          {t(
            'app.umkreis_text',
            'Drei Ringe: 5 · 25 · 100 km. Richtung ist zufällig, Distanz gerundet — niemand sieht, wo genau du bist.',
          )}
        </Schrift>
        {inhalt()}
      </View>
    </Vollblatt>
  )
}

const werText = (anzahl: number): string =>
  anzahl
    ? `${anzahl} ${
        anzahl === 1 ? t('ent.person', 'Person') : t('ent.personen', 'Personen')
      } · ${t('app.antippen_details', 'antippen für Details')}`
    : t(
        'app.umkreis_leer',
        'Gerade niemand im Umkreis von 100 km, der zu deinen Wünschen passt. Vergrössere den Umkreis im Profil oder schau morgen wieder.',
      )

const stil = StyleSheet.create({
  inhalt: { gap: ABSTAND.m, paddingHorizontal: RAND },
  // As wide as the window lets it be; those on the outer ring stand a little beyond it, their names below them.
  radar: { marginTop: ABSTAND.s, marginHorizontal: 8 - RAND, marginBottom: ABSTAND.xl },
  mitte: { textAlign: 'center' },
})
