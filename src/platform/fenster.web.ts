export function fensterFaerben(grund: string, hell: boolean): void {
  document.body.style.background = grund
  // The browser draws its scroll bars to match.
  document.documentElement.style.colorScheme = hell ? 'light' : 'dark'
}
