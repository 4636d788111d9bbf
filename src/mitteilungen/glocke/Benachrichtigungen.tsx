import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { api } from '@/shell/daten/api'
import { mitLeerem } from '@/shell/daten/mitLeerem'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { useEinfach } from '@/shell/einfach/einfach'
import { fragen } from '@/shell/fragen/frage'
import { inSaetzen } from '@/shell/kit/seite/inSaetzen'
import { Leer } from '@/shell/kit/seite/Leer'
import { Seite } from '@/shell/kit/seite/Seite'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { zielFolgen } from '@/shell/wege/zielFolgen'
import { zielInApp } from '@/shell/wege/zielInApp'
import type { Benachrichtigung, Geoeffnet } from '../typen'
import { Eintrag } from './Eintrag'

const ganz = (antwort: { benachrichtigungen?: Benachrichtigung[] }) =>
  mitLeerem(antwort, { benachrichtigungen: [] })

/** What has happened around the member's friends, experiences and rooms. */
export function Benachrichtigungen() {
  const stand = useDaten('/me/benachrichtigungen', { lesen: ganz })
  const { daten, ersetzen } = stand
  const einfach = useEinfach()
  useNurInformiert(daten?.benachrichtigungen)

  const lesen = (welche: (eine: Benachrichtigung) => boolean) =>
    ersetzen(
      (alle) =>
        alle && {
          benachrichtigungen: alle.benachrichtigungen.map((eine) =>
            welche(eine) ? { ...eine, gelesen: true } : eine,
          ),
        },
    )

  async function oeffnen({ id, ziel: eigenes }: Benachrichtigung) {
    lesen((eine) => eine.id === id)
    const antwort = await geoeffnet(id)
    if (antwort?.hinweis) {
      await fragen({
        titel: t('ui.benachrichtigungen', 'Benachrichtigungen'),
        text: antwort.hinweis,
        knoepfe: [{ wahl: 'weiter', titel: t('g.weiter', 'Weiter') }],
      })
    }
    await zielFolgen(zielInApp(antwort?.ziel ?? eigenes)).catch(() => undefined)
  }

  const alleLesen = () =>
    api('/me/benachrichtigungen/gelesen', 'POST').then(
      () => lesen(() => true),
      () => undefined,
    )

  const gelesen = daten?.benachrichtigungen.some((eine) => !eine.gelesen) ? (
    <Textknopf titel={t('ew.alle_gelesen', 'Alle gelesen')} onPress={alleLesen} />
  ) : null

  return (
    <Seite
      titel={t('ui.benachrichtigungen', 'Benachrichtigungen')}
      rechts={einfach ? null : gelesen}
      daten={{ ...stand, fehler: stand.status === 404 ? nochNicht() : stand.fehler }}
      leer={({ benachrichtigungen }) =>
        !benachrichtigungen.length && (
          <Leer
            icon="notifications-outline"
            {...inSaetzen(
              t('ui.benachr_leer', 'Alles ruhig. Hier erscheint, wenn sich bei deinen Events etwas tut.'),
            )}
          />
        )
      }
      style={stil.liste}
    >
      {({ benachrichtigungen }) => (
        <>
          {/* Large type leaves it no room beside the title. */}
          {einfach ? gelesen : null}
          {benachrichtigungen.map((eine) => (
            <Eintrag key={eine.id} eintrag={eine} onPress={eine.ziel ? () => oeffnen(eine) : undefined} />
          ))}
        </>
      )}
    </Seite>
  )
}

const nochNicht = () => t('ui.noch_nicht', 'Diese Funktion gibt es für dein Konto noch nicht.')

const geoeffnet = (id: string): Promise<Geoeffnet | null> =>
  api<Geoeffnet>(pfad`/me/benachrichtigungen/${id}/oeffnen`, 'POST').catch(() => null)

/** An entry that leads nowhere has been read once it was on the screen; there it stays new until the next visit. */
function useNurInformiert(alle: readonly Benachrichtigung[] = []): void {
  const neue = alle.filter(({ gelesen, ziel }) => !gelesen && !ziel).map(({ id }) => id)
  const welche = neue.join()
  useEffect(() => {
    for (const id of welche ? welche.split(',') : []) geoeffnet(id)
  }, [welche])
}

const stil = StyleSheet.create({ liste: { gap: ABSTAND.s } })
