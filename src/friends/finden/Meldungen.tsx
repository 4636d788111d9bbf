import { systemEinstellungen } from '@/platform/push/push'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { t } from '@/shell/texte'
import type { Einladen } from './einladen/useEinladen'
import type { useFinden } from './useFinden'

interface Props {
  finden: ReturnType<typeof useFinden>
  wege: Einladen
}

/** How the last tap went. */
export function Meldungen({ finden: { fehler, satz, dank, verboten }, wege }: Props) {
  const schief = fehler || wege.fehler || satz.fehler
  const gut = dank || wege.dank
  return (
    <>
      {schief ? <Hinweis art="fehler" text={schief} /> : null}
      {gut ? <Hinweis art="ok" text={gut} /> : null}
      {verboten ? (
        <Knopf leise titel={t('meet.einstellungen', 'Einstellungen')} onPress={systemEinstellungen} />
      ) : null}
      {wege.wege.fehler && wege.wege.fehler !== schief ? (
        <Hinweis art="fehler" text={wege.wege.fehler} />
      ) : null}
      {wege.wege.fehler ? (
        <Knopf leise titel={t('g.nochmal', 'Erneut versuchen')} onPress={wege.wege.neuLaden} />
      ) : null}
    </>
  )
}
