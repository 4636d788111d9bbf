import { StyleSheet, View, type ViewProps } from 'react-native'

/** The two answers to a call, within reach of each other on a wide screen too. */
export const Antworten = (inhalt: ViewProps) => <View {...inhalt} style={stil.reihe} />

const stil = StyleSheet.create({
  reihe: {
    flexDirection: 'row',
    alignSelf: 'center',
    justifyContent: 'space-evenly',
    width: '100%',
    maxWidth: 420,
  },
})
