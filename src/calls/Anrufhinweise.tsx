import { StyleSheet } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'

interface Props {
  hinweis?: string
  fehler?: string
}

/** What a call has to say to the member, on its dark ground. */
export const Anrufhinweise = ({ hinweis, fehler }: Props) => (
  <>
    {hinweis ? (
      <Schrift aria-live="polite" art="neben" farbe="#ffe2a8" style={stil.mitte}>
        {hinweis}
      </Schrift>
    ) : null}
    {fehler ? (
      <Schrift role="alert" art="neben" farbe="#ffb3b3" style={stil.mitte}>
        {fehler}
      </Schrift>
    ) : null}
  </>
)

const stil = StyleSheet.create({ mitte: { textAlign: 'center' } })
