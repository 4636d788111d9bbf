import { useState } from 'react'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { nacheinander } from '@/shell/daten/senden/nacheinander'
import { useTun } from '@/shell/daten/useTun'
import { jaNein } from '@/shell/fragen/jaNein'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { SchalterZeile } from '@/shell/kit/feld/SchalterZeile'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { aufHeimweg } from '../erlebnis/regeln'
import type { Geladenes } from '../erlebnis/useErlebnis'
import type { Sicher } from '../typen'
import { useVertrauensadresse } from './useVertrauensadresse'

interface Props {
  e: Geladenes
  sicher: Sicher
  onNeu: () => Promise<unknown>
}

/** Somebody the member trusts knows where they are, and hears when they don't say that they got home. */
export function Sicherheitsnetz({ e, sicher, onNeu }: Props) {
  const [gesagt, setGesagt] = useState('')
  const { tu, laeuft, fehler } = useTun()
  const adresse = useVertrauensadresse(e.id, sicher, onNeu)
  const an = adresse.wert

  const tun = (was: string, method: 'POST' | 'PUT', body?: object, worte = '') =>
    void tu(async () => {
      const weg = `${pfad`/me/erlebnisse/${e.id}`}/${was}`
      // What was corrected in the field goes first: the tap that leaves it comes right behind.
      await nacheinander(`netz ${e.id}`, () => api(weg, method, body))
      setGesagt(worte)
      await onNeu()
    })
  const erinnern = (ja: boolean, vertrauensperson: boolean) =>
    tun('checkin', 'PUT', { an: ja, vertrauensperson, an_email: an.trim() })

  return (
    <>
      <Schrift role="heading" aria-level={3} staerke={700}>
        🛡 {t('ui.e_sicherheit', 'Sicher unterwegs')}
      </Schrift>
      {sicher.teilen ? (
        <>
          <Eingabe
            placeholder={t('ewz.vertrauensperson', 'E-Mail deiner Vertrauensperson')}
            keyboardType="email-address"
            autoCapitalize="none"
            maxLength={120}
            value={an}
            onChangeText={adresse.schreiben}
            onBlur={adresse.sichern}
          />
          {adresse.gesagt ? <Hinweis {...adresse.gesagt} /> : null}
          <Knopf
            leise
            klein
            titel={`📨 ${t('ewz.treffen_teilen', 'Treffen teilen')}`}
            disabled={an.trim().length < 5}
            laedt={laeuft}
            onPress={() =>
              tun(
                'treffen-teilen',
                'POST',
                { an: an.trim() },
                t('ewz.geteilt', 'Geschickt: wann und wo — ohne Namen der anderen.'),
              )
            }
          />
          <Schrift art="klein" farbe="nebel">
            {t(
              'ewz.teilen_hinweis',
              'Eine Mail an eine Person deines Vertrauens: wann, wo, mit einer Gruppe — keine Namen, kein Titel.',
            )}
          </Schrift>
        </>
      ) : null}
      {e.begonnen && sicher.checkin && !aufHeimweg(e) ? (
        <Knopf
          leise
          titel={`✅ ${t('ewz.angekommen', 'Ich bin gut angekommen')}`}
          laedt={laeuft}
          onPress={async () => (await schonDaheim()) && tun('angekommen', 'POST')}
        />
      ) : null}
      {sicher.bestaetigt ? (
        <Schrift farbe="minze">✅ {t('ewz.bestaetigt', 'Bestätigt — gut angekommen.')}</Schrift>
      ) : null}
      {sicher.checkin_moeglich ? (
        <>
          <SchalterZeile
            label={t('ewz.erinnern', '«Gut angekommen?» — nach dem Treffen an mich erinnern')}
            wert={sicher.checkin}
            setzen={(ja) => erinnern(ja, ja && sicher.vertrauensperson)}
          />
          {sicher.checkin ? (
            <SchalterZeile
              label={t(
                'ewz.einverstanden',
                'Ich bin einverstanden: bestätige ich 3 Stunden nach der Erinnerung nicht, bekommt meine Vertrauensperson eine Mail.',
              )}
              wert={sicher.vertrauensperson}
              setzen={(ja) => erinnern(true, ja)}
            />
          ) : null}
        </>
      ) : null}
      {gesagt ? <Hinweis art="ok" text={gesagt} /> : null}
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
    </>
  )
}

/** Many tap it when they reach the others: the way home would be without a net. */
const schonDaheim = (): Promise<boolean> =>
  jaNein({
    titel: t('ewz.schon_daheim', 'Schon wieder zu Hause?'),
    text: t('ewz.schon_daheim_t', 'Danach fragen wir nicht mehr, ob du gut angekommen bist.'),
    ja: t('ewz.daheim_ja', 'Ja, ich bin zu Hause'),
    nein: t('ewz.daheim_nein', 'Noch nicht'),
    gefahr: true,
  })
