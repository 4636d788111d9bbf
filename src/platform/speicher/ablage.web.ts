/** A browser tells nothing of its clipboard unless its owner lets the page read it. */
export const ablageHatText = async (): Promise<boolean> => false

export const ablageLesen = (): Promise<string> => navigator.clipboard.readText()

export const ablageSchreiben = (text: string): Promise<void> => navigator.clipboard.writeText(text)
