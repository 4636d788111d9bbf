/*
 * Leads a signed-out person from a phone number to a session, as a row of steps of which one state
 * holds the current one. The requests made here run through one shared `tu`, and their answers put
 * the next step in place. Proofs by code, by WhatsApp and by the second step all come together in
 * `ergebnis`, which picks the next step or signs in. Tokens from there, from the finger, from the
 * other device and from a new account end in `fertig`, which stores the session before it leaves
 * the screen.
 */
import { Redirect, router } from 'expo-router'
import { Suspense, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { zielNachCode } from '@/promoter/einstieg/ziele'
import { useLaeuft } from '@/shell/aussehen/useLaeuft'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { useVersuch } from '@/shell/daten/useVersuch'
import { Erscheint } from '@/shell/kit/bewegung/Erscheint'
import { Seite } from '@/shell/kit/seite/Seite'
import { Titel } from '@/shell/kit/seite/Titel'
import { Umrisse } from '@/shell/kit/seite/Umrisse'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useZurueck } from '@/shell/wege/useZurueck'
import { codes } from '../beitritt/einladungsfelder'
import { GERAET } from '../geraet/geraet'
import { Marke } from '../marke/Marke'
import { Schein } from '../marke/Schein'
import { usePerFinger } from '../schluessel/usePerFinger'
import type { Angemeldet, Bestaetigt, CodeGesendet, Kanal, Nummer, WhatsAppAuftrag } from '../typen'
import { useAnmelden } from '../useAnmelden'
import { CodeSchritt } from './CodeSchritt'
import { codeUnterwegs, zweitcodeUnterwegs } from './codeUnterwegs'
import { mitNachweis } from './mitNachweis'
import { NummerSchritt } from './NummerSchritt'
import { Schrittraum } from './Schrittraum'
import { useAufnahme } from './useAufnahme'
import {
  GeraetWarten,
  NeuSchritt,
  NochZu,
  NurEmail,
  SchonKontoFrage,
  VornameSchritt,
  WhatsAppSchritt,
} from './weitereSchritte'
import { whatsAppOeffnen } from './whatsAppOeffnen'

/**
 * Each step carries what its own requests need, so a step can't be shown without its token or
 * number. `wann` serves as the key of the code form: another value gives an empty form. In `zweit`
 * it is 0 for the first code and a time after a resend, which is also how the form knows that a
 * new one is on its way.
 */
type Schritt =
  | { art: 'nummer' }
  | { art: 'geraet'; an: Nummer }
  // With the number it is about: the field may have changed while the request was under way.
  | { art: 'code'; an: Nummer; gesendet: CodeGesendet; wann: number; neuer: boolean }
  | { art: 'wa'; an: Nummer; auftrag: WhatsAppAuftrag }
  | { art: 'zweit'; zweit_token: string; email: string; wege: boolean; versuche?: boolean; wann: number }
  | { art: 'vorname'; zweit_token: string; anmelde_token: string }
  | { art: 'schonkonto' | 'neu'; anmelde_token: string }

