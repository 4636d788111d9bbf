import type { Posteingang } from '@/chats/zeile/typen'
import { Hinweis } from '@/shell/kit/Hinweis'
import { t } from '@/shell/texte'

/** Tells that photos and videos will soon be deleted, while there is time to save them. */
export function AblaufHinweis({ a }: { a: Posteingang['medien_ablauf'] }) {
  if (!a?.anzahl) return null
  const text = t(
    'cm.ablauf',
    'In {n} Tagen werden Medien gelöscht – jetzt herunterladen? ({anzahl} betroffen)',
    { n: a.hinweis_tage, anzahl: a.anzahl },
  )
  return <Hinweis art="warn" text={`⏳ ${text}`} />
}
