const shared = {
  moduleNameMapper: { '^#/(.*)$': '<rootDir>/src/$1' },
  modulePathIgnorePatterns: ['<rootDir>/.build'],
};

// The file's ending chooses the world: `.test.ts` runs in plain Node and starts in milliseconds,
// `.test.tsx` loads React Native and the phone's side of `src/platform`.
module.exports = {
  projects: [
    {
      ...shared,
      displayName: 'rules',
      testEnvironment: 'node',
      globals: { __DEV__: false },
      setupFiles: ['<rootDir>/src/testing/setupRules.ts'],
      // The service loads its sound decoders with import(), and they come as ES modules only.
      transform: { '\\.m?[jt]sx?$': ['babel-jest', { plugins: ['@babel/plugin-transform-dynamic-import'] }] },
      transformIgnorePatterns: [
        'node_modules/(?!(@wasm-audio-decoders|mpg123-decoder|codec-parser|simple-yenc))',
      ],
      testMatch: ['<rootDir>/{src,service,tools,packages}/**/*.test.ts'],
    },
    {
      ...shared,
      displayName: 'screens',
      preset: 'jest-expo/android',
      resolver: 'react-native-worklets/jest/resolver',
      setupFiles: ['<rootDir>/src/testing/setup.ts'],
      transformIgnorePatterns: [
        'node_modules/(?!(@?react-native|@?expo|@react-navigation|@gorhom|@shopify|standard-navigation))',
      ],
      testMatch: ['<rootDir>/src/**/*.test.tsx'],
    },
  ],
  testTimeout: 30_000,
};
