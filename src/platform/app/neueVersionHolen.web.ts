/** A browser gets the newer app with the page itself. */
export const neueVersionHolen = async (_url: string): Promise<void> => window.location.reload()
