export interface MediaZustand {
  /** The file of a member's avatar, by member; the others have none. */
  avatare: Record<string, string>
}
