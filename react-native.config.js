module.exports = {
  dependencies: {
    // Ours, which `scripts/handy/plugin.js` writes, makes the call engine only when a call needs it.
    'react-native-webrtc': {
      platforms: {
        android: {
          packageImportPath: 'import ch.velun.app.Anrufpaket;',
          packageInstance: 'new Anrufpaket()',
        },
      },
    },
  },
}
