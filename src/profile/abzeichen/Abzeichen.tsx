import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'
import { adresse } from '@/shell/daten/adresse'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { ABSTAND } from '@/shell/masse'
import { datumText } from '@/shell/schreibweise/zeit'
import { sprache, t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import type { AbzeichenStand, Abzeichen as Eines } from '../typen'
import { useKachelbreite } from '../useKachelbreite'

/** What the member has earned, and what comes next. */
export function Abzeichen() {
  const stand = useDaten<AbzeichenStand>(pfad`/me/abzeichen?lang=${sprache}`)
  return (
    <Seite titel={t('ui.abzeichen', 'Abzeichen')} zurueck="/(tabs)/entdecken" daten={stand} umrisse="karten">
      {({ gruppen = {} }) =>
        Object.entries(gruppen).map(([gruppe, alle]) => (
          <View key={gruppe} style={stil.gruppe}>
            <Schrift role="heading" aria-level={2} groesse={13} staerke={700} farbe="nebel">
              {gruppenname(gruppe)}
            </Schrift>
            <View role="list" style={stil.kacheln}>
              {alle.map((eines) => (
                <Kachel key={eines.id} {...eines} />
              ))}
            </View>
          </View>
        ))
      }
    </Seite>
  )
}

function Kachel({ bild, titel, erreicht, seit = '', fortschritt, nutzen }: Eines) {
  const width = useKachelbreite()
  return (
    <View
      role="listitem"
      style={[
        stil.kachel,
        { width, backgroundColor: F.pflaume, borderColor: erreicht ? `${F.korall}80` : F.linie },
      ]}
    >
      <Image
        source={adresse(bild)}
        accessibilityLabel=""
        contentFit="contain"
        style={[stil.bild, !erreicht && stil.blass]}
      />
      <Schrift art="neben" staerke={700} farbe={erreicht ? 'milch' : 'nebel'} style={stil.mitte}>
        {titel}
      </Schrift>
      {erreicht ? (
        <Schrift art="klein" farbe="minzeText" style={stil.mitte}>
          {`✓ ${datumText(seit)}`.trim()}
        </Schrift>
      ) : fortschritt ? (
        <Schrift art="klein" farbe="nebel" style={stil.mitte}>
          {fortschritt}
        </Schrift>
      ) : null}
      {nutzen ? (
        <Schrift art="klein" farbe="nebel" style={stil.mitte}>
          {nutzen}
        </Schrift>
      ) : null}
    </View>
  )
}

function gruppenname(gruppe: string): string {
  const namen: Record<string, string> = {
    kunde_treue: t('ui.ag_treue', 'Dabei bleiben'),
    promoter_kunden: t('ui.ag_pk', 'Promoter · Kunden'),
    promoter_team: t('ui.ag_pt', 'Promoter · Team'),
    rang: t('ui.ag_rang', 'Rang'),
    person: t('ui.ag_person', 'Team VELUN'),
    reserviert: t('ui.ag_reserviert', 'Besondere'),
    snap_serie: t('abz.g_snap', 'Snap-Serie 🔥'),
  }
  return namen[gruppe] ?? gruppe
}

const stil = StyleSheet.create({
  gruppe: { gap: ABSTAND.s },
  kacheln: { flexDirection: 'row', flexWrap: 'wrap', columnGap: '2.75%', rowGap: ABSTAND.s },
  kachel: {
    alignItems: 'center',
    gap: ABSTAND.xs,
    paddingVertical: ABSTAND.m,
    paddingHorizontal: ABSTAND.xs,
    borderWidth: 1,
    borderRadius: R.mittel,
  },
  bild: { width: 64, height: 64 },
  blass: { opacity: 0.3 },
  mitte: { textAlign: 'center' },
})
