import { router } from 'expo-router'
import { useState } from 'react'
import { api } from '@/shell/daten/api'
import type { useTun } from '@/shell/daten/useTun'
import { Knopf } from '@/shell/kit/Knopf'
import { Textknopf } from '@/shell/kit/Textknopf'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { Passwortfeld } from '../felder/Passwortfeld'
import { GERAET } from '../geraet/geraet'
import type { KennwortAngemeldet } from '../typen'
import { useAnmelden } from '../useAnmelden'

interface Props extends Pick<ReturnType<typeof useTun>, 'tu' | 'laeuft'> {
  email: string
}

/** For members who have set a password. */
export function MitPasswort({ email, tu, laeuft }: Props) {
  const anmelden = useAnmelden()
  const gehen = useGehen()
  const [password, setPassword] = useState('')

  const senden = () =>
    tu(async () => {
      const angaben = { email, password, ...GERAET }
      const { token, verified } = await api<KennwortAngemeldet>('/auth/login', 'POST', angaben)
      await anmelden(token)
      if (!verified) router.replace({ pathname: '/(auth)/code', params: { email } })
    })

  return (
    <>
      <Passwortfeld
        label={t('g.passwort', 'Passwort')}
        value={password}
        onChangeText={setPassword}
        onSubmitEditing={senden}
        autoFocus={email !== ''}
      />
      <Knopf titel={t('app.anmelden', 'Anmelden')} onPress={senden} laedt={laeuft} />
      <Textknopf
        titel={t('ui.pw_vergessen_frage', 'Passwort vergessen?')}
        onPress={() => gehen({ pathname: '/(auth)/passwort', params: { email } })}
        mittig
      />
    </>
  )
}
