import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useLaeuft } from '@/shell/aussehen/useLaeuft'
import { api } from '@/shell/daten/api'
import { type Datensatz, useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { NAME_MAX } from '@/shell/grenzen'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { useKonto } from '@/shell/konto/KontoProvider'
import { befindenText } from '@/shell/schreibweise/befinden'
import { t } from '@/shell/texte'
import type { IchInfoStand } from '../../typen'
import { BefindenWahl } from './BefindenWahl'
import { entwurfVon, istNeu } from './entwurf'

/** What the member is called, and how they feel. */
export function IchInfo() {
  const info = useDaten<IchInfoStand>('/me/ich-info')
  // Without a connection the page says so, for all its cards.
  if (info.laedt) return <Faltkarte {...kopf()} />
  if (info.daten) return <Felder info={info} stand={info.daten} />
  if (!info.status) return null
  return (
    <Faltkarte {...kopf()} wartet>
      <Hinweis
        art="fehler"
        text={`${t('ii.laden_fehler', 'Name & Info konnte gerade nicht geladen werden. Bitte lade die Seite neu.')} (${info.fehler})`}
      />
    </Faltkarte>
  )
}

const kopf = () => ({ name: 'info', titel: t('ii.titel', 'Name & Info'), icon: 'person' }) as const

function Felder({ info, stand }: { info: Datensatz<IchInfoStand>; stand: IchInfoStand }) {
  const { laden } = useKonto()
  const { tu, laeuft, fehler } = useTun()
  const [name, setName] = useState(stand.display_name)
  const [fertig, setFertig] = useState(false)
  const [entwurf, setEntwurf] = useState(() => entwurfVon(stand.befinden))
  const { nur_name, aenderungen_uebrig: n, aenderungen_max: max } = stand
  const anders = name !== stand.display_name
  useLaeuft(istNeu(entwurf, stand.befinden))

  function speichern(aktion: () => Promise<Partial<IchInfoStand>>) {
    setFertig(false)
    return tu(async () => {
      const neu = await aktion()
      await info.ersetzen((bisher) => bisher && { ...bisher, ...neu })
      setFertig(true)
      return neu
    })
  }

  const nameSpeichern = () =>
    speichern(async () => {
      const neu = await api<IchInfoStand>('/me/anzeigename', 'PUT', { display_name: name })
      // The header shows it too.
      await laden()
      setName(neu.display_name)
      return neu
    })

  return (
    <Faltkarte
      {...kopf()}
      stand={[stand.display_name, stand.befinden && befindenText(stand.befinden)].filter(Boolean).join(' · ')}
    >
      <Eingabe
        label={t('ii.name', 'Anzeigename')}
        value={name}
        onChangeText={setName}
        onSubmitEditing={nameSpeichern}
        maxLength={NAME_MAX}
      />
      {nur_name ? (
        <Schrift art="klein" farbe="nebel">
          {t('ii.name_hinweis_promoter', 'So heisst du bei VELUN. Ohne Links oder Nummern.')}
        </Schrift>
      ) : null}
      <Schrift art="klein" farbe="nebel">
        {t('ii.name_rest', 'Noch {n} von {max} Änderungen in 30 Tagen.', { n, max })}
      </Schrift>
      <Knopf
        klein
        leise={!anders}
        titel={t('g.speichern', 'Speichern')}
        disabled={laeuft}
        onPress={nameSpeichern}
        style={stil.knopf}
      />
      {nur_name ? null : (
        <BefindenWahl {...{ entwurf, setEntwurf }} stand={stand} speichern={speichern} laeuft={laeuft} />
      )}
      <Platz luecke={10}>
        {fehler ? (
          <Hinweis art="fehler" text={fehler} />
        ) : fertig ? (
          <Schrift
            farbe="minze"
            staerke={700}
            aria-label={t('g.gespeichert', 'Gespeichert.')}
            aria-live="polite"
          >
            ✓
          </Schrift>
        ) : null}
      </Platz>
    </Faltkarte>
  )
}

const stil = StyleSheet.create({ knopf: { alignSelf: 'flex-start' } })
