import { router } from 'expo-router'
import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { ApiFehler } from '@/shell/ApiFehler'
import { api } from '@/shell/api'
import { useKonto } from '@/shell/KontoProvider'
import { TastaturRaum } from '@/shell/kit/TastaturRaum'
import { t } from '@/shell/texte'
import { useTun } from '@/shell/useTun'
import { felder, vorbereiten } from './aufgabe'
import { CodeSchritt } from './CodeSchritt'
import { codeUnterwegs } from './codeUnterwegs'
import { Marke } from './Marke'
import { NummerSchritt } from './NummerSchritt'
import { Schein } from './Schein'
import type { Angemeldet, Bestaetigt, CodeGesendet, Kanal } from './typen'
import { zielNachCode } from './ziele'

const GERAET = { device_label: 'Android' }
const LAND = 'CH'

type Schritt =
  | { art: 'nummer' }
  | { art: 'code'; gesendet: CodeGesendet }
  | { art: 'zweit'; zweit_token: string; email: string }

/** The first screen of every signed-out start: a phone number, proved by a code. */
export function Handy() {
  const { anmelden } = useKonto()
  const { tu, laeuft, fehler, setFehler } = useTun()
  const [schritt, setSchritt] = useState<Schritt>({ art: 'nummer' })
  const [nummer, setNummer] = useState('')
  const meine = { nummer: nummer.trim(), land: LAND }

  useEffect(() => {
    vorbereiten()
  }, [])

  const codeSenden = (kanal: Kanal) =>
    tu(async () => {
      const anfordern = async () =>
        api<CodeGesendet>('/auth/telefon/code', 'POST', { ...meine, kanal, ...(await felder()) })
      const gesendet = await anfordern().catch((grund) => {
        // The puzzle may have run out on its way: one more try with the next one.
        if (grund instanceof ApiFehler && grund.status === 400) return anfordern()
        throw grund
      })
      setSchritt({ art: 'code', gesendet })
    })

  const bestaetigen = (code: string) =>
    tu(async () =>
      ergebnis(await api<Bestaetigt>('/auth/telefon/bestaetigen', 'POST', { ...meine, code, ...GERAET })),
    )

  const zweitBestaetigen = (zweit_token: string, code: string) =>
    tu(async () =>
      fertig(await api<Angemeldet>('/auth/telefon/zweitschritt', 'POST', { zweit_token, code, ...GERAET })),
    )

  async function ergebnis({ email_noetig, zweit_token = '', email_maskiert = '', token }: Bestaetigt) {
    if (email_noetig) setSchritt({ art: 'zweit', zweit_token, email: email_maskiert })
    else if (token) await fertig({ token })
  }

  async function fertig({ token }: Angemeldet) {
    await anmelden(token)
    router.replace(zielNachCode())
  }

  function zurNummer() {
    setFehler('')
    setSchritt({ art: 'nummer' })
  }

  return (
    <TastaturRaum>
      <Schein />
      <ScrollView contentContainerStyle={stil.inhalt} keyboardShouldPersistTaps="handled">
        <Marke />
        {schritt.art === 'nummer' && <NummerSchritt {...{ nummer, setNummer, fehler, laeuft, codeSenden }} />}
        {schritt.art === 'code' && (
          <CodeSchritt
            key={schritt.gesendet.kanal}
            unter={codeUnterwegs(schritt.gesendet)}
            {...{ fehler, laeuft, bestaetigen }}
            perSms={() => codeSenden('sms')}
            smsNachS={schritt.gesendet.kanal === 'whatsapp' ? schritt.gesendet.sms_nach_s : 0}
            zurueck={zurNummer}
          />
        )}
        {schritt.art === 'zweit' && (
          <CodeSchritt
            key="zweit"
            unter={t(
              'hy.zweit_info',
              'Dein Konto wurde länger nicht benutzt. Zur Sicherheit haben wir dir noch einen Code an {email} geschickt.',
              { email: schritt.email },
            )}
            {...{ fehler, laeuft }}
            bestaetigen={(code) => zweitBestaetigen(schritt.zweit_token, code)}
          />
        )}
      </ScrollView>
    </TastaturRaum>
  )
}

const stil = StyleSheet.create({
  inhalt: {
    flexGrow: 1,
    justifyContent: 'center',
    alignSelf: 'center',
    width: '100%',
    maxWidth: 480,
    padding: 24,
    gap: 14,
  },
})
