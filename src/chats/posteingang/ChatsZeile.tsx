/*
 * Draws one conversation as a row: picture, name with its marks, time, origin and state, last
 * message and unread count. Most of the content comes from helpers that take the row itself, and
 * presses go back to the caller with that row. `istBetont` decides for the time, the preview and
 * the name alike whether they stand out. Simple mode enlarges the type, leaves out the line with
 * origin and state, and adds a menu button where the row can be muted.
 */
import { memo } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { EINFACH_TIPP, sg, useEinfach } from '@/shell/einfach/einfach'
import { Icon } from '@/shell/kit/Icon'
import { useZeittext } from '@/shell/schreibweise/useZeittext'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { herkunft } from '../herkunft'
import type { ChatZeile, Zustellung } from '../typen'
import { listenzeit, wieLange } from './listenzeit'
import { Ungelesen } from './Ungelesen'
import { haken, titel, vorschau } from './vorschau'
import { ZeilenBild } from './ZeilenBild'
import { zeilenLabel } from './zeilenLabel'
import { zustand } from './zustand'

interface Props {
  zeile: ChatZeile
  /**
   * The handlers take the row as an argument, so a parent can pass the same function to all rows.
   * A new function on each render would make `memo` draw every row again.
   */
  onTippen: (zeile: ChatZeile) => void
  onPerson: (zeile: ChatZeile) => void
  /** Simple mode's short menu. */
  onMenue: (zeile: ChatZeile) => void
}

/** A conversation in the list. */
export const ChatsZeile = memo(function ChatsZeile({ zeile, onTippen, onPerson, onMenue }: Props) {
  const einfach = useEinfach()
  // Without a last message only a request falls back to its own `at`; a new match, for one, shows
  // no date of its own.
  const zeit = useZeittext(() => listenzeit(zeile.letzte?.at ?? (zeile.typ === 'anfrage' ? zeile.at : '')))
  const name = titel(zeile)
  const betont = istBetont(zeile)
  // The colour of what does not stand out. In simple mode it equals that of an emphasised preview,
  // so there the preview differs by weight alone, while the time still turns to `F.korall`.
  const ruhig = einfach ? F.milch : F.nebel
  // Both ways to the menu, the long press and the button, hang on this flag, so a row without
  // `stumm_schluessel` has neither.
  const mitMenue = einfach && zeile.stumm_schluessel !== undefined
  // Built once for two places: inside a button that opens the person, if the chat is direct and
  // has a `user_id`, or else in a plain View that lets touches through.
  const bild = <ZeilenBild zeile={zeile} groesse={einfach ? 64 : 56} />
  // The first Pressable fills the row and carries the label for all of it. The words lie over it,
  // so they ignore touches, which then reach it, and are hidden from screen readers, which would
  // otherwise read the content twice. Buttons placed after it stay above it and take their own
  // presses.
  return (
    <View style={[stil.zeile, einfach && stil.einfach, zeile.versunken && stil.versunken]}>
      {/* Behind the rest, as the picture and the menu are buttons of their own. */}
      <Pressable
        role="button"
        aria-label={zeilenLabel(zeile, zeit)}
        delayLongPress={350}
        onPress={() => onTippen(zeile)}
        onLongPress={mitMenue ? () => onMenue(zeile) : undefined}
        style={({ pressed }) => [StyleSheet.absoluteFill, pressed && { backgroundColor: F.pflaume }]}
      />
      {zeile.art === 'direkt' && zeile.user_id ? (
        <Pressable
          role="button"
          aria-label={`${t('ko.schnell_titel', 'Profilbild ansehen')}: ${name}`}
          onPress={() => onPerson(zeile)}
        >
          {bild}
        </Pressable>
      ) : (
        <View style={stil.still}>{bild}</View>
      )}
      <View aria-hidden style={[stil.worte, stil.still]}>
        <View style={[stil.linie, einfach && stil.umbruch]}>
          <Name zeile={zeile} />
          <Text style={{ color: betont ? F.korall : ruhig, fontSize: sg(12, einfach) }}>{zeit}</Text>
        </View>
        {einfach ? null : (
          <View style={stil.linie}>
            <Text numberOfLines={1} style={[stil.herkunft, { color: F.violettText }]}>
              {zeile.im_archiv ? `${t('ar.archiviert', 'Archiviert')} · ` : ''}
              {herkunft(zeile)}
            </Text>
            <Stand zeile={zeile} />
          </View>
        )}
        <View style={[stil.linie, stil.letztes]}>
          <Text
            numberOfLines={einfach ? 2 : 1}
            style={[
              stil.vorschau,
              betont && stil.betont,
              { color: betont ? F.milch : ruhig, fontSize: sg(14, einfach) },
            ]}
          >
            <Haken status={haken(zeile)} />
            {vorschau(zeile)}
          </Text>
          {zeile.stumm ? <Icon name="notifications-off-outline" size={16} color={F.nebel} /> : null}
          <Ungelesen {...zeile} />
        </View>
      </View>
      {mitMenue ? (
        <Pressable
          role="button"
          aria-label={`${t('ea.mehr', 'Mehr')}: ${name}`}
          onPress={() => onMenue(zeile)}
          style={stil.mehr}
        >
          <Icon name="ellipsis-horizontal" size={24} color={F.milch} />
          <Text style={[stil.mehrText, { color: F.milch }]}>{t('ea.mehr', 'Mehr')}</Text>
        </Pressable>
      ) : null}
    </View>
  )
})

