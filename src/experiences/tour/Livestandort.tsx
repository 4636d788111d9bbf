import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { wann } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { karteOeffnen } from './karteOeffnen'
import type { Live } from './typen'

const TAKT_MS = 20_000

/** Who lets the others see where they are on the day of the tour. */
export function Livestandort({ id }: { id: string }) {
  const weg = pfad`/me/erlebnisse/${id}/live`
  const satz = useDaten<Live>(weg, { alle: TAKT_MS })
  const { tu, laeuft } = useTun()
  const live = satz.fehler ? undefined : satz.daten
  if (!live) return null
  const { aktiv, von, leute = [], ich_teile } = live
  const beenden = () =>
    void tu(async () => {
      await api(weg, 'DELETE')
      await satz.neuLaden()
    })
  return (
    <>
      <Schrift role="heading" aria-level={3} staerke={700}>
        📡 {t('tk.live_titel', 'Live-Standort am Tourtag')}
      </Schrift>
      <Schrift>
        {aktiv
          ? t('tk.live_leute', '{n} teilen gerade', { n: leute.length })
          : t('tk.live_bald', 'Am Tourtag ab {zeit} — bis zum Ende der Tour.', { zeit: wann(von) })}
      </Schrift>
      {leute.map(({ ich, name, gastgeber, vor_s: n }, i) => (
        <Schrift key={i} art="neben">
          {`• ${ich ? t('tk.du', 'du') : name}${gastgeber ? ' ★' : ''} · ${t('tk.vor_s', 'vor {n} s', { n })}`}
        </Schrift>
      ))}
      <Schrift art="klein" farbe="nebel">
        {t(
          'tk.live_regeln',
          'Freiwillig. Nur während der Tour, nur für den Gastgeber und wer dabei ist. Endet von selbst — wir speichern keinen Verlauf.',
        )}
      </Schrift>
      {!aktiv ? null : ich_teile ? (
        <Knopf klein titel={t('tk.live_aus', 'Teilen beenden')} laedt={laeuft} onPress={beenden} />
      ) : (
        <>
          <Knopf
            klein
            titel={t('tk.live_an', 'Live-Standort teilen')}
            onPress={() => void karteOeffnen(id)}
          />
          <Schrift art="klein" farbe="nebel">
            {t('tk.live_in_karte', 'Den Live-Standort teilst du in der Karte.')}
          </Schrift>
        </>
      )}
    </>
  )
}