/** The first screen of every signed-out start: a phone number, proved by a code or a message. */
export function Handy() {
  const anmelden = useAnmelden()
  // A lookup for switches. In `codeSenden` and `bestaetigen` a parameter of the same name hides
  // it, and there `an` is a phone number.
  const { an } = useFunktionen()
  const { tu, laeuft, fehler, setFehler } = useTun()
  // Shares `tu` with the steps, so its progress and its errors show in the number form. `fertig`
  // stands further down, but as a function declaration it is already there.
  const perFinger = usePerFinger(tu, (token) => fertig({ token }))
  const versuch = useVersuch()
  const aufnahme = useAufnahme()
  const [schritt, setSchritt] = useState<Schritt>({ art: 'nummer' })
  const [land, setLand] = useState('CH')
  const [nummer, setNummer] = useState('')
  useLaeuft(schritt.art !== 'nummer')
  // Made anew with each render. A step that keeps it as `an` holds the number as it was then,
  // whatever is typed later.
  const getippt = { nummer: nummer.trim(), land }

  // Serves the first code, a repeat and the change to SMS. If the request fails, the step stays as
  // it was, with the code that was sent before. If it succeeds, the new `wann` empties the field
  // and starts the wait for the SMS button again. Only a repeat passes `neuer`, which makes the
  // form say that a new code is on its way.
  const codeSenden = (kanal: Kanal, an: Nummer, neuer = false) =>
    tu(async () => {
      const gesendet = await mitNachweis<CodeGesendet>('/auth/telefon/code', { ...an, kanal })
      setSchritt({ art: 'code', an, gesendet, wann: Date.now(), neuer })
    })

  // Takes the number from the step and not from the field: the code belongs to the number to which
  // it was sent.
  const bestaetigen = (an: Nummer, code: string) =>
    tu(async () => {
      const beweis = { ...an, code, ...GERAET, ...(await codes()) }
      await ergebnis(
        await api<Bestaetigt>('/auth/telefon/bestaetigen', 'POST', beweis, {
          name: versuch(an.nummer + code),
        }),
      )
    })

  const perWhatsApp = () =>
    tu(async () => {
      const auftrag = await mitNachweis<WhatsAppAuftrag>('/auth/telefon/whatsapp-auftrag', getippt)
      // The step comes before WhatsApp opens: if opening fails, the person already sees the text
      // to send and a button to try again.
      setSchritt({ art: 'wa', an: getippt, auftrag })
      await whatsAppOeffnen(auftrag)
    })

  // The step for the first name uses this as well: the name then goes out as `code`, with the
  // `zweit_token` of that step.
  const zweitBestaetigen = (zweit_token: string, code: string) =>
    tu(async () => {
      const beweis = { zweit_token, code, ...GERAET }
      await ergebnis(
        await api<Bestaetigt>('/auth/telefon/zweitschritt', 'POST', beweis, {
          name: versuch(zweit_token + code),
        }),
      )
    })

  const zweitNochmal = (zweit_token: string, email: string) =>
    tu(async () => {
      await api('/auth/telefon/zweitschritt/code', 'POST', { zweit_token })
      // `wege` can be true outright, since only a step that has it offers the resend. `versuche`
      // falls away, so the form goes back to its usual wording.
      setSchritt({ art: 'zweit', zweit_token, email, wege: true, wann: Date.now() })
    })

  // The person says that the account found is not theirs. The answer has the same shape as that to
  // a proof, so `ergebnis` decides here too.
  const zweitFremd = (zweit_token: string) =>
    tu(async () =>
      ergebnis(await api<Bestaetigt>('/auth/telefon/zweitschritt/nein', 'POST', { zweit_token })),
    )

  // The order of the cases matters: an answer with both `email_noetig` and `neu` leads to the
  // second step, not to a new account. Only an answer with none of the three marks is taken as
  // signed in, and its token goes to `fertig`.
  async function ergebnis(antwort: Bestaetigt) {
    const { email_noetig, neu, token = '', anmelde_token = '', zweit_token = '' } = antwort
    const { email_maskiert: email = '', zweit_wege: wege = false, vorname_noetig } = antwort
    const versuche = antwort.viele_versuche
    // The steps share one message; left standing, it would show up in the next step.
    setFehler('')
    if (email_noetig) setSchritt({ art: 'zweit', zweit_token, email, wege, versuche, wann: 0 })
    else if (vorname_noetig) setSchritt({ art: 'vorname', zweit_token, anmelde_token })
    else if (neu) setSchritt({ art: 'schonkonto', anmelde_token })
    else await fertig({ token })
  }

  async function fertig({ token }: Angemeldet, neu = false) {
    // Signing in must be over before the screen is left: if it fails, the person stays on the
    // step. `replace` keeps this screen out of the way back.
    await anmelden(token, neu)
    router.replace(zielNachCode())
  }

  // Leaves `nummer` and `land` alone, so the form comes back filled in, ready to be corrected.
  function zurNummer() {
    setFehler('')
    setSchritt({ art: 'nummer' })
  }

  // From the questions for a new account it is one step back, with the same `anmelde_token`; from
  // the other steps it leads to the number.
  useZurueck(schritt.art !== 'nummer', () =>
    schritt.art === 'neu' ? setSchritt({ ...schritt, art: 'schonkonto' }) : zurNummer(),
  )

  // Only at the number: whoever is in the middle of a later step isn't sent away when `aufnahme`
  // changes. It stands below the hooks, which must run in every render.
  if (aufnahme.zuFuerAlle && schritt.art === 'nummer') return <Redirect href="/(auth)/login" />
  return (
    <Seite hintergrund={<Schein />} style={stil.seite}>
      <Marke />
      <Schrittraum schritt={schritt.art}>
        <Erscheint key={schritt.art} neu={schritt.art !== 'nummer'} style={stil.schritt}>
          <Suspense fallback={<Umrisse art="karten" />}>
            {schritt.art === 'nummer' &&
              (aufnahme.nurEingeladene ? (
                <NochZu land={land} einlader={aufnahme.einlader} oeffnen={aufnahme.oeffnen} />
              ) : (
                <NummerSchritt
                  {...{ land, setLand, nummer, setNummer, fehler, setFehler, laeuft }}
                  codeSenden={(kanal) => codeSenden(kanal, getippt)}
                  perWhatsApp={aufnahme.whatsapp ? perWhatsApp : undefined}
                  perGeraet={() => {
                    setFehler('')
                    setSchritt({ art: 'geraet', an: getippt })
                  }}
                  perFinger={perFinger}
                />
              ))}
            {schritt.art === 'geraet' && (
              <>
                <Titel text={t('gaf.knopf', 'Auf meinem anderen Gerät bestätigen')} />
                <GeraetWarten
                  ziel={schritt.an}
                  onToken={(token) => fertig({ token })}
                  onZurueck={zurNummer}
                />
              </>
            )}
            {schritt.art === 'code' && (
              <CodeSchritt
                key={schritt.wann}
                unter={codeUnterwegs(schritt.gesendet)}
                {...{ fehler, laeuft }}
                bestaetigen={(code) => bestaetigen(schritt.an, code)}
                unterwegs={schritt.neuer}
                nochmal={() => codeSenden(schritt.gesendet.kanal, schritt.an, true)}
                perSms={() => codeSenden('sms', schritt.an)}
                smsNachS={schritt.gesendet.kanal === 'whatsapp' ? schritt.gesendet.sms_nach_s : 0}
                zurueck={zurNummer}
              />
            )}
            {schritt.art === 'wa' && (
              <WhatsAppSchritt
                auftrag={schritt.auftrag}
                {...{ fehler, laeuft }}
                oeffnen={() => tu(() => whatsAppOeffnen(schritt.auftrag))}
                bestaetigt={ergebnis}
                gescheitert={setFehler}
                perSms={() => codeSenden('sms', schritt.an)}
                zurueck={zurNummer}
              />
            )}
            {schritt.art === 'zweit' && (
              <CodeSchritt
                key={schritt.wann}
                unter={zweitcodeUnterwegs(schritt.email, schritt.versuche === true)}
                {...{ fehler, laeuft }}
                bestaetigen={(code) => zweitBestaetigen(schritt.zweit_token, code)}
                unterwegs={schritt.wann > 0}
                {...(schritt.wege && {
                  // Without `wege` neither of the two is passed on, and the form leaves out both
                  // buttons.
                  nochmal: () => zweitNochmal(schritt.zweit_token, schritt.email),
                  fremd: () => zweitFremd(schritt.zweit_token),
                })}
                zurueck={zurNummer}
              />
            )}
            {schritt.art === 'vorname' && (
              <VornameSchritt
                {...{ fehler, laeuft }}
                bestaetigen={(vorname) => zweitBestaetigen(schritt.zweit_token, vorname)}
                fremd={() => {
                  setFehler('')
                  // No request is needed here, unlike in `zweitFremd`: the `anmelde_token` came
                  // with the same answer that asked for the first name.
                  setSchritt({ art: 'schonkonto', anmelde_token: schritt.anmelde_token })
                }}
                zurueck={zurNummer}
              />
            )}
            {schritt.art === 'neu' &&
              (aufnahme.nurEmail ? (
                <NurEmail zurueck={zurNummer} />
              ) : (
                <NeuSchritt
                  anmelde_token={schritt.anmelde_token}
                  zurueck={zurNummer}
                  findbarVorgabe={an('telefon_findbar_vorgabe')}
                  {...{ nummer, land, fertig }}
                />
              ))}
          </Suspense>
        </Erscheint>
        {/* The one step without a field to focus: a screen reader must be told that it has come. */}
        <View aria-live="polite">
          {schritt.art === 'schonkonto' && (
            <Suspense>
              <Erscheint>
                <SchonKontoFrage
                  telefonToken={schritt.anmelde_token}
                  zurueck={zurNummer}
                  onNeu={() => setSchritt({ ...schritt, art: 'neu' })}
                />
              </Erscheint>
            </Suspense>
          )}
        </View>
      </Schrittraum>
    </Seite>
  )
}

const stil = StyleSheet.create({
  // Not in the middle: as buttons come with the number, the field that is typed in would move up.
  seite: { gap: ABSTAND.m, paddingTop: 2 * ABSTAND.xxl },
  schritt: { gap: ABSTAND.m },
})
