import { useQuery } from '@tanstack/react-query'
import { StyleSheet, View } from 'react-native'
import { Googleknopf } from '@/platform/anbieter/Googleknopf'
import { api } from '@/shell/daten/api'
import { GOOGLE_SKRIPT } from '@/shell/daten/einstellungen'
import { useTun } from '@/shell/daten/useTun'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t, useSprache } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import type { Absicht, Anbieter, SozialAntwort } from '../beitritt/typen'
import { GERAET } from '../geraet/geraet'
import { useAnmelden } from '../useAnmelden'
import { neuePersonMerken } from './neuePerson'

interface Props {
  onFehler: (fehler: string) => void
  /** Chosen already on the screen around. */
  absicht?: Absicht
}

/** The ways in with an account that the person has elsewhere; nothing while the back end offers none. */
export function SozialKnoepfe({ onFehler, absicht }: Props) {
  const anmelden = useAnmelden()
  const gehen = useGehen()
  const sprache = useSprache()
  const { tu, laeuft } = useTun(onFehler)
  const { data, refetch } = useQuery({
    queryKey: ['anbieter'],
    queryFn: () => api<Anbieter>('/auth/sozial/anbieter'),
    refetchOnMount: 'always',
  })
  // A phone asks with the browsers' id, but Google only answers where it knows the phone's app too.
  const [client, , android] = data?.google_client_ids ?? []
  if (!data?.google || !client || !android) return null

  const perGoogle = (id_token: string) =>
    tu(async () => {
      try {
        const antwort = await api<SozialAntwort>('/auth/sozial/google', 'POST', { id_token, ...GERAET })
        if (antwort.token) return await anmelden(antwort.token)
        neuePersonMerken({ ...antwort, absicht })
        gehen('/(auth)/sozial')
      } finally {
        // What the token had to bring back counts once.
        refetch()
      }
    })

  return (
    <View style={stil.block}>
      <View style={stil.oder}>
        <View style={[stil.linie, { backgroundColor: F.linie }]} />
        <Schrift art="neben" farbe="nebel">
          {t('g.oder', 'oder')}
        </Schrift>
        <View style={[stil.linie, { backgroundColor: F.linie }]} />
      </View>
      <Googleknopf
        client={client}
        nonce={data.nonce ?? ''}
        skript={GOOGLE_SKRIPT}
        sprache={sprache}
        onToken={perGoogle}
        onFehler={onFehler}
      >
        {(fragen) => (
          <Knopf
            leise
            titel={t('app.weiter_google', 'Weiter mit Google')}
            icon="logo-google"
            onPress={fragen}
            laedt={laeuft}
          />
        )}
      </Googleknopf>
    </View>
  )
}

const stil = StyleSheet.create({
  block: { gap: ABSTAND.m },
  oder: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m },
  linie: { flex: 1, height: StyleSheet.hairlineWidth },
})
