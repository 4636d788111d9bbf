import { StyleSheet, View } from 'react-native'
import { webseiteOeffnen } from '@/platform/app/webseite'
import { webadresse } from '@/shell/daten/adresse'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND, TIPP } from '@/shell/masse'
import { uhr } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { R } from '@/shell/thema'
import { portalOeffnen } from '@/shell/wege/portalOeffnen'
import { GRUPPENFARBE } from './gruppen'
import type { KalenderEintrag } from './typen'

/** One date; a tap opens its page. */
export function EintragZeile({ e }: { e: KalenderEintrag }) {
  const farbe = GRUPPENFARBE[e.gruppe]
  return (
    <Tippflaeche
      role="button"
      onPress={() => void oeffnen(e.link)}
      style={[stil.zeile, { backgroundColor: `${farbe}24`, borderColor: `${farbe}73` }]}
    >
      <View style={[stil.balken, { backgroundColor: farbe }]} />
      <View style={stil.worte}>
        <Schrift art="klein" farbe="nebel">
          {e.ganztag ? t('kal.ganztag', 'ganztägig') : uhr(e.start)}
        </Schrift>
        <Schrift staerke={700}>{e.titel}</Schrift>
        {e.ort ? (
          <Schrift art="neben" farbe="nebel">
            {e.ort}
          </Schrift>
        ) : null}
      </View>
    </Tippflaeche>
  )
}

function oeffnen(link: string): Promise<void> {
  if (link.startsWith('/meeting')) return portalOeffnen('/meeting/app', true)
  if (/^\/erlebnis\?id=[\w-]+$/.test(link)) return portalOeffnen(link)
  if (link.startsWith('/promoter')) return portalOeffnen('/promoter#kalender')
  return webseiteOeffnen(webadresse(link))
}

const stil = StyleSheet.create({
  zeile: {
    flexDirection: 'row',
    gap: ABSTAND.m,
    minHeight: TIPP,
    paddingVertical: ABSTAND.s,
    paddingHorizontal: ABSTAND.m,
    borderWidth: 1,
    borderRadius: R.mittel,
  },
  balken: { width: 4, borderRadius: R.pille },
  worte: { flex: 1, gap: 1 },
})
