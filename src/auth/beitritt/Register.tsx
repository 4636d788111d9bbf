import { useQuery } from '@tanstack/react-query'
import { router } from 'expo-router'
import { StyleSheet } from 'react-native'
import { AppLaden } from '@/promoter/installation/AppLaden'
import { istKanal, tippgeberMerken } from '@/promoter/tippgeber'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { Landfeld } from '@/shell/kit/feld/Landfeld'
import { Sprachwahl } from '@/shell/kit/feld/Sprachwahl'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { ABSTAND } from '@/shell/masse'
import { sprache, spracheSetzen, t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { useParameter } from '@/shell/useParameter'
import { WiboZiel } from '@/shell/wibo/WiboZiel'
import { alterKlaeren, zuJungFuer } from '../felder/alterKlaeren'
import { Emailfeld } from '../felder/Emailfeld'
import { Frage } from '../felder/Frage'
import { datumAus, geburtstagFehler } from '../felder/geburtstag'
import { Tagfelder } from '../felder/Tagfelder'
import { Begruessung } from '../marke/Begruessung'
import { mitDemCode } from '../mitDemCode'
import { SozialKnoepfe } from '../sozial/SozialKnoepfe'
import { Nummernfeld } from '../telefon/Nummernfeld'
import { Absichtskarten } from './Absichtskarten'
import { Absichtswahl } from './Absichtswahl'
import { absichtFehler, kontaktFehler, nameFehler, zusagenFehler } from './beitrittFehler'
import { beitrittsangaben, geschlechtVon } from './beitrittsangaben'
import { ersteAbsicht, type Felder, nummerRein } from './felder'
import { Namensfelder } from './Namensfelder'
import type { AnmeldungStand, EmailBeitrittBegonnen } from './typen'
import { useFelder } from './useFelder'
import { Zusagen } from './Zusagen'

/** An invitation, as links carry it, and the purpose that the way here stands for. */
type Parameter = { p?: string; f?: string; k?: string; fr?: string; wibo?: string }

/** Makes a full account for an e-mail address, which a code then proves. */
export function Register() {
  const { wibo, ...link } = useParameter<Parameter>()
  const gehen = useGehen()
  const { tu, laeuft, fehler, setFehler } = useTun()
  const { felder, setzen } = useFelder('email', { absicht: ersteAbsicht(wibo) })
  const { absicht, geburtstag, land, handy } = felder
  const email = felder.email.trim()
  const { data: stand } = useQuery({
    queryKey: ['anmeldung', link],
    queryFn: async () => {
      // First: the form asks who of them it was.
      await tippgeberMerken(link)
      return api<AnmeldungStand>('/auth/anmeldung-stand').catch(() => ({ einfach: false, handy: false }))
    },
  })
  const kurz = stand?.einfach === true

  const senden = () =>
    tu(async () => {
      const fehlt = registerFehler(felder, kurz)
      if (fehlt) throw new Error(fehlt)
      if (kurz) {
        if (!(await alterKlaeren(geburtstag))) return
        const zuJung = await zuJungFuer(geburtstag, email, nummerRein(handy))
        if (zuJung) throw new Error(zuJung)
      }
      const angaben = await beitrittsangaben(felder, kurz)
      const { beitritt } = await api<EmailBeitrittBegonnen>('/auth/register', 'POST', {
        ...angaben,
        email,
        display_name: felder.vorname.trim(),
        telefon: nummerRein(handy),
        telefon_land: land,
        gender: geschlechtVon(felder),
        language: sprache,
        country: land,
        birth_date: kurz ? datumAus(geburtstag) : undefined,
        device_label: 'android',
        einladung_kanal: istKanal(link.k) ? link.k : angaben.einladung_kanal,
        einladung_freund: link.fr === '1' || angaben.einladung_freund,
      })
      mitDemCode.set(email, { beitritt })
      // On top of the form: a slip in the address is mended there.
      gehen({ pathname: '/(auth)/code', params: { email } })
    })

  return (
    <Seite titel="" zurueck="/(auth)/handy" wibo={{ fluss: wibo, p: link.p }}>
      <Sprachwahl wert={sprache} setzen={spracheSetzen} />
      <Begruessung
        von="V"
        titel={t('hy.willkommen', 'Willkommen bei VELUN')}
        text={t(
          'reg.kurz_t',
          'Nur dieser eine Schritt, dann bist du drin. Den Rest machen wir danach gemeinsam.',
        )}
      />
      <Knopf
        leise
        klein
        titel={t('start.schon_konto', 'Ich habe schon ein Konto — anmelden')}
        icon="log-in-outline"
        onPress={() => router.replace('/(auth)/login')}
      />
      <AppLaden />
      {kurz ? (
        <WiboZiel id="reg-absicht">
          <Absichtskarten
            wert={absicht}
            setzen={(wert) => setzen({ absicht: wert })}
            nurChat={stand.handy ? () => gehen({ pathname: '/(auth)/handy', params: link }) : undefined}
          />
        </WiboZiel>
      ) : null}
      {stand && (!kurz || absicht) ? (
        <>
          {kurz ? null : (
            <WiboZiel id="reg-absicht" style={stil.ziel}>
              <Absichtswahl wert={absicht} setzen={(wert) => setzen({ absicht: wert })} />
            </WiboZiel>
          )}
          <WiboZiel id="reg-name">
            <Namensfelder felder={felder} setzen={setzen} />
          </WiboZiel>
          {kurz ? (
            <Tagfelder
              titel={t('reg.geburtsdatum', 'Geburtsdatum')}
              wert={geburtstag}
              setzen={(neu) => setzen({ geburtstag: neu })}
            />
          ) : null}
          <WiboZiel id="reg-zugang" style={stil.ziel}>
            <Emailfeld value={felder.email} onChangeText={(text) => setzen({ email: text })} />
            <Schrift art="neben" farbe="nebel">
              {t(
                'af.kein_passwort',
                'Kein Passwort nötig — du meldest dich immer mit einem Code an, den wir dir per E-Mail schicken.',
              )}
            </Schrift>
          </WiboZiel>
          <WiboZiel id="reg-land" style={stil.ziel}>
            <Frage titel={t('g.land', 'Land')}>
              <Landfeld wert={land} setzen={(wert) => setzen({ land: wert })} />
            </Frage>
            <Nummernfeld value={handy} onChangeText={(text) => setzen({ handy: text })} />
            <Schrift art="neben" farbe="nebel">
              {t(
                'reg.handy_hinweis',
                'Deine Nummer nutzen wir nur für Anmeldung und Sicherheit, nicht für Werbung. Andere sehen sie nicht.',
              )}
            </Schrift>
          </WiboZiel>
          <Zusagen {...{ felder, setzen, kurz, fehler, laeuft, senden }} />
          <SozialKnoepfe onFehler={setFehler} absicht={absicht} />
        </>
      ) : null}
    </Seite>
  )
}

const stil = StyleSheet.create({ ziel: { gap: ABSTAND.l } })

const registerFehler = (felder: Felder, kurz: boolean): string =>
  nameFehler(felder) ||
  (kurz && geburtstagFehler(felder.geburtstag)) ||
  kontaktFehler(felder) ||
  absichtFehler(felder) ||
  zusagenFehler(felder, kurz)
