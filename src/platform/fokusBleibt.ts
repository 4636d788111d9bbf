/** A phone's text field keeps the keyboard while a button beside it is pressed. */
export const fokusBleibt: object = {}
