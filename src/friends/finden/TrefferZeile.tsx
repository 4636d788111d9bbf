import { chatOeffnen } from '@/chats/chatOeffnen'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { useKamera } from '@/shell/wege/useKamera'
import { PersonZeile } from '../liste/PersonZeile'
import type { Treffer } from './abgleichen'
import type { useFinden } from './useFinden'

interface Props {
  wer: Treffer
  finden: ReturnType<typeof useFinden>
  /** On a new member's way in, which hears that they do something with them. */
  onTat?: () => void
}

/** Somebody of the phone book who is a member, and the next step with them. */
export function TrefferZeile({ wer, finden, onTat }: Props) {
  const { tu, laeuft, sucht, hinzufuegen } = finden
  const gehen = useGehen()
  const kamera = useKamera()
  const gratis = useFunktionen().an('gratis_chat')
  const { kontakt, status } = wer
  return (
    <PersonZeile
      person={wer}
      unter={kontakt ? t('fs.k_als', 'in deinen Kontakten: {name}', { name: kontakt }) : undefined}
    >
      {status === 'freunde' ? (
        <>
          {gratis ? (
            <Knopf
              klein
              titel={onTat ? t('gc.schreiben', 'Schreiben') : t('kh.chat_starten', 'Chat starten')}
              disabled={laeuft || sucht}
              onPress={() => {
                onTat?.()
                void tu(() => chatOeffnen(gehen, wer))
              }}
            />
          ) : null}
          {kamera && !onTat ? (
            <Knopf klein leise titel={t('snap.knopf', 'Snap')} onPress={() => kamera(wer.user_id)} />
          ) : null}
          <Stand text={t('fs.schon_freunde', 'Freunde ✓')} />
        </>
      ) : status === 'angefragt' ? (
        <Stand text={t('fs.angefragt', 'Angefragt ✓')} />
      ) : (
        <Knopf
          klein
          leise={status !== 'an_mich'}
          icon={status === 'an_mich' ? undefined : 'add'}
          // The text brings a sign of its own along, which not every font has.
          titel={
            status === 'an_mich'
              ? t('fs.annehmen', 'Annehmen')
              : t('fs.hinzufuegen', '＋ Hinzufügen').replace('＋', '').trim()
          }
          disabled={laeuft || sucht}
          onPress={() => {
            onTat?.()
            void hinzufuegen([wer.user_id])
          }}
        />
      )}
    </PersonZeile>
  )
}

const Stand = ({ text }: { text: string }) => (
  <Schrift art="neben" staerke={600} farbe="minze">
    {text}
  </Schrift>
)
