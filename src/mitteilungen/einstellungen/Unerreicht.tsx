import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'

/** The member allows notifications, but no service brings them to this phone. */
export const Unerreicht = ({ nochmals }: { nochmals: () => Promise<void> }) => (
  <Karte
    icon="notifications-off"
    titel={t('push.unerreicht_titel', 'Dieses Handy bekommt keine Benachrichtigungen')}
  >
    <Schrift farbe="nebel">
      {t(
        'push.unerreicht_text',
        'Du hast sie erlaubt, aber der Dienst, der sie bringt, erreicht dieses Handy gerade nicht. Nachrichten und Anrufe siehst du nur, solange VELUN offen ist.',
      )}
    </Schrift>
    <Knopf klein titel={t('g.nochmal', 'Erneut versuchen')} onPress={nochmals} />
  </Karte>
)
