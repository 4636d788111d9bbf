// Days and times are the device's: here they are Switzerland's on every machine.
process.env.TZ = 'Europe/Zurich'

const { transformIgnorePatterns } = require('jest-expo/android/jest-preset')

const gemeinsam = {
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/'],
  testRunner: '<rootDir>/scripts/jest/lauf.js',
}

module.exports = {
  globalSetup: '<rootDir>/scripts/machen.js',
  // The first run on a machine compiles React Native within the tests.
  testTimeout: 120_000,
  projects: [
    {
      ...gemeinsam,
      displayName: 'app',
      preset: 'jest-expo/android',
      roots: ['<rootDir>/src'],
      setupFiles: ['<rootDir>/scripts/jest/app.js'],
      // The list of the chats comes as modules, which Node's loader for tests can't read.
      transformIgnorePatterns: transformIgnorePatterns.map((muster) =>
        muster.replace('(?!(', '(?!(@shopify/flash-list|'),
      ),
    },
    {
      ...gemeinsam,
      displayName: 'backend',
      testEnvironment: 'node',
      roots: ['<rootDir>/backend', '<rootDir>/scripts'],
      // These come as modules alone, which Node's loader for tests can't read.
      transform: {
        '(\\.tsx?|/(jose|@maplibre|@mapbox|pbf)/.+\\.m?js)$': [
          'babel-jest',
          { presets: ['babel-preset-expo'] },
        ],
      },
      transformIgnorePatterns: ['/node_modules/(?!(hono|@hono|jose|@maplibre|@mapbox|pbf)/)'],
    },
  ],
}
