import { StyleSheet } from 'react-native'
import { haengt } from '@/shell/ausgang/haengt'
import { useWartende } from '@/shell/ausgang/useWartende'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND, TIPP } from '@/shell/masse'
import { t } from '@/shell/texte'
import { R } from '@/shell/thema'
import { KAMERA, type Kamerabild } from './ergebnis'
import { istOffen, nachfragen } from './Kamerabericht'

/** What has not arrived yet: on its way, or waiting for the member, whom a tap asks. */
export function Postzeile() {
  const alle = useWartende<Kamerabild>(KAMERA)
  const offen = alle.find(istOffen)
  const wartet = alle.find(({ angekommen }) => !angekommen)
  if (offen) {
    return (
      <Tippflaeche role="button" onPress={() => nachfragen(offen)} style={stil.zeile}>
        <Schrift art="neben" staerke={700} farbe="#ffffff">
          {t('kam.offen', '⚠ Nicht überall angekommen')}
        </Schrift>
      </Tippflaeche>
    )
  }
  return wartet ? (
    <Schrift aria-live="polite" art="neben" staerke={700} farbe="#ffffff" style={stil.zeile}>
      {haengt(wartet) ? t('kam.wartet', 'Wartet auf Verbindung …') : t('gc.laedt', 'Wird gesendet …')}
    </Schrift>
  ) : null
}

const stil = StyleSheet.create({
  zeile: {
    minHeight: TIPP,
    justifyContent: 'center',
    paddingVertical: ABSTAND.m,
    paddingHorizontal: ABSTAND.l,
    borderRadius: R.pille,
    backgroundColor: 'rgba(22,10,28,.7)',
  },
})
