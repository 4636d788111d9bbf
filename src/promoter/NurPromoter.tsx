import { Knopf } from '@/shell/kit/Knopf'
import { Leer } from '@/shell/kit/seite/Leer'
import { Seite } from '@/shell/kit/seite/Seite'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'

/** Whom a promoters' screen is closed to: their own area says how things stand with them, and how to become one. */
export function NurPromoter({ titel, grund }: { titel: string; grund: string }) {
  const gehen = useGehen()
  return (
    <Seite titel={titel} zurueck="/promoter">
      <Leer icon="megaphone-outline" titel={grund}>
        <Knopf titel={t('app.pr_bereich', 'Dein Promoter-Bereich')} onPress={() => gehen('/promoter')} />
      </Leer>
    </Seite>
  )
}
