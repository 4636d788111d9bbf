import { Einstellung } from '@/shell/kit/einstellung/Einstellung'
import { Einstellungen } from '@/shell/kit/einstellung/Einstellungen'
import { Punkt } from '@/shell/kit/Punkt'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { useAnfragen } from './useAnfragen'

/** From the own profile to the people the member knows, and to what they have shown them. */
export function IchWege() {
  const n = useAnfragen()
  const gehen = useGehen()
  return (
    <Einstellungen>
      <Einstellung
        icon="people-outline"
        titel={t('fs.menue', 'Freunde & Kontakte')}
        unter={unter(n)}
        schild={<Punkt n={n} />}
        onPress={() => gehen('/freunde')}
      />
      <Einstellung
        icon="albums-outline"
        titel={t('mb.titel', 'Meine Beiträge')}
        unter={t('mb.unter', 'Aktiv · Archiv · Album')}
        onPress={() => gehen('/beitraege')}
      />
    </Einstellungen>
  )
}

function unter(anfragen: number): string {
  if (!anfragen) return t('fs.menue_unter', 'Freunde, Kontakte abgleichen, einladen')
  if (anfragen === 1) return t('fs.anfrage_1', '1 Anfrage wartet')
  return t('fs.anfragen_n', '{n} Anfragen warten', { n: anfragen })
}
