/** GET "/me/erlebnisse/{id}/album": the photos of those who were there. */
export interface Album {
  /** The viewer took part. */
  teilnehmer: boolean
  fotos?: Albumfoto[]
  /** Photos that the viewer is on and has hidden from everybody. */
  von_mir_verborgen?: { id: string; url: string }[]
  /** They may show to the room too. */
  kreis_moeglich: boolean
  /** So long others can object before the room sees a photo. */
  widerspruch_stunden: number
  /** Photos can be added. */
  offen: boolean
  ich_gastgeber: boolean
}

export interface Albumfoto {
  id: string
  url: string
  von_mir: boolean
  /** Its owner shows it to the room. */
  oeffentlich: boolean
  /** It shows blurred. */
  unscharf: boolean
  heikel: boolean
  /** The viewer may see the blurred one clearly. */
  aufdecken: boolean
  /** Somebody on it has hidden it from everybody. */
  verborgen: boolean
  status: 'approved' | 'review' | 'rejected'
}

/** What came of a photo that was added. */
export interface Hinzugefuegt {
  status: Albumfoto['status']
  reason?: string
}

/** GET "/me/erlebnisse/{id}/rueckblick": what is left of the day. */
export interface Rueckschau {
  ort: string
  teilnehmende: number
  titel: string
  fotos?: { id: string; url: string }[]
  /** The same people can plan a next time, in this room of theirs. */
  wieder: boolean
  raum_id?: string
}
