import { useIsFocused } from 'expo-router'
import { useId, useState } from 'react'
import { lesen, schreiben } from '@/platform/speicher/speicher'
import { api } from '@/shell/daten/api'
import { mitLeerem } from '@/shell/daten/mitLeerem'
import { useDaten } from '@/shell/daten/useDaten'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { portalOeffnen } from '@/shell/wege/portalOeffnen'
import type { EinrichtungStand } from '../typen'
import { Balken } from './Balken'
import { gemerkterSchritt, geschafftMerken } from './gemerkt'
import { fortschritt, geschafftAus, schrittSeite, schrittZiel } from './schritte'

const WARTET_MS = 5000

/** Each account has its own: whoever signs in next on this device has not seen that all is done. */
const ort = (konto: string) => `velun_einrichtung_fertig.${konto}`

interface Karteninhalt {
  stand: ReturnType<typeof gelesen>
  /** The title of the step just finished, and the card that found out: another one must not praise it again. */
  geschafft?: string
  karte: string
  /** The member has put the finished card away. */
  zu: boolean
}

const gelesen = (stand: EinrichtungStand) => mitLeerem(stand, { jetzt: '' })

async function laden(karte: string, token: string, konto: string): Promise<Karteninhalt> {
  const stand = gelesen(await api<EinrichtungStand>('/me/einrichtung?app=1'))
  const geschafft = geschafftAus(gemerkterSchritt(token), stand)?.titel
  geschafftMerken(token, stand.jetzt ?? '')
  return { stand, geschafft, karte, zu: stand.fertig && (await lesen(ort(konto)).catch(() => null)) === '1' }
}

/** How far the account is set up. A page loads it with all else, so that the card pushes nothing down. */
export function useEinrichtung() {
  const karte = useId()
  const vorn = useIsFocused()
  const { token, me } = useKonto()
  const konto = me?.id ?? ''
  const { daten, laedt, neuLaden } = useDaten<Karteninhalt>('einrichtungskarte', {
    laden: () => laden(karte, token, konto),
    // Somebody looks at a photo or a selfie: the next step comes as soon as they have.
    alle: (inhalt) => (vorn && inhalt?.stand.schritte.some(({ wartet }) => wartet) ? WARTET_MS : undefined),
  })
  return { karte, konto, daten, laedt, neuLaden }
}

interface Props {
  einrichtung: ReturnType<typeof useEinrichtung>
  /** Steps that are done on the very screen: they need no way there. */
  hier?: readonly string[]
  /** The `gap` of what it stands in. */
  luecke?: number
}

/** The steps of the set-up, and the way to what comes next. */
export function EinrichtungKarte({ einrichtung, hier = [], luecke = ABSTAND.l }: Props) {
  const { karte, konto, daten } = einrichtung
  const [zu, setZu] = useState(false)

  function schliessen() {
    setZu(true)
    schreiben(ort(konto), '1').catch(() => undefined)
  }

  return (
    <Platz luecke={luecke}>
      {daten && !daten.zu && !(zu && daten.stand.fertig) ? (
        <Fortschritt
          stand={daten.stand}
          geschafft={daten.karte === karte ? daten.geschafft : undefined}
          hier={hier}
          onZu={schliessen}
        />
      ) : null}
    </Platz>
  )
}

interface FortschrittProps extends Pick<Karteninhalt, 'stand' | 'geschafft'> {
  hier: readonly string[]
  onZu: () => void
}

function Fortschritt({ stand, geschafft, hier, onZu }: FortschrittProps) {
  const gehen = useGehen()
  const { me } = useKonto()
  const { schritte, jetzt = '', nr, von, fertig } = stand
  const { titel: weiter, wartet } = schritte.find(({ schritt }) => schritt === jetzt) ?? {}
  const seite = me?.nur_promoter ? schrittSeite(jetzt) : undefined
  const ziel = schrittZiel(jetzt)
  const los = seite ? () => portalOeffnen(seite) : ziel ? () => gehen(ziel) : undefined
  return (
    <Karte>
      <Balken prozent={fortschritt(stand)} />
      <Schrift art="neben" staerke={700}>
        {fertig
          ? t('af.alle_schritte', 'Alle {von} Schritte', { von })
          : [
              t('start1.schritt', 'Schritt {n} von {von}', { n: nr, von }),
              weiter,
              wartet && t('app.wird_geprueft', 'wird geprüft'),
            ]
              .filter(Boolean)
              .join(' · ')}
      </Schrift>
      {geschafft ? (
        <Schrift art="neben" farbe="minze" aria-live="polite">
          {weiter
            ? t('af.geschafft_weiter', '✓ Geschafft: {fertig}. Als Nächstes: {weiter}.', {
                fertig: geschafft,
                weiter,
              })
            : t('af.geschafft', '✓ Geschafft: {fertig}.', { fertig: geschafft })}
        </Schrift>
      ) : null}
      {fertig ? (
        <>
          <Schrift role="heading" aria-level={2} art="blatt">
            {t('af.fertig_titel', 'Fertig! 🎉')}
          </Schrift>
          <Schrift farbe="nebel">{t('af.fertig_text', 'Alles eingerichtet. Willkommen bei VELUN!')}</Schrift>
          <Knopf klein leise titel={t('af.ok', 'Alles klar')} onPress={onZu} />
        </>
      ) : weiter && los && !wartet && !hier.includes(jetzt) ? (
        <Knopf
          klein
          leise
          titel={t('af.weiter_zu', 'Weiter: {schritt}', { schritt: weiter })}
          onPress={los}
        />
      ) : null}
    </Karte>
  )
}
