import { useState } from 'react'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import type { Raumfrage } from '../typen'

/** Offers the room in which a business meets its guests; a no is for good. */
export function RaumFrage({ f }: { f: Raumfrage }) {
  const { betrieb, raum, chat } = f
  const gehen = useGehen()
  const { tu, laeuft, fehler } = useTun()
  const [antwort, setAntwort] = useState<'ja' | 'nein'>()

  const antworten = (ja: boolean) =>
    tu(async () => {
      await api(pfad`/me/partner-raum-frage/${f.partner_id}`, 'POST', { ja })
      setAntwort(ja ? 'ja' : 'nein')
    })

  return (
    <Karte
      titel={t('partnerportal.ci_raum_frage', 'Raum von {betrieb} beitreten?', { betrieb })}
      icon="people"
    >
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
      {antwort === 'ja' ? (
        <>
          <Schrift>{t('partnerportal.ci_raum_drin', 'Du bist jetzt im Raum «{raum}».', { raum })}</Schrift>
          <Knopf
            leise
            titel={t('partnerportal.ci_raum_oeffnen', 'Zum Raum')}
            onPress={() => gehen({ pathname: '/raum/[id]', params: { id: chat } })}
          />
        </>
      ) : antwort === 'nein' ? (
        <Schrift>{t('partnerportal.ci_raum_nein_ok', 'Alles klar — wir fragen nicht wieder.')}</Schrift>
      ) : (
        <>
          <Schrift>
            {t(
              'partnerportal.ci_raum_text',
              'Im Raum «{raum}» teilt {betrieb} Neuigkeiten und Aktionen, und du triffst andere Gäste. Austreten geht jederzeit.',
              { raum, betrieb },
            )}
          </Schrift>
          <Knopf
            leise
            titel={t('partnerportal.ci_raum_ja', 'Ja, beitreten')}
            laedt={laeuft}
            onPress={() => antworten(true)}
          />
          <Knopf
            leise
            titel={t('partnerportal.ci_raum_nein', 'Nein, danke')}
            disabled={laeuft}
            onPress={() => antworten(false)}
          />
        </>
      )}
    </Karte>
  )
}
