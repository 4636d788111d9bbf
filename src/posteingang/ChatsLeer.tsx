import { router } from 'expo-router'
import { Leer } from '@/shell/kit/seite/Leer'
import { Textknopf } from '@/shell/kit/Textknopf'
import { useKonto } from '@/shell/konto/KontoProvider'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { t } from '@/shell/texte'
import type { Filter } from './filter/filter'

interface Props {
  gesucht: boolean
  filter: Filter
  /** Looks for somebody to write to. */
  onKontakt: () => void
}

/** Stands where no conversation does, and says why. */
export function ChatsLeer({ gesucht, filter, onKontakt }: Props) {
  const { me } = useKonto()
  const gratis = useFunktionen().an('gratis_chat')
  const worte = { gesucht, filter, gratis }
  const einladen = me?.nur_chat === true
  const weg = einladen ? '/(tabs)/freundetab' : '/(tabs)/raeume'
  return (
    <Leer icon="chatbubbles" titel={leerTitel(worte)} text={leerText(worte)}>
      {gratis ? (
        <Textknopf titel={t('kh.titel', 'Kontakt hinzufügen')} onPress={onKontakt} style={MITTE} />
      ) : (
        <Textknopf
          titel={einladen ? t('fs.einladen', 'Einladen') : t('ui.tab_raeume', 'Räume')}
          onPress={() => router.navigate(weg)}
          style={MITTE}
        />
      )}
    </Leer>
  )
}

type Worte = Pick<Props, 'gesucht' | 'filter'> & { gratis: boolean }

function leerTitel({ gesucht, filter, gratis }: Worte): string {
  if (gesucht) return t('gc.nichts_gefunden', 'Nichts gefunden.')
  if (filter !== 'alle') return t('pe.leer_filter', 'Hier ist noch nichts.')
  return gratis
    ? t('pe.erster_chat', 'Starte deinen ersten Chat')
    : t('pe.leer_titel', 'Noch keine Gespräche')
}

function leerText({ gesucht, filter, gratis }: Worte): string {
  if (gesucht) return ''
  if (filter.startsWith('liste:')) return t('cl2.leer', 'Halte einen Chat gedrückt, um ihn hierher zu legen.')
  if (filter !== 'alle') return ''
  return gratis
    ? t(
        'pe.erster_chat_text',
        'Schreib dem VELUN Team, such jemanden über die Handynummer oder lade deine Freunde ein.',
      )
    : t(
        'pe.leer',
        'Noch keine Gespräche. Sag in einem Raum hallo oder schreib einer Verbindung — alles landet hier.',
      )
}

const MITTE = { alignSelf: 'center' } as const
