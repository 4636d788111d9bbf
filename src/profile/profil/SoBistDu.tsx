import { useState } from 'react'
import { PimoNotizbuch } from '@/pimo/lernen/PimoNotizbuch'
import { useLaeuft } from '@/shell/aussehen/useLaeuft'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Einstellung } from '@/shell/kit/einstellung/Einstellung'
import { Zeile } from '@/shell/kit/einstellung/Zeile'
import { RAND } from '@/shell/masse'
import { tag } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { useAnkunft } from '@/shell/useAnkunft'
import { Abschnitt } from '../Abschnitt'
import { SAETZE_MAX } from '../grenzen'
import { reiseLage, reiseZiel, standortText } from '../ort/ort'
import { ReiseBlatt } from '../ort/ReiseBlatt'
import { StandortBlatt } from '../ort/StandortBlatt'
import type { ProfilAuswahl, ProfilDaten } from '../typen'
import { useBlatt } from '../useBlatt'
import { BioBlatt } from '../worte/BioBlatt'
import { SaetzeBlatt } from '../worte/SaetzeBlatt'
import { PersoenlichkeitBlatt } from './PersoenlichkeitBlatt'
import { persoenlichkeitText } from './persoenlichkeit'
import type { useProfil } from './useProfil'
import { WuenscheZeile } from './WuenscheZeile'

interface Props extends Pick<ReturnType<typeof useProfil>, 'speichern' | 'fehler' | 'neuLaden'> {
  profil: ProfilDaten
  auswahl: ProfilAuswahl
  /** Hears what has been saved. */
  onGespeichert: (text: string) => void
}

const BIO_ZEICHEN = 32

/** What makes the member who they are, in their own words, and where they are to be found. */
export function SoBistDu({ profil, auswahl, speichern, fehler, neuLaden, onGespeichert }: Props) {
  const { bio, prompts = [], dating_raum } = profil
  const blatt = useBlatt()
  useAnkunft(['bio', 'standort'], blatt.oeffnen)
  // What is being typed stays until it is saved, whatever loads meanwhile.
  const [entwurf, setEntwurf] = useState<string>()
  useLaeuft(entwurf !== undefined)

  async function bioSpeichern() {
    const text = entwurf ?? bio ?? ''
    if (!(await speichern(() => ({ bio: text.trim() || null })))) return
    setEntwurf(undefined)
    blatt.schliessen()
  }

  const offen = (name: string) => ({ offen: blatt.istOffen(name), onClose: blatt.schliessen })
  const wo = { profil, geaendert: neuLaden, onGespeichert }
  return (
    <Abschnitt titel={t('profil.so_bist_du', 'So bist du')} icon="pulse">
      <Zeile
        label={t('app.persoenlichkeit', 'Persönlichkeit')}
        hinweis={t('app.aus_gespraech', 'Aus dem Gespräch mit PIMO — anpassen erlaubt')}
        wert={persoenlichkeitText(profil)}
        onPress={() => blatt.oeffnen('persoenlichkeit')}
      />
      <Zeile
        label={t('profil.prompts_titel', 'Drei Sätze über dich')}
        wert={prompts.length ? `${prompts.length}/${SAETZE_MAX}` : undefined}
        onPress={() => blatt.oeffnen('prompts')}
      />
      <Zeile
        label={t('profil.bio', 'Deine Bio')}
        wert={bio && gekuerzt(bio)}
        onPress={() => blatt.oeffnen('bio')}
      />
      <Einstellung
        titel={t('ml.notizbuch', 'Was PIMO über mich weiss')}
        onPress={() => blatt.oeffnen('notizbuch')}
      />
      {dating_raum && <WuenscheZeile praeferenzen={profil.praeferenzen} />}
      <Zeile
        label={t('s.standort', 'Standort')}
        wert={standortText(profil)}
        onPress={() => blatt.oeffnen('standort')}
      />
      <Zeile
        letzte
        label={t('s.reise', 'Reisemodus')}
        hinweis={reiseZiel(profil) || undefined}
        wert={reiseLage(profil, tag(new Date()))}
        onPress={() => blatt.oeffnen('reise')}
      />

      <PersoenlichkeitBlatt
        profil={profil}
        {...offen('persoenlichkeit')}
        onChange={(antwort) => speichern((stand) => ({ personality: { ...stand.personality, ...antwort } }))}
      />
      <SaetzeBlatt
        key={`prompts ${blatt.mal}`}
        {...offen('prompts')}
        prompts={prompts}
        speichern={(neu) => speichern(() => ({ prompts: neu }))}
        fehler={fehler}
      />
      <BioBlatt
        {...offen('bio')}
        text={entwurf ?? bio ?? ''}
        onText={setEntwurf}
        stile={auswahl.stile}
        speichern={bioSpeichern}
        fehler={fehler}
      />
      <Blatt hoch titel={t('ml.notizbuch', 'Was PIMO über mich weiss')} {...offen('notizbuch')}>
        <Blattrolle contentContainerStyle={{ paddingHorizontal: RAND }}>
          <PimoNotizbuch />
        </Blattrolle>
      </Blatt>
      <StandortBlatt key={`standort ${blatt.mal}`} {...offen('standort')} {...wo} />
      <ReiseBlatt key={`reise ${blatt.mal}`} {...offen('reise')} {...wo} />
    </Abschnitt>
  )
}

const gekuerzt = (bio: string): string => (bio.length > BIO_ZEICHEN ? `${bio.slice(0, BIO_ZEICHEN)}…` : bio)
