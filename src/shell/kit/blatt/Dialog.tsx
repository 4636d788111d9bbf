import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { F, R } from '../../thema'
import { Schrift } from '../Schrift'
import { TastaturRaum } from '../seite/TastaturRaum'
import { Daneben } from './Daneben'
import { Schicht } from './Schicht'

interface Props {
  titel: string
  /** Asks something that must be answered before all else. */
  frage?: boolean
  /** Closing it decides something: a tap beside it does not. */
  fest?: boolean
  onZu: () => void
  /** The border's colour, where it has to catch the eye. */
  rahmen?: string
  /** Above the title. */
  oben?: ReactNode
  /** In place of the title, from edge to edge; it says the title itself. */
  kopf?: ReactNode
  /** Its main buttons, which stay in sight however much there is to read. */
  fuss?: ReactNode
  children: ReactNode
}

/** A card in the middle of the dimmed screen. */
export function Dialog({
  titel,
  frage,
  fest = false,
  onZu,
  rahmen = F.linie,
  oben,
  kopf,
  fuss,
  children,
}: Props) {
  return (
    <Schicht name={titel} onZu={onZu}>
      <TastaturRaum unten={0} style={stil.grund}>
        {fest ? null : <Daneben onZu={onZu} />}
        {/* It takes the focus itself, so that a further Enter answers nothing by mistake. */}
        <View
          role={frage ? 'alertdialog' : 'dialog'}
          aria-modal
          aria-label={titel}
          tabIndex={-1}
          style={[stil.dialog, { backgroundColor: F.pflaume, borderColor: rahmen }]}
        >
          <ScrollView keyboardShouldPersistTaps="handled">
            {kopf}
            <View style={stil.inhalt}>
              {oben}
              {kopf ? null : (
                <Schrift role="heading" art="blatt">
                  {titel}
                </Schrift>
              )}
              {children}
            </View>
          </ScrollView>
          {fuss ? <View style={stil.fuss}>{fuss}</View> : null}
        </View>
      </TastaturRaum>
    </Schicht>
  )
}

const stil = StyleSheet.create({
  grund: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 20,
    backgroundColor: 'rgba(10,4,14,.72)',
  },
  dialog: {
    width: '100%',
    maxWidth: 420,
    maxHeight: '90%',
    borderRadius: R.gross,
    borderWidth: 1,
    overflow: 'hidden',
  },
  inhalt: { padding: 20, gap: 12 },
  fuss: { gap: 4, paddingHorizontal: 20, paddingTop: 12, paddingBottom: 8 },
})
