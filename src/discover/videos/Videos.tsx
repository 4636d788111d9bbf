import { useDaten } from '@/shell/daten/useDaten'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Leer } from '@/shell/kit/seite/Leer'
import { Seite } from '@/shell/kit/seite/Seite'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { useParameter } from '@/shell/useParameter'
import { Kurzvideos } from './Kurzvideos'
import type { KurzvideoZugang } from './typen'

/** Short films of people near the member. Before they are open to the member it shows why. */
export function Videos() {
  const { v } = useParameter<{ v?: string }>()
  const { an, geladen } = useFunktionen()
  const offen = an('kurzvideos')
  // Also before the switches are there: without a connection it is this record that says so.
  const zugang = useDaten<KurzvideoZugang>(offen || !geladen ? '/me/kurzvideos/zugang' : null)
  if (offen && zugang.daten?.sehen) return <Kurzvideos key={v} erstes={v} />
  if (geladen && !offen) {
    return (
      <Seite titel="">
        <Hinweis text={t('kv.gesperrt', 'Videos gibt es noch nicht für dein Konto.')} />
      </Seite>
    )
  }
  return (
    <Seite titel="" daten={offen ? zugang : { ...zugang, daten: undefined }}>
      {({ grund }) => <Verwehrt grund={grund} />}
    </Seite>
  )
}

function Verwehrt({ grund }: Pick<KurzvideoZugang, 'grund'>) {
  const gehen = useGehen()
  if (grund !== 'selfie') {
    return (
      <Leer
        icon="lock-closed-outline"
        titel={t('kv.zugang_alter', 'Videos in Entdecken gibt es ab 18.')}
        text={t('kv.zugang_alter_t', 'Dafür braucht es ein bestätigtes Geburtsdatum ab 18.')}
      />
    )
  }
  return (
    <Leer
      icon="camera-outline"
      titel={t('kv.zugang_selfie', 'Videos in Entdecken siehst du erst mit verifiziertem Selfie.')}
      text={t(
        'kv.zugang_selfie_t',
        'Hier zeigen sich auch Menschen, die du nicht kennst. Darum sehen und posten Videos nur Erwachsene, deren Selfie verifiziert ist. Foto und kurzes Selfie — dauert eine Minute.',
      )}
    >
      <Knopf
        titel={t('kv.zugang_knopf', 'Jetzt verifizieren')}
        onPress={() => gehen({ pathname: '/(tabs)/profil', params: { zu: 'verifikation' } })}
      />
    </Leer>
  )
}
