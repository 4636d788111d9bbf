export function EinladungNachInstallation() {
  return null
}
