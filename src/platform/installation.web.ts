/** A browser opens the link itself: nothing is installed. */
export const referrer = async (): Promise<string> => ''
