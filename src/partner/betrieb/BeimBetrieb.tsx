import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { bildadresse } from '../bildadresse'
import { useOeffnen } from './useOeffnen'

/** Leads to the business's own booking system; `leise` where it can be booked here too. */
export function BeimBetrieb({ adresse, leise }: { adresse: string; leise: boolean }) {
  const { oeffnen, fehler } = useOeffnen()
  return (
    <Karte>
      <Knopf
        leise={leise}
        icon="open-outline"
        titel={t('abu.beim_betrieb', 'Beim Betrieb buchen')}
        onPress={() => oeffnen(bildadresse(adresse))}
      />
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
      <Schrift art="klein" farbe="nebel">
        {t(
          'abu.beim_betrieb_text',
          'Öffnet das Buchungssystem des Betriebs im Browser. Was dort passiert, sieht VELUN nicht — bezahlt wird beim Betrieb.',
        )}
      </Schrift>
    </Karte>
  )
}
