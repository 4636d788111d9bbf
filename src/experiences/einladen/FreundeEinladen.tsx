import { useState } from 'react'
import { teilen } from '@/platform/teilen/teilen'
import { api } from '@/shell/daten/api'
import { WEBSITE } from '@/shell/daten/einstellungen'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { nachTippen } from '@/shell/fragen/nachTippen'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { t } from '@/shell/texte'
import type { Erlebnis } from '../typen'
import { FreundeBlatt } from './FreundeBlatt'

interface Props {
  e: Erlebnis
  onNeu: () => Promise<unknown>
  /** Each new count opens the list of friends. */
  oeffnen: number
}

/** Asks friends along, or anybody by a link. */
export function FreundeEinladen({ e, onNeu, oeffnen }: Props) {
  const [gesehen, setGesehen] = useState(0)
  const [offen, setOffen] = useState(false)
  const [gesagt, setGesagt] = useState('')
  const { tu, laeuft, fehler } = useTun()
  if (oeffnen !== gesehen) {
    setGesehen(oeffnen)
    if (e.einladen?.freunde) setOffen(true)
  }

  const neuerLink = t('ew.link_neu', 'Neuer Link (der alte gilt nicht mehr)')

  async function linkTeilen(neu: boolean) {
    const warnung = t('ew.link_neu_t', 'Wer den alten Link hat, kommt damit nicht mehr hinein.')
    if (neu && !(await bestaetigen(neuerLink, neuerLink, warnung))) return
    await tu(async () => {
      setGesagt('')
      const weg = pfad`/me/erlebnisse/${e.id}/einladungslink`
      const { url } = await api<{ url: string }>(neu ? `${weg}/neu` : weg, neu ? 'POST' : 'GET')
      const link = new URL(url, WEBSITE).href
      const worte = t('ew.link_text', 'Komm mit zu «{titel}» auf VELUN: {link}', { titel: e.titel, link })
      if ((await nachTippen(() => teilen(worte))) === 'kopiert') {
        setGesagt(t('al.kopiert', 'Link kopiert — füg ihn ein, wo du magst.'))
      }
    })
  }

  return (
    <Karte titel={t('ew.freunde_einladen', 'Freunde einladen')} icon="person-add">
      <Schrift art="neben" farbe="nebel">
        {t(
          'ew.einladen_text',
          'Nur Freunde. Wer eingeladen ist, sieht das Erlebnis auch ohne den Raum — in geschützten Räumen nur, wer selbst drin ist.',
        )}
      </Schrift>
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
      {gesagt ? <Hinweis art="ok" text={gesagt} /> : null}
      {e.einladen?.freunde ? (
        <Knopf
          leise
          icon="people"
          titel={t('ew.freunde_einladen', 'Freunde einladen')}
          onPress={() => setOffen(true)}
        />
      ) : null}
      {e.einladen?.link ? (
        <>
          <Knopf
            leise
            icon="link"
            titel={t('ew.link_teilen', 'Einladungslink teilen')}
            laedt={laeuft}
            onPress={() => void linkTeilen(false)}
          />
          <Textknopf mittig titel={neuerLink} onPress={() => void linkTeilen(true)} />
        </>
      ) : null}
      {offen ? (
        <FreundeBlatt
          id={e.id}
          onZu={() => setOffen(false)}
          onFertig={async (worte) => {
            setGesagt(worte)
            setOffen(false)
            await onNeu()
          }}
        />
      ) : null}
    </Karte>
  )
}
