import { StyleSheet, View } from 'react-native'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Schrift } from '@/shell/kit/Schrift'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND, RAND } from '@/shell/masse'
import { krisennummern } from '@/shell/notruf'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { krisenzeile } from '../krisenzeile'
import type { Kundenraum } from '../typen'

/** How a room stands, and help where its topic may need some. */
export function RaumStand({ eigener, thema }: { eigener?: Kundenraum; thema: string }) {
  const { me } = useKonto()
  const warnungen = eigener ? warnungenVon(eigener) : ''
  const krisen = eigener
    ? eigener.gesundheit_hinweis && eigener.krisen
    : thema === 'gesundheit' && krisennummern(me?.country ?? '')
  if (!warnungen && !krisen) return null
  return (
    <View style={stil.stand}>
      {warnungen ? <Hinweis art="warn" text={warnungen} /> : null}
      {krisen ? (
        <View style={[stil.hilfe, { backgroundColor: F.pflaume }]}>
          <Schrift art="klein" staerke={700}>
            {t(
              'rs.gesundheit_hinweis',
              'Austausch unter Betroffenen — keine medizinische Beratung. Bei Fragen zu deiner Gesundheit: Ärztin oder Arzt.',
            )}
          </Schrift>
          <Schrift art="klein">
            {t('rs.krise_titel', 'In einer Krise sofort Hilfe holen:')} {krisenzeile(krisen)}
          </Schrift>
        </View>
      ) : null}
    </View>
  )
}

function warnungenVon({
  freigabe,
  freigabe_grund,
  eingefroren,
  archiviert,
  meldungen_24h = 0,
}: Kundenraum): string {
  return [
    freigabe === 'wartet' &&
      t(
        'rs.wartet',
        'Dein Raum wird geprüft. Bis zur Freigabe sieht ihn niemand sonst, und Einladen geht noch nicht.',
      ),
    freigabe === 'abgelehnt' &&
      [t('rs.abgelehnt', 'Dieser Raum wurde bei der Prüfung nicht freigegeben.'), freigabe_grund]
        .filter(Boolean)
        .join(' — '),
    archiviert && t('rs.archiviert', 'Dieser Raum ist archiviert: lesen ja, schreiben nicht.'),
    eingefroren &&
      t('rs.eingefroren', 'Dieser Raum ist vorübergehend eingefroren: lesen ja, schreiben nicht.'),
    meldungen_24h === 1 &&
      t('rs.meldung_1', '1 Meldung in den letzten 24 Stunden — bitte schau dir den Chat an.'),
    meldungen_24h > 1 &&
      t('rs.meldungen', '{n} Meldungen in den letzten 24 Stunden — bitte schau dir den Chat an.', {
        n: meldungen_24h,
      }),
  ]
    .filter(Boolean)
    .join(' ')
}

const stil = StyleSheet.create({
  stand: { gap: ABSTAND.s, paddingHorizontal: RAND, paddingTop: ABSTAND.s },
  hilfe: { gap: ABSTAND.xs, padding: ABSTAND.m, borderRadius: R.mittel },
})
