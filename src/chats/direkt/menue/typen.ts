/** The reply to POST a chat's path + "/coach". */
export interface Coachrat {
  rat: string
  /** A message that the member may take over. */
  entwurf?: string
}
