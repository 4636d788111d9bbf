import { StyleSheet } from 'react-native'
import { api } from '@/shell/daten/api'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { datumText } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { useKontoTun } from '../kontoseite'

/** Says that the account is about to go, and lets the member stay. */
export function LoeschungHinweis({ am }: { am: string }) {
  const { tu, laeuft } = useKontoTun()
  return (
    <>
      <Hinweis art="warn" text={loeschungText(am)} />
      <Knopf
        titel={t('konto.loesch_abbrechen', 'Löschung abbrechen')}
        laedt={laeuft}
        onPress={() => tu(() => api('/me/loeschung', 'DELETE'))}
        style={stil.knopf}
      />
    </>
  )
}

export const loeschungText = (am: string): string =>
  t('app.loeschung_laeuft', 'Löschung läuft — am {d} ist alles weg.', { d: datumText(am) })

const stil = StyleSheet.create({ knopf: { alignSelf: 'flex-start' } })
