import { useRef, useState } from 'react'
import { StyleSheet, Text, type TextInstance } from 'react-native'
import { aufklappen } from '@/platform/aufklappen'
import { knopfImText, linkImText } from '@/platform/bedienung'
import { ohneAkzenttuerme } from '@/shell/schreibweise/akzente'
import { t } from '@/shell/texte'
import { bisZumSchnitt, textteile } from './textteile'
import { Worte } from './Worte'
import { weiterlesenAb } from './weiterlesenAb'

interface Props {
  text: string
  /** The members whom it mentions. */
  namen?: readonly string[]
  vonMir: boolean
  /** A phone gives a long press on a link to the link alone, not to the message around. */
  onLongPress?: () => void
}

/** The text of a message: its links lead on, and a long one shows its beginning until the member reads on. */
export function TextMitErwaehnung({ text: geschrieben, namen, vonMir, onLongPress }: Props) {
  const text = ohneAkzenttuerme(geschrieben)
  const [ganz, setGanz] = useState(false)
  const block = useRef<TextInstance>(null)
  const schnitt = ganz ? 0 : weiterlesenAb(text)
  const teile = textteile(text, namen)
  return (
    <Worte ref={block} vonMir={vonMir}>
      {(schnitt ? bisZumSchnitt(teile, schnitt) : teile).map((teil) => {
        if (teil.ziel) {
          return (
            <Text
              key={teil.schluessel}
              {...linkImText(teil.ziel)}
              onLongPress={onLongPress}
              style={stil.link}
            >
              {teil.text}
            </Text>
          )
        }
        return teil.erwaehnt ? (
          <Text key={teil.schluessel} style={stil.fett}>
            {teil.text}
          </Text>
        ) : (
          teil.text
        )
      })}
      {schnitt ? '… ' : null}
      {schnitt ? (
        <Text
          {...knopfImText}
          onPress={() => aufklappen(block, () => setGanz(true))}
          onLongPress={onLongPress}
          style={stil.fett}
        >
          {t('gc.weiterlesen', 'Weiterlesen')}
        </Text>
      ) : null}
    </Worte>
  )
}

const stil = StyleSheet.create({
  link: { textDecorationLine: 'underline' },
  fett: { fontWeight: '700', textDecorationLine: 'underline' },
})
