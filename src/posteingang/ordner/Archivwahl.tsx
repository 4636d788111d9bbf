import { SchalterZeile } from '@/shell/kit/feld/SchalterZeile'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'

interface Props {
  behalten: boolean
  onWahl: (behalten: boolean) => void
}

/** Whether a new message leaves a chat in the archive. */
export const Archivwahl = ({ behalten, onWahl }: Props) => (
  <>
    <Schrift art="neben" farbe="nebel">
      {behalten
        ? t('ar.hinweis_bleiben', 'Diese Chats bleiben archiviert, auch wenn neue Nachrichten kommen.')
        : t('ar.hinweis_zurueck', 'Kommt eine neue Nachricht, steht der Chat wieder in der Liste.')}
    </Schrift>
    <SchalterZeile label={t('ar.lassen', 'Chats archiviert lassen')} wert={behalten} setzen={onWahl} />
  </>
)
