import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { CodeZeile } from '@/auth/CodeZeile'
import { mitAusweis } from '@/auth/mitAusweis'
import { Nummernfeld } from '@/auth/telefon/Nummernfeld'
import { nummerMelden } from '@/auth/telefon/nummerMelden'
import { useTelefon } from '@/auth/telefon/useTelefon'
import type { NummerBestaetigt, TelefonStand } from '@/auth/typen'
import { kontenZusammenfuehren } from '@/auth/zusammenfuehren/angebot'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { useVersuch } from '@/shell/daten/useVersuch'
import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useKontoseite } from '../kontoseite'
import { telefonansicht } from './telefonansicht'

/** The account's number: confirmed, changed or taken back. */
export function TelefonKarte() {
  const { daten: stand, laedt: kommt, neuLaden } = useTelefon()
  const { melden, kontoNeuLaden } = useKontoseite()
  const { laden } = useKonto()
  const { tu, laeuft } = useTun(melden)
  const versuch = useVersuch()
  const [nummer, setNummer] = useState('')
  const [code, setCode] = useState('')
  const [aendert, setAendert] = useState(false)
  /** The member has thought better of this one, whose code is still good. */
  const [verworfen, setVerworfen] = useState('')
  const kopf = {
    name: 'telefon',
    titel: t('tel.titel', 'Handynummer (freiwillig)'),
    icon: 'phone-portrait-outline',
  } as const
  if (kommt) return <Faltkarte {...kopf} />
  if (!stand?.verfuegbar) return null
  const wechsel = stand.wechsel_maskiert === verworfen ? '' : stand.wechsel_maskiert
  const ansicht = telefonansicht({ ...stand, wechsel_maskiert: wechsel }, aendert)

  const codeHolen = () =>
    tu(async () => {
      if (!(await nummerMelden('/me/telefon', nummer, 'sms'))) return
      setVerworfen('')
      await neuLaden()
    })

  const bestaetigen = () =>
    tu(async () => {
      const antwort = await api<NummerBestaetigt>(
        '/me/telefon/bestaetigen',
        'POST',
        { code },
        { name: versuch(code) },
      )
      setCode('')
      setNummer('')
      setAendert(false)
      if (antwort.zusammenfuehren) await kontenZusammenfuehren(antwort.zusammenfuehren)
      await kontoNeuLaden()
    })

  function abbrechen() {
    setVerworfen(stand?.wechsel_maskiert ?? '')
    setNummer('')
    setCode('')
    setAendert(false)
  }

  const entfernen = () =>
    tu(async () => {
      const weg = await mitAusweis(t('tel.entfernen', 'Nummer entfernen'), (nachweis) =>
        api<TelefonStand>('/me/telefon', 'DELETE', { nachweis }),
      )
      if (!weg) return
      await neuLaden()
      await laden()
    })

  return (
    <Faltkarte
      {...kopf}
      stand={stand.nummer_maskiert || undefined}
      wartet={ansicht.art === 'eingabe' && ansicht.code}
    >
      <Schrift art="neben" farbe="nebel">
        {t(
          'tel.text',
          'Bestätigst du deine Nummer, bekommst du das Abzeichen «Handy bestätigt» — ein zweites Echtheits-Signal für andere. Die Nummer sieht niemand.',
        )}
      </Schrift>
      {ansicht.art === 'bestaetigt' ? (
        <>
          <Schrift art="neben">
            {'📱 '}
            {t('tel.bestaetigt_seit', 'Handy bestätigt ({nummer}) seit {am}', {
              nummer: stand.nummer_maskiert,
              am: stand.bestaetigt_am ?? '',
            })}
          </Schrift>
          <View style={stil.knoepfe}>
            {ansicht.aendern ? (
              <Knopf
                klein
                leise
                titel={t('tel.aendern', 'Nummer ändern')}
                disabled={laeuft}
                onPress={() => setAendert(true)}
              />
            ) : null}
            {ansicht.entfernen ? (
              <Knopf
                klein
                leise
                titel={t('tel.entfernen', 'Nummer entfernen')}
                laedt={laeuft}
                onPress={entfernen}
              />
            ) : null}
          </View>
        </>
      ) : (
        <>
          {wechsel ? (
            <Schrift art="neben" aria-live="polite">
              {t(
                'tel.wechsel_unterwegs',
                'Code an {neu} geschickt — bis zur Bestätigung gilt deine bisherige Nummer {alt}.',
                { neu: wechsel, alt: stand.nummer_maskiert },
              )}
            </Schrift>
          ) : null}
          <Nummernfeld value={nummer} onChangeText={setNummer} onSubmitEditing={codeHolen} />
          <Knopf
            klein
            leise={ansicht.code}
            titel={t('tel.code', 'Code per SMS')}
            disabled={laeuft}
            onPress={codeHolen}
            style={stil.knopf}
          />
          {ansicht.code ? (
            <>
              <CodeZeile perSms wert={code} setzen={setCode} />
              <Knopf
                klein
                titel={t('tel.bestaetigen', 'Bestätigen')}
                disabled={laeuft}
                onPress={bestaetigen}
                style={stil.knopf}
              />
            </>
          ) : null}
          {stand.bestaetigt ? (
            <Knopf
              klein
              leise
              titel={t('g.abbrechen', 'Abbrechen')}
              disabled={laeuft}
              onPress={abbrechen}
              style={stil.knopf}
            />
          ) : null}
        </>
      )}
    </Faltkarte>
  )
}

const stil = StyleSheet.create({
  knopf: { alignSelf: 'flex-start' },
  knoepfe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
})
