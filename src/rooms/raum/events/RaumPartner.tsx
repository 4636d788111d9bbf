import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Raumpartner } from '@/partner/typen'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { Rund } from '@/shell/kit/bild/Rund'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Listenzeile } from '@/shell/kit/Listenzeile'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { kmText } from '@/shell/schreibweise/einheiten'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'

/** Businesses where those of a topic can meet, for whoever looks for one. */
export function RaumPartner({ thema }: { thema: string }) {
  const gehen = useGehen()
  const [liste, setListe] = useState<Raumpartner>()
  const { tu, laeuft, fehler } = useTun()
  const suchen = () =>
    void tu(async () => setListe(await api<Raumpartner>(pfad`/me/raum-partner?raum=${thema}`)))

  return (
    <View style={stil.partner}>
      <Schrift role="heading" aria-level={2} art="blatt">
        {t('rp.titel', 'Partner im Raum')}
      </Schrift>
      <Knopf leise titel={t('rp.suchen', 'Partner suchen')} laedt={laeuft} onPress={suchen} />
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
      {liste ? (
        <Schrift art="neben" farbe="nebel">
          {reihenfolge(liste)}
        </Schrift>
      ) : null}
      {/* Rows reach the edges, which cards keep. */}
      <View style={stil.zeilen}>
        {liste?.partner?.map(({ id, name, kategorie, ort, km }) => (
          <Listenzeile
            key={id}
            bild={(groesse) => <Rund name={name} groesse={groesse} />}
            name={name}
            vorschau={[
              // Its examples would push place and distance out of the row.
              t(`partner.kat.${kategorie}`, kategorie).replace(/ \(.*/, ''),
              ort,
              typeof km === 'number' && kmText(km),
            ]
              .filter(Boolean)
              .join(' · ')}
            onPress={() => gehen({ pathname: '/betrieb/[id]', params: { id } })}
          />
        ))}
      </View>
    </View>
  )
}

function reihenfolge({ partner = [], mit_distanz }: Raumpartner): string {
  if (!partner.length) return t('rp.leer', 'Noch kein VELUN-Partner in diesem Raum.')
  return mit_distanz
    ? t('rp.nach_distanz', 'Nach Distanz zu deinem Ort.')
    : t('rp.ohne_ort', 'Ohne deinen Standort nach Name sortiert.')
}

const stil = StyleSheet.create({
  partner: { gap: ABSTAND.m, paddingTop: ABSTAND.m },
  zeilen: { marginHorizontal: -RAND },
})
