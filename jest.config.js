const { transformIgnorePatterns } = require('jest-expo/web/jest-preset.js');
const { transform } = require('jest-expo/node/jest-preset.js');

// The React Compiler runs as in the app's build: what renders again depends on it.
const caller = { name: 'metro', bundler: 'jest', platform: 'web', supportsReactCompiler: true };

// A time zone with summer time, which has days of 23 and 25 hours.
process.env.TZ = 'America/New_York';

module.exports = {
  testTimeout: 120_000, // the machine is busy during `npm test`
  forceExit: true, // timeouts of requests without a reply would keep jsdom open
  projects: [
    {
      preset: 'jest-expo/web',
      displayName: 'app',
      roots: ['<rootDir>/app'],
      globalSetup: '<rootDir>/jest.backEnd.ts',
      globalTeardown: '<rootDir>/jest.closeBackEnd.js',
      setupFilesAfterEnv: ['<rootDir>/jest.setup.ts', '<rootDir>/jest.eachFile.ts'],
      // The build for browsers: the one for Node has a WebSocket that doesn't work in jsdom.
      moduleNameMapper: { '^socket.io-client$': 'socket.io-client/dist/socket.io.js' },
      transform: { '(?<![.]test)[.]tsx?$': ['babel-jest', { caller }] },
      transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
        pattern.replace('(?!(', '(?!(mixpanel-react-native|')
      ),
    },
    {
      displayName: 'local-backend',
      roots: ['<rootDir>/local-backend'],
      testEnvironment: 'node',
      transform,
    },
  ],
};
