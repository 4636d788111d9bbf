export const na = {
  anfrage_text: '{name} möchte dir schreiben',
}
