import { useRouter } from 'expo-router'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { EsFilmKopf } from '@/promoter/einstieg/EsFilmKopf'
import { useEinstieg } from '@/promoter/einstieg/useEinstieg'
import { esZielNach, NACH_CODE } from '@/promoter/einstieg/ziele'
import { useLaeuft } from '@/shell/aussehen/useLaeuft'
import { useTun } from '@/shell/daten/useTun'
import { Rund } from '@/shell/kit/bild/Rund'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { zurueckOder } from '@/shell/kit/seite/zurueckOder'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useEinladen } from './einladen/useEinladen'
import { SEITE } from './einladen/WeitereKarte'
import { NochNiemand } from './FreundeFinden'
import { fehlerVon, Meldungen } from './Meldungen'
import { Suchen } from './Suchen'
import { TrefferZeile } from './TrefferZeile'
import { useFinden } from './useFinden'

/** What ends the step stands below them, and must stay in reach. */
const ERSTE = 6

/** The same for a new member: who is here, and one large button for all others. */
export function FreundeFindenImEinstieg() {
  const router = useRouter()
  const { stand, melden } = useEinstieg()
  const { tu, laeuft } = useTun()
  const finden = useFinden()
  const wege = useEinladen()
  const [zeigt, setZeigt] = useState(ERSTE)
  const getan = useRef(false)
  const merken = () => {
    getan.current = true
  }
  const { treffer, andere } = finden
  const whatsapp = wege.wege.daten?.whatsapp
  useLaeuft(treffer !== undefined)

  /** The step is over; done when the member has reached anybody. */
  const weiter = (erreicht: boolean) =>
    tu(async () => {
      const neu = await melden('kontakte', erreicht ? 'erledigt' : 'spaeter')
      const ziel = esZielNach(neu)
      if (!neu) zurueckOder(router, ziel)
      else if (ziel === NACH_CODE) router.dismissTo(ziel)
      else router.replace(ziel)
    })

  async function perWhatsapp() {
    if (whatsapp && (await wege.oeffnen(whatsapp))) await weiter(true)
  }

  return (
    <Seite kopf={<Meldungen finden={finden} wege={wege} />} fehler={fehlerVon({ finden, wege })}>
      <EsFilmKopf
        st={stand}
        titel={t('es.s_kontakte', 'Wer ist schon da?')}
        unter={t('es.u_kontakte', 'Deine Kontakte bleiben auf deinem Gerät.')}
      />
      <Schrift role="heading" aria-level={2} art="blatt">
        {[t('es.schon_da', 'Schon bei VELUN'), treffer?.length]
          .filter((teil) => teil !== undefined)
          .join(' · ')}
      </Schrift>
      {treffer ? (
        <View style={stil.leute}>
          {treffer.length ? null : <NochNiemand />}
          {treffer.map((wer) => (
            <TrefferZeile key={wer.user_id} wer={wer} finden={finden} onTat={merken} />
          ))}
        </View>
      ) : (
        <>
          <Schrift>
            {t('kf.karte_text', 'Wer aus deinen Kontakten ist schon da? Ein Tipp — nur verschlüsselt.')}
          </Schrift>
          <Suchen leise finden={finden} />
        </>
      )}
      {andere.length ? (
        <>
          <Schrift role="heading" aria-level={2} art="blatt">
            {`${t('fs.einladen', 'Einladen')} · ${andere.length}`}
          </Schrift>
          {andere.slice(0, zeigt).map((wer) => (
            <View key={wer.nummer} style={stil.zeile}>
              <Rund name={wer.name} groesse={40} />
              <Schrift numberOfLines={1} style={stil.name}>
                {wer.name}
              </Schrift>
              <Knopf
                klein
                leise
                titel={t('fs.einladen', 'Einladen')}
                disabled={!whatsapp}
                onPress={() => {
                  merken()
                  wege.einladen(wer, 'whatsapp')
                }}
              />
            </View>
          ))}
          {andere.length > zeigt ? (
            <Knopf klein leise titel={t('kf.mehr', 'Mehr zeigen')} onPress={() => setZeigt(zeigt + SEITE)} />
          ) : null}
        </>
      ) : null}
      <Knopf
        icon="logo-whatsapp"
        titel={t('es.per_whatsapp', 'Per WhatsApp einladen')}
        laedt={wege.wege.laedt || laeuft}
        disabled={!whatsapp}
        onPress={perWhatsapp}
      />
      <Textknopf
        mittig
        titel={t('es.ueberspringen', 'Überspringen')}
        onPress={() => void weiter(getan.current)}
      />
    </Seite>
  )
}

const stil = StyleSheet.create({
  leute: { gap: ABSTAND.xl },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m },
  name: { flex: 1 },
})
