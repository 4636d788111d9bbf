import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { einwilligen } from '@/profile/einwilligen'
import type { Einwilligungen, Wunschauswahl } from '@/profile/typen'
import { api } from '@/shell/daten/api'
import { useAendern } from '@/shell/daten/useAendern'
import { useDaten } from '@/shell/daten/useDaten'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Zeile } from '@/shell/kit/einstellung/Zeile'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Icon } from '@/shell/kit/Icon'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { name } from '@/shell/optionsname'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { GESCHUETZTE_FELDER, type Kriterium } from './kriterien'
import { Radarschalter } from './Radarschalter'
import { Segment } from './Segment'
import { Wertwahl } from './Wertwahl'
import { alsText, ausText, wertText } from './wunsch'

type Sicht = 'none' | 'matching' | 'profile'

/** GET "/me/geschuetzt": each value as a text, and who may see it. */
type Werte = Record<string, { value?: string; visibility: Sicht }>

const sichten = (): [Sicht, string][] => [
  ['none', t('app.nur_ich', 'nur ich')],
  ['matching', t('app.fuers_matching', 'für die Vorschläge')],
  ['profile', t('app.im_profil', 'im Profil')],
]

/** Sensitive facts that the member may tell, and for whom. Telling one is the consent to keep it. */
export function GeschuetzterBereich({ katalog }: { katalog: Wunschauswahl }) {
  const werte = useDaten<Werte>('/me/geschuetzt', {
    laden: async () => ((await api<Einwilligungen>('/me/consents')).sensibel ? api('/me/geschuetzt') : {}),
  })
  const { aendern, fehler } = useAendern(werte)
  const [blatt, setBlatt] = useState<{ feld?: Kriterium; offen: boolean }>({ offen: false })
  const { feld } = blatt
  const stand = werte.daten ?? {}
  const { value, visibility = 'none' } = (feld && stand[feld.key]) ?? {}

  const setzen = (field: string, neu: (bisher?: Werte[string]) => Partial<Werte[string]>) =>
    aendern(async (bisher) => {
      await einwilligen('sensibel')
      const leer = { value: '', visibility: 'none' }
      return api('/me/geschuetzt', 'PUT', [{ field, ...leer, ...bisher[field], ...neu(bisher[field]) }])
    })

  async function loeschen() {
    const titel = t('app.geschuetzt_loeschen', 'Alles im geschützten Bereich löschen')
    if (await bestaetigen(titel, t('g.loeschen', 'Löschen')))
      await aendern(() => api('/me/geschuetzt', 'DELETE'))
  }

  return (
    <View style={stil.bereich}>
      <View style={stil.kopf}>
        <Icon name="lock-closed" size={18} color={F.violettText} />
        <Schrift role="heading" aria-level={2} art="blatt">
          {t('profil.geschuetzt', 'Geschützter Bereich')}
        </Schrift>
      </View>
      <Schrift art="neben" farbe="nebel">
        {t(
          'app.geschuetzt_t',
          'Freiwillig. Verschlüsselt, nie an KI-Anbieter, nie für Werbung. Pro Feld: nur ich / für die Vorschläge / im Profil.',
        )}
      </Schrift>
      {fehler || werte.fehler ? <Hinweis art="fehler" text={fehler || werte.fehler} /> : null}
      <Karte style={stil.karte}>
        {GESCHUETZTE_FELDER.map((eines, i) => {
          const da = stand[eines.key]
          return (
            <Zeile
              key={eines.key}
              label={name(eines.key)}
              hinweis={da?.value ? sichten().find(([sicht]) => sicht === da.visibility)?.[1] : undefined}
              wert={wertText(eines, ausText(eines, da?.value), katalog)}
              onPress={() => setBlatt({ feld: eines, offen: true })}
              letzte={i === GESCHUETZTE_FELDER.length - 1}
            />
          )
        })}
      </Karte>
      <Radarschalter />
      <Knopf
        klein
        leise
        titel={t('app.geschuetzt_loeschen', 'Alles im geschützten Bereich löschen')}
        onPress={loeschen}
      />
      <Blatt
        offen={blatt.offen}
        titel={feld ? name(feld.key) : ''}
        unter={t('app.wer_sehen', 'Verschlüsselt gespeichert. Wer darf es sehen?')}
        onClose={() => setBlatt({ feld, offen: false })}
      >
        {feld && (
          <Blattrolle contentContainerStyle={stil.inhalt}>
            <Segment
              label={t('app.wer_sehen', 'Verschlüsselt gespeichert. Wer darf es sehen?')}
              wahl={sichten()}
              wert={visibility}
              onChange={(neu) => value && setzen(feld.key, () => ({ visibility: neu }))}
            />
            <Wertwahl
              kriterium={feld}
              katalog={katalog}
              wert={ausText(feld, value)}
              onChange={(schritt) =>
                setzen(feld.key, (bisher) => ({ value: alsText(schritt(ausText(feld, bisher?.value))) }))
              }
            />
          </Blattrolle>
        )}
      </Blatt>
    </View>
  )
}

const stil = StyleSheet.create({
  bereich: { gap: ABSTAND.m, marginTop: ABSTAND.m },
  kopf: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s },
  karte: { gap: 0, paddingVertical: 4 },
  inhalt: { gap: ABSTAND.l, paddingHorizontal: RAND, paddingTop: ABSTAND.s },
})
