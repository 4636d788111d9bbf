import { useQuery } from '@tanstack/react-query'
import { FINGERABDRUCK_MOEGLICH } from '@/platform/geraet/fingerabdruck'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'
import { ausschalten, einschalten, schluesselId, verfuegbar } from './geraeteschluessel'

/** Whether this phone signs in to the account by finger or face. Another account's key on it is not shown. */
export function FingerabdruckKarte({ melden }: { melden: (fehler: string) => void }) {
  const { token } = useKonto()
  const { tu, laeuft } = useTun(melden)
  const { data: an, refetch } = useQuery({ queryKey: [token, 'geraeteschluessel'], queryFn: stand })
  if (an === undefined || an === null) return null

  const wechseln = () =>
    tu(async () => {
      await (an ? ausschalten() : einschalten())
      await refetch()
    })
  return (
    <Faltkarte
      name="finger"
      titel={t('app.bio_titel', 'Anmelden mit Fingerabdruck / Gesicht')}
      icon="finger-print"
      stand={an === true ? t('app.bio_ist_an', 'Ist eingeschaltet auf diesem Handy.') : t('app.aus', 'Aus')}
    >
      <Schrift art="neben" farbe="nebel">
        {an === 'fehlt'
          ? t(
              'app.bio_fehlt',
              'Dieses Handy hat keinen Fingerabdruck / keine Gesichtserkennung eingerichtet.',
            )
          : an
            ? t('app.bio_ist_an', 'Ist eingeschaltet auf diesem Handy.')
            : t(
                'app.bio_text',
                'Nächstes Mal ohne Passwort: dein Handy prüft Fingerabdruck oder Gesicht. VELUN sieht und speichert davon nichts.',
              )}
      </Schrift>
      {an === 'fehlt' ? null : (
        <Knopf
          klein
          leise={an}
          titel={an ? t('app.bio_aus', 'Ausschalten') : t('app.bio_an', 'Einschalten')}
          onPress={wechseln}
          laedt={laeuft}
          style={{ alignSelf: 'flex-start' }}
        />
      )}
    </Faltkarte>
  )
}

/** "fehlt" where the phone has learnt neither finger nor face, null where none could. */
async function stand(): Promise<boolean | 'fehlt' | null> {
  if (!FINGERABDRUCK_MOEGLICH) return null
  if (!(await verfuegbar())) return 'fehlt'
  const id = await schluesselId()
  if (!id) return false
  // Where the back end doesn't tell whose key it is, it counts as this account's: it must be possible to switch it off.
  return api<{ ids: string[] }>('/me/geraet-schluessel').then(
    ({ ids }) => ids.includes(id),
    () => true,
  )
}
