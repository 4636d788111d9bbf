import type { Posteingang } from '@/chats/zeile/typen'
import { api } from '@/shell/daten/api'
import { t } from '@/shell/texte'
import type { gezeigt } from '../gezeigt'
import { istBetont } from '../istBetont'
import { Archivwahl } from './Archivwahl'
import { OrdnerKopf } from './OrdnerKopf'
import { OrdnerZeile } from './OrdnerZeile'
import type { useOrdner } from './useOrdner'

interface Props {
  eingang: Posteingang
  sicht: ReturnType<typeof gezeigt>
  ordner: ReturnType<typeof useOrdner>
  onTun: (tat: () => Promise<string | undefined>) => void
}

/** The ways to the archive and to the locked chats, and back from there. */
export function Ordner({ eingang, sicht, ordner, onTun }: Props) {
  const archiviert = t('ar.archiviert', 'Archiviert')
  const gesperrt = t('cs.ordner', 'Gesperrte Chats')
  const behalten = eingang.archiv?.behalten === true

  if (sicht.imArchiv) {
    const waehlen = (neu: boolean) =>
      onTun(async () => {
        await api('/me/posteingang/archiv/wahl', 'PUT', { behalten: neu })
        return ''
      })
    return (
      <OrdnerKopf titel={archiviert} onZu={ordner.archivSchliessen}>
        <Archivwahl behalten={behalten} onWahl={waehlen} />
      </OrdnerKopf>
    )
  }
  return (
    <>
      {sicht.imSchloss ? <OrdnerKopf titel={gesperrt} onZu={ordner.gesperrteSchliessen} /> : null}
      {sicht.gesperrte.length ? (
        <OrdnerZeile
          icon="lock-closed-outline"
          titel={gesperrt}
          anzahl={sicht.gesperrte.length}
          onPress={() =>
            onTun(async () => {
              await ordner.gesperrteOeffnen()
              return undefined
            })
          }
        />
      ) : null}
      {sicht.archivierte.length ? (
        <OrdnerZeile
          icon="archive-outline"
          titel={archiviert}
          anzahl={sicht.archivierte.length}
          ungelesen={sicht.archivierte.filter(istBetont).length}
          onPress={ordner.archivOeffnen}
        />
      ) : null}
    </>
  )
}
