import type { ReactNode } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, TIPP } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'

interface Props<E> {
  text: string
  /** None until they are loaded. */
  eintraege?: readonly E[]
  leer: string
  fehler: string
  laeuft: boolean
  zeile: (eintrag: E) => { id: string; inhalt: ReactNode }
  onWahl: (eintrag: E) => void
}

/** One of several things to pass on: a tap sends it. */
export function Auswahl<E>({ text, eintraege, leer, fehler, laeuft, zeile, onWahl }: Props<E>) {
  return (
    <>
      <Schrift farbe="nebel">{text}</Schrift>
      {eintraege?.map((eintrag) => {
        const { id, inhalt } = zeile(eintrag)
        return (
          <Pressable
            key={id}
            role="button"
            disabled={laeuft}
            onPress={() => onWahl(eintrag)}
            style={({ pressed }) => [stil.zeile, (pressed || laeuft) && { backgroundColor: F.pflaumeHell }]}
          >
            {inhalt}
          </Pressable>
        )
      })}
      {eintraege?.length || fehler ? null : (
        <Schrift farbe="nebel">{eintraege ? leer : t('app.laedt', 'Lädt …')}</Schrift>
      )}
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
    </>
  )
}

const stil = StyleSheet.create({
  zeile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.m,
    minHeight: TIPP,
    padding: ABSTAND.s,
    borderRadius: R.klein,
  },
})
