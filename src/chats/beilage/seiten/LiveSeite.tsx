import { useEffect, useState } from 'react'
import { pushErbitten, pushErlaubnis } from '@/platform/push/push'
import { nurUngefaehr } from '@/platform/standort/stelle'
import { useTun } from '@/shell/daten/useTun'
import { fragen } from '@/shell/fragen/frage'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { t } from '@/shell/texte'
import { LIVE_MINUTEN } from '../../grenzen'
import { hintergrundMoeglich, hintergrundStarten } from '../../live/hintergrund'
import { liveNeuLaden } from '../../live/liveMelden'
import { meineStelle, type SeiteProps } from './seite'
import { Zeitwahl } from './Zeitwahl'

const dauer = (minuten: number): string => {
  if (minuten === 15) return t('cb.live_15', '15 Minuten')
  return minuten === 60 ? t('cb.u_1h', '1 Stunde') : t('cb.live_8h', '8 Stunden')
}

/** Shows the others for a while where the member is. */
export function LiveSeite({ senden, onZu }: SeiteProps) {
  const [minuten, setMinuten] = useState(60)
  const [kann, setKann] = useState(false)
  const { tu, laeuft, fehler } = useTun()
  const imHintergrund = useFunktionen().an('live_hintergrund') && kann

  useEffect(() => {
    hintergrundMoeglich().then(setKann)
  }, [])

  const liveSenden = () =>
    tu(async () => {
      const { lat, lng, genauigkeit = 9999 } = await meineStelle()
      // Reports that vague are left out: the others would see a place that stands still.
      if (await nurUngefaehr()) {
        throw new Error(
          t(
            'cb.live_ungefaehr',
            'VELUN erfährt nur ungefähr, wo du bist. Erlaube in den Einstellungen deines Handys den genauen Standort, wenn andere sehen sollen, wie du dich bewegst.',
          ),
        )
      }
      await senden({
        art: 'live',
        minuten,
        lat,
        lng,
        genauigkeit_m: Math.round(genauigkeit),
        geraet: 'app',
      })
      liveNeuLaden()
      onZu()
      if (imHintergrund) await weiterImHintergrund(minuten)
    })

  return (
    <>
      <Schrift farbe="nebel">
        {imHintergrund
          ? t(
              'lh.live_text',
              'Alle in diesem Chat sehen, wo du bist — bis die Zeit um ist oder du «Beenden» tippst. Dein Handy meldet den Standort auch, wenn VELUN im Hintergrund ist; solange steht «Du teilst deinen Standort» in den Mitteilungen. Danach ist er gelöscht.',
            )
          : t(
              'cb.live_text',
              'Alle in diesem Chat sehen, wo du bist — bis die Zeit um ist oder du «Beenden» tippst. Dein Handy meldet den Standort, solange VELUN offen ist. Danach ist er gelöscht.',
            )}
      </Schrift>
      <Zeitwahl zeiten={LIVE_MINUTEN} wert={minuten} text={dauer} onWahl={setMinuten} />
      <Knopf
        titel={`🛰 ${t('cb.live_starten', 'Live-Standort teilen')}`}
        laedt={laeuft}
        onPress={liveSenden}
      />
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
    </>
  )
}

async function weiterImHintergrund(minuten: number) {
  // Newer phones show only with the member's leave that the place is told.
  if ((await pushErlaubnis().catch(() => 'aus')) === 'fragen') await pushErbitten().catch(() => false)
  const wie = await hintergrundStarten(new Date(Date.now() + minuten * 60_000).toISOString())
  if (wie !== 'keine_erlaubnis') return
  await fragen({
    titel: t('lh.keine_titel', 'Nur solange VELUN offen ist'),
    text: t(
      'lh.keine_text',
      'Ohne die Erlaubnis «Immer» meldet dein Handy den Live-Standort nur, solange VELUN offen ist. Du kannst sie in den Einstellungen des Handys geben.',
    ),
    knoepfe: [{ wahl: 'ok', titel: t('g.ok', 'OK') }],
  })
}
