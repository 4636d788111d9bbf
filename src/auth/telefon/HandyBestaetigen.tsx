import { useRouter } from 'expo-router'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { verlustFragen } from '@/shell/ausgang/abmeldenFragen'
import { ausgang } from '@/shell/ausgang/ausgang'
import { useLaeuft } from '@/shell/aussehen/useLaeuft'
import { api } from '@/shell/daten/api'
import { SUPPORT_EMAIL } from '@/shell/daten/einstellungen'
import { mitLeerem } from '@/shell/daten/mitLeerem'
import { useTun } from '@/shell/daten/useTun'
import { useVersuch } from '@/shell/daten/useVersuch'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Fehler } from '@/shell/kit/seite/Fehler'
import { Seite } from '@/shell/kit/seite/Seite'
import { Titel } from '@/shell/kit/seite/Titel'
import { Umrisse } from '@/shell/kit/seite/Umrisse'
import { zurueckOder } from '@/shell/kit/seite/zurueckOder'
import { useKonto } from '@/shell/konto/KontoProvider'
import { useAbmelden } from '@/shell/konto/useAbmelden'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useParameter } from '@/shell/useParameter'
import { useZurueck } from '@/shell/wege/useZurueck'
import { whatsAppOeffnen } from '../handy/whatsAppOeffnen'
import type { CodeGesendet, NummerBestaetigt, TelefonCodeGesendet, WhatsAppAuftrag } from '../typen'
import { kontenZusammenfuehren } from '../zusammenfuehren/angebot'
import { Codeeingabe } from './Codeeingabe'
import { Nummereingabe } from './Nummereingabe'
import { nummerMelden } from './nummerMelden'
import { useTelefon } from './useTelefon'
import { WhatsAppWarten } from './WhatsAppWarten'

type Schritt =
  | { art: 'nummer' }
  | { art: 'code'; gesendet: CodeGesendet; wann: number }
  | { art: 'wa'; auftrag: WhatsAppAuftrag }
  | { art: 'fertig'; text?: string }

