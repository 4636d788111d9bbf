import { StyleSheet, Text } from 'react-native'
import { linkImText } from '@/platform/bedienung'
import { NOTRUF, ohneWink } from '../notruf'
import { Schrift } from './Schrift'

/** What Pimo answers. Whoever is in danger calls with one tap; help that it names by the way stands small below. */
export function Pimosatz({ text }: { text: string }) {
  const [antwort, wink] = ohneWink(text)
  return (
    <>
      <Schrift>{mitNummern(antwort)}</Schrift>
      {wink ? (
        <Schrift art="klein" farbe="nebel">
          {mitNummern(wink)}
        </Schrift>
      ) : null}
    </>
  )
}

const mitNummern = (text: string) =>
  text.split(NOTRUF).map((teil, i) =>
    i % 2 ? (
      <Text key={i} {...linkImText(`tel:${teil.replaceAll(' ', '')}`)} style={stil.nummer}>
        {teil}
      </Text>
    ) : (
      teil
    ),
  )

const stil = StyleSheet.create({
  nummer: { fontWeight: '700', textDecorationLine: 'underline' },
})
