import { StyleSheet } from 'react-native'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { F, R } from '@/shell/thema'
import { useAus } from './ausgeblendet'
import { useMeinLink } from './useMeinLink'

interface Props {
  kompakt?: boolean
  /** After the compact button has shown the card. */
  onZeigen?: () => void
}

/** Brings the share card back. */
export function VirusKopfKnopf({ kompakt, onZeigen }: Props) {
  const { kopf, karte_titel } = useMeinLink()?.texte ?? {}
  const [, ausSetzen] = useAus()
  if (!kopf) return null
  if (!kompakt) return <Knopf klein titel={kopf} onPress={() => ausSetzen(false)} />
  return (
    <Tippflaeche
      role="button"
      aria-label={karte_titel ?? kopf}
      onPress={() => {
        ausSetzen(false)
        onZeigen?.()
      }}
      style={[stil.rund, { backgroundColor: F.pflaumeHell }]}
    >
      <Schrift allowFontScaling={false} aria-hidden groesse={18}>
        🦠
      </Schrift>
    </Tippflaeche>
  )
}

const stil = StyleSheet.create({
  rund: { width: 38, height: 38, alignItems: 'center', justifyContent: 'center', borderRadius: R.pille },
})
