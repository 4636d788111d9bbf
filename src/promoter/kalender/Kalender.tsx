import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { Wahl } from '@/shell/kit/feld/Wahl'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { ABSTAND, TIPP } from '@/shell/masse'
import { amTag } from '@/shell/schreibweise/zeit'
import { locale, sprache, t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { umgeschaltet } from '@/shell/umgeschaltet'
import { portalOeffnen } from '@/shell/wege/portalOeffnen'
import { NurPromoter } from '../NurPromoter'
import { EintragZeile } from './EintragZeile'
import { Feed } from './Feed'
import { GRUPPENFARBE, gruppenname } from './gruppen'
import { Incentive } from './Incentive'
import { tage } from './tage'
import { GRUPPEN, type Gruppe, type IncentiveDaten, type KalenderDaten } from './typen'

/** What promoters are invited to, day by day, and what they can win. */
export function Kalender() {
  const kalender = useDaten<KalenderDaten>(pfad`/promoter/kalender?lang=${sprache}`)
  const incentives = useDaten<{ incentives?: IncentiveDaten[] }>(pfad`/promoter/incentives?lang=${sprache}`)
  const [gruppen, setGruppen] = useState<readonly Gruppe[]>(GRUPPEN)
  const neuLaden = () => Promise.all([kalender.neuLaden(), incentives.neuLaden()])
  const umschalten = (eine: Gruppe) => setGruppen((bisher) => umgeschaltet(bisher, eine))

  const titel = t('kal.nav', 'VELUN-Kalender')
  if (kalender.status === 403) return <NurPromoter titel={titel} grund={kalender.fehler} />
  return (
    <Seite titel={titel} zurueck="/promoter" daten={{ ...kalender, neuLaden }} umrisse="karten">
      {({ eintraege = [], feed }) => {
        const gezeigt = tage(eintraege, gruppen)
        return (
          <>
            <View style={stil.chips}>
              {GRUPPEN.map((eine) => (
                <Gruppenchip
                  key={eine}
                  gruppe={eine}
                  an={gruppen.includes(eine)}
                  onPress={() => umschalten(eine)}
                />
              ))}
            </View>
            {gruppen.includes('incentives')
              ? incentives.daten?.incentives?.map((eines) => (
                  <Incentive key={eines.id} i={eines} onGeaendert={neuLaden} />
                ))
              : null}
            {gruppen.includes('incentives') && incentives.daten && !incentives.daten.incentives?.length ? (
              <Schrift farbe="nebel">{t('ic.leer', 'Gerade läuft kein Incentive.')}</Schrift>
            ) : null}
            {gezeigt.length ? null : (
              <Schrift farbe="nebel">{t('kal.leer', 'In diesem Zeitraum steht nichts an.')}</Schrift>
            )}
            {gezeigt.map(([tag, darin]) => (
              <View key={tag} style={stil.tag}>
                <Schrift role="heading" aria-level={2} staerke={700}>
                  {ueberschrift(tag)}
                </Schrift>
                {darin.map((eintrag) => (
                  <EintragZeile key={eintrag.id} e={eintrag} />
                ))}
              </View>
            ))}
            <Feed aktiv={feed?.aktiv === true} onGeaendert={kalender.neuLaden} />
            <Knopf
              klein
              leise
              icon="open-outline"
              titel={`${t('kal.monat', 'Monat')} · ${t('kal.woche', 'Woche')}`}
              onPress={() => portalOeffnen('/promoter#kalender')}
            />
          </>
        )
      }}
    </Seite>
  )
}

/** "Samedi 2 janvier": many languages write only the beginning with a capital. */
function ueberschrift(tag: string): string {
  const datum = amTag(tag, { weekday: 'long', day: 'numeric', month: 'long' })
  return datum.charAt(0).toLocaleUpperCase(locale()) + datum.slice(1)
}

function Gruppenchip({ gruppe, an, onPress }: { gruppe: Gruppe; an: boolean; onPress: () => void }) {
  const farbe = GRUPPENFARBE[gruppe]
  return (
    <Wahl
      an={an}
      onPress={onPress}
      style={[stil.chip, { backgroundColor: F.pflaume, borderColor: an ? farbe : F.linie }]}
    >
      <View style={[stil.punkt, { backgroundColor: farbe, opacity: an ? 1 : 0.35 }]} />
      <Schrift art="neben" staerke={600} farbe={an ? 'milch' : 'nebel'}>
        {gruppenname(gruppe)}
      </Schrift>
    </Wahl>
  )
}

const stil = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.s,
    minHeight: TIPP,
    paddingHorizontal: ABSTAND.m,
    borderWidth: 1,
    borderRadius: R.pille,
  },
  punkt: { width: 10, height: 10, borderRadius: R.pille },
  tag: { gap: ABSTAND.s },
})
