import { type Href, router } from 'expo-router'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { Icon, type IconName } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import type { Konto } from '../typen'
import { KontoBild } from './KontoBild'
import { artText, rollenText } from './rollenText'

interface Props {
  konten: readonly Konto[]
  onFehler: (fehler: string) => void
  /** Where the other account begins. */
  ziel?: Href
}

/** The person's accounts; a tap goes on with another one. */
export function KontoListe({ konten, onFehler, ziel = '/' }: Props) {
  const { wechseln } = useKonto()
  const { tu, laeuft } = useTun(onFehler)
  const [zu, setZu] = useState('')

  const hinueber = (id: string) =>
    tu(async () => {
      setZu(id)
      const { token } = await api<{ token?: string }>(pfad`/me/konten/${id}/wechseln`, 'POST')
      if (!token) return
      await wechseln(token, id)
      // The first account's screens must not lie behind the other's.
      if (router.canDismiss()) router.dismissAll()
      router.replace(ziel)
    })

  return (
    <View style={stil.liste}>
      {konten.map((konto) => (
        <Zeile
          key={konto.id}
          konto={konto}
          zeichen={zeichen(konto, laeuft && zu === konto.id)}
          blass={laeuft && !konto.aktiv && zu !== konto.id}
          onPress={() => hinueber(konto.id)}
        />
      ))}
    </View>
  )
}

function zeichen({ aktiv }: Konto, dorthin: boolean): IconName {
  if (aktiv) return 'checkmark-circle'
  return dorthin ? 'hourglass' : 'swap-horizontal'
}

interface Zeile {
  konto: Konto
  zeichen: IconName
  blass: boolean
  onPress: () => void
}

function Zeile({ konto, zeichen, blass, onPress }: Zeile) {
  const { name, rollen, aktiv } = konto
  return (
    <View style={[stil.zeile, { borderColor: aktiv ? F.korall : F.linie }, blass && stil.blass]}>
      {/* Behind the words, as it says more than they do. */}
      <Tippflaeche
        role="button"
        aria-label={
          aktiv
            ? t('kw.angemeldet_als', 'Angemeldet als {name}', { name })
            : t('kw.wechseln_zu', 'Wechseln zu {name}', { name })
        }
        disabled={aktiv}
        onPress={onPress}
        style={StyleSheet.absoluteFill}
      />
      <View aria-hidden style={stil.inhalt}>
        <KontoBild k={konto} />
        <View style={stil.worte}>
          <Schrift staerke={700} numberOfLines={1}>
            {name}
          </Schrift>
          <Schrift art="klein" farbe="nebel">
            {artText(konto)} · {rollenText(rollen)}
          </Schrift>
        </View>
        <Icon name={zeichen} size={20} color={aktiv ? F.korallText : F.nebel} />
      </View>
    </View>
  )
}

const stil = StyleSheet.create({
  liste: { gap: ABSTAND.s },
  zeile: { borderWidth: 1, borderRadius: R.mittel },
  blass: { opacity: 0.5 },
  inhalt: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.m,
    padding: ABSTAND.m,
    pointerEvents: 'none',
  },
  worte: { flex: 1 },
})
