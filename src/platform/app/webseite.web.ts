/** The other page learns nothing of where it was opened. */
const tab = (adresse: string) => void window.open(adresse, '_blank', 'noopener,noreferrer')

export const webseiteZeigen = async (adresse: string): Promise<void> => tab(adresse)

export const webseiteOeffnen = async (adresse: string): Promise<void> => tab(adresse)
