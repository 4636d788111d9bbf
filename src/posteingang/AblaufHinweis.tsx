import type { Posteingang } from '@/chats/zeile/typen'
import { Hinweis } from '@/shell/kit/Hinweis'
import { t } from '@/shell/texte'

/** Tells that photos and videos will soon be deleted, while there is time to save them. */
export function AblaufHinweis({ a }: { a: Posteingang['medien_ablauf'] }) {
  if (!a?.anzahl) return null
  const { anzahl, hinweis_tage: n } = a
  const text =
    n > 1
      ? t('cm.ablauf', 'In {n} Tagen werden Medien gelöscht – jetzt herunterladen? ({anzahl} betroffen)', {
          n,
          anzahl,
        })
      : t(
          'cm.ablauf_bald',
          'In den nächsten 24 Stunden werden Medien gelöscht – jetzt herunterladen? ({anzahl} betroffen)',
          { anzahl },
        )
  return <Hinweis art="warn" text={`⏳ ${text}`} />
}
