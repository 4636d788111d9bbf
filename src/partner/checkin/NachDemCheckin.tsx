import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { wann } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import type { PartnerCheckin } from '../typen'

/** What the check-in has done beside the voucher, and when Pimo asks how it was. */
export function NachDemCheckin({ c }: { c: PartnerCheckin }) {
  return (
    <>
      {c.buchungen?.length ? (
        <Hinweis art="ok" text={t('abu.erschienen', 'Deine Buchung hier ist als «erschienen» vermerkt ✓')} />
      ) : null}
      {c.wie_wars ? <WieWars wie={c.wie_wars} jetzt={c.server_zeit} /> : null}
    </>
  )
}

function WieWars({ wie, jetzt }: { wie: NonNullable<PartnerCheckin['wie_wars']>; jetzt: string }) {
  const { ab, ziel, ziel_id } = wie
  const gehen = useGehen()
  const { tu, laeuft, fehler } = useTun()
  const [gesagt, setGesagt] = useState(false)
  const faellig = !ab || Date.parse(ab) <= Date.parse(jetzt)
  const zeit = wann(ab)

  const sagen = (wieder: boolean) =>
    tu(async () => {
      await api('/me/pimo/nachher', 'POST', { ziel, ziel_id, wieder })
      setGesagt(true)
    })

  return (
    <Karte titel={t('abu.wie_wars', 'Wie war’s?')} icon="star">
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
      {ziel === 'erlebnis' ? (
        <>
          <Schrift>
            {faellig
              ? t('abu.wie_erlebnis', '«Wie war’s?» wartet auf der Seite des Erlebnisses.')
              : t(
                  'abu.wie_erlebnis_ab',
                  '«Wie war’s?» kommt nach dem Erlebnis auf seiner Seite — ab {zeit}.',
                  {
                    zeit,
                  },
                )}
          </Schrift>
          <Knopf
            leise
            titel={t('abu.zum_erlebnis', 'Zum Erlebnis')}
            onPress={() => gehen({ pathname: '/erlebnis/[id]', params: { id: ziel_id } })}
          />
        </>
      ) : gesagt ? (
        <Schrift>{t('abu.wie_danke', 'Danke — PIMO merkt sich das.')}</Schrift>
      ) : faellig ? (
        <>
          <Schrift>{t('abu.wie_frage', 'Würdest du wieder hierher gehen?')}</Schrift>
          <View style={stil.knoepfe}>
            <Knopf
              leise
              disabled={laeuft}
              titel={t('abu.wie_ja', 'Ja, gern wieder')}
              onPress={() => sagen(true)}
            />
            <Knopf
              leise
              disabled={laeuft}
              titel={t('abu.wie_nein', 'Eher nicht')}
              onPress={() => sagen(false)}
            />
          </View>
        </>
      ) : (
        <Schrift art="neben" farbe="nebel">
          {t('abu.wie_spaeter', 'Nach deinem Besuch fragt PIMO «Wie war’s?» — ab {zeit} im PIMO-Tab.', {
            zeit,
          })}
        </Schrift>
      )}
    </Karte>
  )
}

const stil = StyleSheet.create({ knoepfe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s } })
