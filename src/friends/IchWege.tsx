import { Einstellung } from '@/shell/kit/einstellung/Einstellung'
import { Einstellungen } from '@/shell/kit/einstellung/Einstellungen'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { Punkt } from './Punkt'
import { useAnfragen } from './useAnfragen'

/** From the own profile to the people the member knows. */
export function IchWege() {
  const n = useAnfragen()
  const gehen = useGehen()
  return (
    <Einstellungen>
      <Einstellung
        icon="people-outline"
        titel={t('fs.menue', 'Freunde & Kontakte')}
        unter={
          n
            ? t('fs.anfragen_n', '{n} Anfragen warten', { n })
            : t('fs.menue_unter', 'Freunde, Kontakte abgleichen, einladen')
        }
        schild={<Punkt n={n} />}
        onPress={() => gehen('/freunde')}
      />
    </Einstellungen>
  )
}
