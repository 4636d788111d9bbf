/** GET "/me/chat-live" lists them in `live`: where this device shows its member's place. */
export interface ChatLive {
  id: string
  /** Until when. */
  bis?: string
}
