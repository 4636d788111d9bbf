import { t } from '../../texte'

/** A question with its answers by name: whoever reads them does so in their own language. */
interface Frage {
  frage: () => string
  antworten: Readonly<Record<string, () => string>>
}

/** One a day, in turn. */
export const TAGESFRAGEN: Readonly<Record<string, Frage>> = {
  morgen: {
    frage: () => t('tag.morgen', 'Früh aufstehen oder ausschlafen?'),
    antworten: {
      frueh: () => t('tag.frueh', 'Früh'),
      spaet: () => t('tag.spaet', 'Ausschlafen'),
    },
  },
  ferien: {
    frage: () => t('tag.ferien', 'Ferien: Berge, Meer oder Stadt?'),
    antworten: {
      berge: () => t('tag.berge', 'Berge'),
      meer: () => t('tag.meer', 'Meer'),
      stadt: () => t('tag.stadt', 'Stadt'),
    },
  },
  regen: {
    frage: () => t('tag.regen', 'Regensonntag: Was machst du?'),
    antworten: {
      sofa: () => t('tag.sofa', 'Sofa'),
      kochen: () => t('tag.kochen', 'Kochen'),
      raus: () => t('tag.raus', 'Trotzdem raus'),
    },
  },
  suess: {
    frage: () => t('tag.suess', 'Süss oder salzig?'),
    antworten: {
      suess: () => t('tag.suess_a', 'Süss'),
      salzig: () => t('tag.salzig', 'Salzig'),
      beides: () => t('tag.beides', 'Beides'),
    },
  },
  treffen: {
    frage: () => t('tag.treffen', 'Das erste Treffen: wo?'),
    antworten: {
      kaffee: () => t('tag.kaffee', 'Im Café'),
      spaziergang: () => t('tag.spaziergang', 'Draussen'),
      bar: () => t('tag.bar', 'In der Bar'),
    },
  },
  reise: {
    frage: () => t('tag.reise', 'Zug, Velo oder Auto?'),
    antworten: {
      zug: () => t('tag.zug', 'Zug'),
      velo: () => t('tag.velo', 'Velo'),
      auto: () => t('tag.auto', 'Auto'),
    },
  },
  abend: {
    frage: () => t('tag.abend', 'Freitagabend: unter Leuten oder daheim?'),
    antworten: {
      leute: () => t('tag.leute', 'Unter Leuten'),
      daheim: () => t('tag.daheim', 'Daheim'),
    },
  },
  wasser: {
    frage: () => t('tag.wasser', 'See, Fluss oder Hallenbad?'),
    antworten: {
      see: () => t('tag.see', 'See'),
      fluss: () => t('tag.fluss', 'Fluss'),
      halle: () => t('tag.halle', 'Hallenbad'),
    },
  },
  tier: {
    frage: () => t('tag.tier', 'Hund oder Katze?'),
    antworten: {
      hund: () => t('tag.hund', 'Hund'),
      katze: () => t('tag.katze', 'Katze'),
      keines: () => t('tag.keines', 'Keines'),
    },
  },
  kueche: {
    frage: () => t('tag.kueche', 'Fondue oder Raclette?'),
    antworten: {
      fondue: () => t('tag.fondue', 'Fondue'),
      raclette: () => t('tag.raclette', 'Raclette'),
      keins: () => t('tag.keins', 'Weder noch'),
    },
  },
}