/**
 * The marks follow rules of their own: the tick needs a direct chat as well as `verifiziert`,
 * while pin and star can stand on any kind of row.
 */
function Name({ zeile }: { zeile: ChatZeile }) {
  const fontSize = sg(16, useEinfach())
  return (
    <View style={stil.name}>
      <Text
        numberOfLines={1}
        style={[stil.titel, istBetont(zeile) && stil.titelBetont, { color: F.milch, fontSize }]}
      >
        {titel(zeile)}
      </Text>
      {/* Beside the title, not in it: a long one must not push them out. */}
      {zeile.art === 'direkt' && zeile.verifiziert ? <Text style={{ color: F.minze }}>✓</Text> : null}
      {zeile.angepinnt ? <Text>📌</Text> : null}
      {zeile.favorit ? <Text style={{ color: GOLD }}>★</Text> : null}
    </View>
  )
}

/** How far the member's own last word has come. */
function Haken({ status }: { status?: Zustellung }) {
  // Without a status nothing is drawn. 'gesendet' gives one tick and any other status two, which
  // are blue only for 'gelesen'. The space after them parts them from the preview, which follows
  // in the same Text.
  if (!status) return null
  return (
    <Text style={[stil.haken, { color: status === 'gelesen' ? BLAU : F.nebel }]}>
      {status === 'gesendet' ? '✓ ' : '✓✓ '}
    </Text>
  )
}

/** Whose turn it is, and since when. */
function Stand({ zeile }: { zeile: ChatZeile }) {
  // Called before the early return below, as React needs the same hooks in the same order on each
  // render.
  const seit = useZeittext(() => wieLange(zeile.letzte?.at))
  const stand = zustand(zeile)
  if (!stand) return null
  // Each `art` that `zustand` can give needs its colour in this table.
  const farbe = { neu: F.korall, voll: F.violettText, leer: F.nebel }[stand.art]
  return (
    <Text numberOfLines={1} style={[stil.stand, stand.art === 'neu' && stil.titelBetont, { color: farbe }]}>
      {stand.zeichen} {seit}
    </Text>
  )
}

/**
 * Muting wins over everything: 3 unread in a muted chat give false, while 0 unread with `markiert`
 * set give true in one that is not muted.
 */
const istBetont = ({ ungelesen, markiert, stumm }: ChatZeile) =>
  !stumm && (ungelesen > 0 || markiert === true)

const GOLD = '#ffc857'
const BLAU = '#4fb8ff'

const stil = StyleSheet.create({
  zeile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 16,
  },
  einfach: { paddingVertical: 16 },
  versunken: { opacity: 0.8 },
  still: { pointerEvents: 'none' },
  worte: { flex: 1, gap: 2 },
  linie: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  // In large type a name would be cut to a letter to keep the time beside it.
  umbruch: { flexWrap: 'wrap', rowGap: 0 },
  name: { flexShrink: 1, flexDirection: 'row', alignItems: 'baseline', gap: 5 },
  titel: { flexShrink: 1, fontWeight: '500' },
  titelBetont: { fontWeight: '800' },
  herkunft: { flexShrink: 1, fontSize: 12, fontWeight: '700' },
  stand: { fontSize: 10 },
  // As high as a count, so that all rows are alike.
  letztes: { minHeight: 22 },
  vorschau: { flex: 1 },
  betont: { fontWeight: '600' },
  haken: { fontWeight: '700' },
  mehr: {
    minWidth: EINFACH_TIPP,
    minHeight: EINFACH_TIPP,
    alignItems: 'center',
    justifyContent: 'center',
  },
  mehrText: { fontSize: 15, fontWeight: '700' },
})
