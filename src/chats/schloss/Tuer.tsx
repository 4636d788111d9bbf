/*
 * Shows a locked page with a single button, which asks for proof, opens the shared lock and then
 * loads the content, in that order. A refused proof ends it there, with the lock still shut.
 */
import { useTun } from '@/shell/daten/useTun'
import { Knopf } from '@/shell/kit/Knopf'
import { Leer } from '@/shell/kit/seite/Leer'
import { Seite } from '@/shell/kit/seite/Seite'
import { t } from '@/shell/texte'
import { beweisen } from './beweisen'
import { schloss } from './schloss'

/** Stands before what is locked. `laden` loads what lies behind. */
export function Tuer({ laden }: { laden: () => Promise<unknown> }) {
  const { tu, laeuft, fehler } = useTun()
  const oeffnen = () =>
    tu(async () => {
      if (!(await beweisen())) return
      // `true` records that this door opened the lock, which `useTuerZu` needs to shut it again on
      // leaving.
      schloss.auf(true)
      await laden()
    })

  return (
    <Seite titel="" zurueck="/(tabs)/matches" fehler={fehler} mittig>
      <Leer
        icon="lock-closed"
        titel={t('cs.zu', 'Dieser Chat ist gesperrt')}
        text={t('cs.zu_text', 'Nur du kannst ihn öffnen.')}
      >
        <Knopf titel={t('cs.oeffnen', 'Öffnen')} laedt={laeuft} onPress={oeffnen} />
      </Leer>
    </Seite>
  )
}
