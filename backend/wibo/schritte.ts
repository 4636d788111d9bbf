import type { Fluss, WiboSchritt } from '../../src/shell/wibo/typen'
import { t, type Uebersetzt } from '../texte'

interface Schritt {
  /** Where in the app it is done; without one it is on the website, or only says something. */
  ziel?: string
  seite?: string
  text: () => Uebersetzt
  hilfe: () => Uebersetzt
}

/**
 * All steps by name. The app passes over a step without a place of its own as soon as a later one has its place on the
 * same screen: such steps stand last on theirs.
 */
const SCHRITTE: Record<string, Schritt> = {
  absicht: {
    ziel: 'reg-absicht',
    text: () => t('wibo.s.absicht', 'Hoi, ich bin PIMO und zeige dir den Weg. Zuerst: Was möchtest du hier?'),
    hilfe: () => t('wibo.h.absicht', 'Tipp an, was am besten passt. Du kannst es später ändern.'),
  },
  name: {
    ziel: 'reg-name',
    text: () => t('wibo.s.name', 'Wie heisst du?'),
    hilfe: () => t('wibo.h.name', 'Tipp in ein Feld, und schreib. Andere sehen nur deinen Vornamen.'),
  },
  geburt: {
    ziel: 'reg-geburt',
    text: () => t('wibo.s.geburt', 'Wann bist du geboren?'),
    hilfe: () => t('wibo.h.geburt', 'Tag, Monat und Jahr, zum Beispiel 7, 3 und 1958. VELUN ist ab 18.'),
  },
  zugang: {
    ziel: 'reg-zugang',
    text: () => t('wibo.s.zugang', 'Schreib hier deine E-Mail-Adresse. Ein Passwort brauchst du nicht.'),
    hilfe: () =>
      t(
        'wibo.h.zugang',
        'Sie hat ein @ in der Mitte, wie anna@beispiel.ch. Dorthin schicken wir dir gleich einen Code.',
      ),
  },
  land: {
    ziel: 'reg-land',
    text: () => t('wibo.s.land', 'Wo wohnst du, und wie ist deine Handynummer?'),
    hilfe: () => t('wibo.h.land', 'Tipp auf das Land, um ein anderes zu wählen. Deine Nummer sieht niemand.'),
  },
  absenden: {
    ziel: 'reg-absenden',
    text: () =>
      t('wibo.s.absenden', 'Füll noch aus, was über dem Knopf steht. Dann tipp auf «Konto anlegen».'),
    hilfe: () =>
      t(
        'wibo.h.absenden',
        'Fehlt noch etwas, steht es rot über dem Knopf. Oft ist es das Häkchen bei den AGB.',
      ),
  },
  code: {
    ziel: 'code-feld',
    text: () =>
      t(
        'wibo.s.code',
        'Schau in deine E-Mails, und schreib den Code hier hinein. Danach kommen ein paar Fragen zu dir. Bei deinen Chats warte ich wieder auf dich.',
      ),
    hilfe: () =>
      t(
        'wibo.h.code',
        'Der Code hat sechs Ziffern. Ist nichts da? Schau bei Spam, oder lass ihn nochmals senden.',
      ),
  },
  chats: {
    ziel: 'chat-liste',
    text: () => t('wibo.s.chats', 'Da bist du ja! Hier sind deine Chats. Tipp jemanden an, und sag Hallo.'),
    hilfe: () =>
      t(
        'wibo.h.chats',
        'Noch niemand da? Weiter unten antwortet dir das VELUN Team. Vor deiner ersten Nachricht bestätigst du noch deine Handynummer.',
      ),
  },
  fertig: {
    text: () => t('wibo.s.fertig', 'Das war alles. Viel Freude mit den Menschen hier!'),
    hilfe: () => t('wibo.h.fertig', 'Eine Frage? Tipp oben rechts auf mein Gesicht, dann reden wir.'),
  },
  antrag: {
    seite: '/promoter',
    text: () => t('wibo.s.antrag', 'Damit du mitverdienst, fehlt noch dein Antrag als Promoter.'),
    hilfe: () =>
      t(
        'wibo.h.antrag',
        'Lies den Vertrag, und reich den Antrag ein. Sobald er angenommen ist, findest du in deinem Promoter-Bereich deinen Link.',
      ),
  },
  link: {
    ziel: 'portal-link',
    text: () =>
      t('wibo.s.link', 'Öffne diese Karte: Darin ist dein Link. Wer damit beitritt, gehört zu dir.'),
    hilfe: () => t('wibo.h.link', 'Tipp darunter auf «Teilen». Dann wählst du, wem du ihn schickst.'),
  },
  qr: {
    ziel: 'portal-qr',
    text: () =>
      t('wibo.s.qr', 'Jemand sitzt neben dir? Lass die Person diesen Code mit ihrer Kamera anschauen.'),
    hilfe: () => t('wibo.h.qr', 'Er führt an den gleichen Ort wie dein Link.'),
  },
  mitsenden: {
    ziel: 'portal-wibo',
    text: () =>
      t('wibo.s.mitsenden', 'Soll ich deinen Leuten auch den Weg zeigen? Dann schick mich hier mit.'),
    hilfe: () => t('wibo.h.mitsenden', 'Schalte es ein, bevor du den Link teilst.'),
  },
}

const BEITRETEN = ['absicht', 'name', 'geburt', 'zugang', 'land', 'absenden', 'code']
const WERBEN = ['antrag', 'link', 'qr', 'mitsenden']

const FLUSS: Record<Fluss, string[]> = {
  kunde: [...BEITRETEN, 'chats', 'fertig'],
  beides: [...BEITRETEN, 'chats', ...WERBEN],
  promoter: [...BEITRETEN, ...WERBEN],
}

export const schritteVon = (fluss: Fluss): readonly string[] => FLUSS[fluss]

/** What Pimo says at a step, in the reader's language. */
export const gesagt = (name: string): Uebersetzt | undefined =>
  Object.hasOwn(SCHRITTE, name) ? SCHRITTE[name]?.text() : undefined

/** The steps of a flow as the app shows them, each with its film where there are any. */
export const liste = (fluss: Fluss, clip: (name: string) => string | undefined): WiboSchritt[] =>
  FLUSS[fluss].flatMap((id, i) => {
    const schritt = SCHRITTE[id]
    if (!schritt) return []
    const { ziel, seite = '*', text, hilfe } = schritt
    return [{ id, nr: i + 1, text: text(), hilfe: hilfe(), app_ziel: ziel, seite, clip: clip(id) }]
  })