/** Confirms the number of an account that is signed in. `pflicht`: the member can't go on without. */
export function HandyBestaetigen() {
  const pflicht = useParameter<{ pflicht?: string }>().pflicht === '1'
  const router = useRouter()
  const { laden, weiterMit } = useKonto()
  const abmelden = useAbmelden(verlustFragen)
  const stand = useTelefon()
  const { tu, laeuft, fehler, setFehler } = useTun()
  const versuch = useVersuch()
  const [schritt, setSchritt] = useState<Schritt>({ art: 'nummer' })
  const [getippt, setGetippt] = useState<string>()
  useLaeuft(schritt.art !== 'nummer')

  const telefon = stand.daten
  const nummer = getippt ?? telefon?.vorgemerkt ?? ''
  const bestaetigt = schritt.art === 'fertig' || (schritt.art === 'nummer' && telefon?.bestaetigt === true)

  const senden = (kanal?: 'sms') =>
    tu(async () => {
      const antwort = await nummerMelden<TelefonCodeGesendet>('/me/telefon', nummer, kanal)
      if (!antwort) return
      const gesendet = mitLeerem(antwort, { kanal: 'sms', nummer_maskiert: nummer.trim() })
      setSchritt({ art: 'code', gesendet, wann: Date.now() })
    })

  const codePruefen = (code: string) =>
    tu(async () => {
      const beweis = { code: code.trim() }
      await ergebnis(
        await api<NummerBestaetigt>('/me/telefon/bestaetigen', 'POST', beweis, { name: versuch(code) }),
      )
    })

  const perWhatsApp = () =>
    tu(async () => {
      const auftrag = await nummerMelden<WhatsAppAuftrag>('/me/telefon/whatsapp-auftrag', nummer)
      if (!auftrag) return
      setSchritt({ art: 'wa', auftrag })
      await whatsAppOeffnen(auftrag)
    })

  async function ergebnis({ zusammenfuehren, zusammengefuehrt_auto: auto }: NummerBestaetigt) {
    if (zusammenfuehren) {
      // The proof is used up: the number is confirmed after this, or another one is to be.
      setSchritt({ art: 'nummer' })
      if (await kontenZusammenfuehren(zusammenfuehren)) return weiter()
      await stand.neuLaden()
      return
    }
    if (auto?.token) await weiterMit(auto.token)
    setSchritt({ art: 'fertig', text: auto?.text })
  }

  const findbarSetzen = (an: boolean) =>
    tu(async () => {
      const neu = await api<{ findbar: boolean }>('/me/telefon-findbar', 'POST', { an, weg: 'bestaetigen' })
      await stand.ersetzen((bisher) => bisher && { ...bisher, ...neu })
    })

  async function weiter() {
    await laden()
    // What was refused for want of the number goes on now.
    for (const { id, fehler } of ausgang.alle()) if (fehler) ausgang.nochmal(id)
    if (pflicht) router.replace('/')
    else zurueckOder(router, '/')
  }

  function zurNummer() {
    setFehler('')
    setSchritt({ art: 'nummer' })
  }
  useZurueck(schritt.art === 'code' || schritt.art === 'wa', zurNummer)

  return (
    <Seite
      fehler={fehler}
      kopf={
        pflicht ? null : (
          <View style={stil.kopf}>
            <Rundknopf
              icon="close"
              label={t('g.schliessen', 'Schliessen')}
              onPress={() => zurueckOder(router, '/')}
            />
          </View>
        )
      }
    >
      <Titel
        text={`📱 ${pflicht ? t('hp.titel', 'Bestätige deine Handynummer') : t('hy.titel', 'Mit deiner Handynummer')}`}
        unter={
          pflicht
            ? t(
                'hp.text',
                'VELUN ist eine Handy-App: Bestätige einmal deine Nummer — der Code kommt zuerst per WhatsApp. Deine Nummer sieht niemand.',
              )
            : t(
                'gc.handy_fehlt',
                'Im VELUN Chat schreibst du mit bestätigter Handynummer. Ein Schritt, dann geht es weiter.',
              )
        }
      />
      {stand.fehler ? <Fehler text={stand.fehler} nochmal={stand.neuLaden} /> : null}
      {telefon?.verfuegbar === false && !telefon.wa_umgekehrt && !bestaetigt ? (
        <Hinweis
          art="fehler"
          text={`${t('hp.nicht_verfuegbar', 'Die Handy-Bestätigung ist gerade nicht erreichbar — bitte versuch es später nochmals. Hilfe:')} ${SUPPORT_EMAIL}`}
        />
      ) : null}
      {bestaetigt ? (
        <>
          <Hinweis
            art="ok"
            text={
              (schritt.art === 'fertig' && schritt.text) || t('tel.bestaetigt_kurz', 'Nummer bestätigt ✓')
            }
          />
          <Knopf
            titel={pflicht ? t('kz.ok', 'OK') : t('pe.zu_chats', 'Zu den Chats')}
            onPress={() => tu(weiter)}
            laedt={laeuft}
          />
        </>
      ) : stand.laedt ? (
        <Umrisse art="karten" />
      ) : schritt.art === 'wa' ? (
        <WhatsAppWarten
          auftrag={schritt.auftrag}
          laeuft={laeuft}
          oeffnen={() => tu(() => whatsAppOeffnen(schritt.auftrag))}
          bestaetigt={ergebnis}
          gescheitert={(grund) => {
            setSchritt({ art: 'nummer' })
            setFehler(grund)
          }}
          perSms={() => {
            setSchritt({ art: 'nummer' })
            senden('sms')
          }}
        />
      ) : schritt.art === 'code' ? (
        <Codeeingabe
          key={schritt.wann}
          gesendet={schritt.gesendet}
          laeuft={laeuft}
          bestaetigen={codePruefen}
          nochmal={() => senden(schritt.gesendet.kanal === 'sms' ? 'sms' : undefined)}
          perSms={() => senden('sms')}
          zurueck={zurNummer}
        />
      ) : (
        <Nummereingabe
          nummer={nummer}
          tippen={setGetippt}
          laeuft={laeuft}
          senden={senden}
          perWhatsApp={telefon?.wa_umgekehrt ? perWhatsApp : undefined}
          findbar={telefon?.findbar}
          findbarSetzen={findbarSetzen}
        />
      )}
      {pflicht && !bestaetigt ? (
        <Knopf leise klein titel={t('konto.logout', 'Abmelden')} onPress={abmelden} disabled={laeuft} />
      ) : null}
    </Seite>
  )
}

const stil = StyleSheet.create({
  kopf: { alignItems: 'flex-end', paddingHorizontal: RAND, paddingTop: ABSTAND.s },
})
