import { useState } from 'react'
import type { RaumMatching } from '@/discover/typen'
import { api } from '@/shell/daten/api'
import { mitLeerem } from '@/shell/daten/mitLeerem'
import { useAendern } from '@/shell/daten/useAendern'
import { useDaten } from '@/shell/daten/useDaten'
import { jaNein } from '@/shell/fragen/jaNein'
import { Einstellung } from '@/shell/kit/einstellung/Einstellung'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'

const WEG = '/me/raum-matching'

const lesen = (stand: RaumMatching) => mitLeerem(stand, { raeume: [] })

/** Lets a private room count among everybody too; the card is there for those alone who are in one. */
export function PrivatImMatching() {
  const { stand, aendern, speichert, fehler } = useAendern(useDaten(WEG, { lesen }))
  const [aus, setAus] = useState(false)
  if (!stand?.raeume.length) return null

  async function setzen(raum: string, art: string, an: boolean) {
    if (an && !(await sicher(raum, art))) return
    setAus(false)
    const gut = await aendern(async () =>
      lesen(await api<RaumMatching>(WEG, 'PUT', { raum, an, bestaetigt: an })),
    )
    setAus(gut && !an)
  }

  const schalter = t('rm.schalter', 'Auch im normalen Matching berücksichtigen')
  return (
    <Karte titel={`🔒 ${t('rm.titel', 'Privates im Matching')}`}>
      <Schrift art="neben" farbe="nebel">
        {stand.raeume.some(({ art }) => art === 'erotik')
          ? t(
              'rm.text',
              'Gesundheit, Abenteuer und Neigungen zählen sonst nur in ihrem eigenen Raum. Hier kannst du einen Raum auch im normalen Matching zählen lassen — nur bei Menschen, die denselben Raum ebenfalls eingeschaltet haben.',
            )
          : t(
              'rm.text_gesundheit',
              'Der Raum Gesundheit zählt sonst nur in sich selbst. Hier kannst du ihn auch im normalen Matching zählen lassen — nur bei Menschen, die ihn ebenfalls eingeschaltet haben.',
            )}
      </Schrift>
      {stand.raeume.map(({ raum, art, an }, i) => (
        <Einstellung
          key={raum}
          titel={t(`raum.${raum}`, raum)}
          unter={schalter}
          an={an}
          laeuft={speichert}
          onWechsel={(neu) => setzen(raum, art, neu)}
          letzte={i === stand.raeume.length - 1}
        />
      ))}
      {aus && <Hinweis art="ok" text={t('rm.aus_ok', 'Ausgeschaltet — wirkt sofort.')} />}
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
    </Karte>
  )
}

async function sicher(raum: string, art: string): Promise<boolean> {
  return jaNein({
    titel: `${t('rm.dialog_titel', 'Wirklich einschalten?')} · ${t(`raum.${raum}`, raum)}`,
    text:
      art === 'erotik'
        ? t(
            'rm.dialog_erotik',
            'Dieser Raum zählt dann auch im normalen Matching — nur bei Menschen, die ihn auch haben, auch eingeschaltet haben und deren Grenzen zu deinen passen. Ihr beide seht nur «🔒 Ihr teilt etwas Privates», beim Antippen «Erotische Abenteuer». Sonst sieht niemand etwas — nie in Push-Meldungen, nie auf der Freunde-Karte. Ein Tipp schaltet es wieder aus.',
          )
        : t(
            'rm.dialog_gesundheit',
            'Dein Raum Gesundheit zählt dann auch im normalen Matching — aber nur bei Menschen, die ihn auch haben und auch eingeschaltet haben. Ihr beide seht nur «🔒 Ihr teilt etwas Privates», beim Antippen «Ähnliche Gesundheits-Themen» — nie eine Krankheit. Sonst sieht niemand etwas. Ein Tipp schaltet es wieder aus.',
          ),
    ja: t('rm.ja', 'Ja, einschalten'),
  })
}
