/*
 * Turns a contact into a wrapping, centred row of small labels. A friend request from the other
 * person comes first and is the only one to press: it leads to /freunde with that person's id as
 * anfrage. The others are plain texts, gathered in one list in which whatever doesn't apply is
 * falsy and draws nothing.
 */
import { StyleSheet, View } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import { freundeText } from '../raumtext'
import { seitText } from '../seitText'
import type { Kontakt } from '../typen'
import { geburtstagText } from './kontakttexte'

/** What connects the two, and what friends know of each other, each in a few words. */
export function Merkmale({ kontakt }: { kontakt: Kontakt }) {
  const gehen = useGehen()
  const { user_id, status, bff, geburtstag, sternzeichen } = kontakt
  // The order here is the order on the screen. As status holds one value, "wartet auf Antwort" and
  // the request button can't appear together. A birthday of 05-17 reads "Geburtstag: 17.05.".
  const texte = [
    kontakt.team && '★ VELUN Team',
    kontakt.seit && seitText(kontakt.seit),
    status === 'angefragt' && t('fs.wartet', 'wartet auf Antwort'),
    freundeText(kontakt.gemeinsame_freunde),
    bff && `💛 ${t('ko.enge_freunde', 'Enge Freunde')}`,
    geburtstag && `🎂 ${t('ko.geburtstag', 'Geburtstag: {datum}', { datum: geburtstagText(geburtstag) })}`,
    sternzeichen && `✨ ${t(`sz.${sternzeichen}`, sternzeichen)}`,
  ]
  // Each text is also its label's key, so two entries of the list mustn't read the same.
  return (
    <View style={stil.reihe}>
      {status === 'an_mich' ? (
        <Tippflaeche
          role="button"
          onPress={() => gehen({ pathname: '/freunde', params: { anfrage: user_id } })}
          style={[stil.merkmal, { borderColor: F.korall }]}
        >
          <Schrift art="neben" staerke={600} farbe="korall">
            {t('fs.will_freund', 'möchte mit dir befreundet sein')}
          </Schrift>
        </Tippflaeche>
      ) : null}
      {texte.map((text) =>
        text ? (
          <View key={text} style={[stil.merkmal, { borderColor: F.linie }]}>
            <Schrift art="neben" style={stil.worte}>
              {text}
            </Schrift>
          </View>
        ) : null,
      )}
    </View>
  )
}

const stil = StyleSheet.create({
  worte: { textAlign: 'center' },
  reihe: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: ABSTAND.s },
  merkmal: {
    maxWidth: '100%',
    paddingVertical: 6,
    paddingHorizontal: ABSTAND.m,
    borderWidth: 1,
    borderRadius: R.pille,
  },
})
