jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('react-native-keyboard-controller', () =>
  jest.requireActual('react-native-keyboard-controller/jest'),
);
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

// Stands for the platform's cipher and keychain: a text reads back only with the key that sealed it.
const mockKeychain = new Map<string, string>();
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (name: string) => mockKeychain.get(name) ?? null,
  setItemAsync: async (name: string, value: string) => void mockKeychain.set(name, value),
}));
jest.mock('expo-crypto', () => {
  const keyOf = (id: string) => ({ id, encoded: async () => id });
  return {
    ...jest.requireActual('expo-crypto'),
    AESEncryptionKey: {
      generate: async () => keyOf(`key${Math.random()}`),
      import: async (id: string) => keyOf(id),
    },
    AESSealedData: { fromCombined: (text: string) => JSON.parse(Buffer.from(text, 'base64').toString()) },
    aesEncryptAsync: async (bytes: Uint8Array, key: { id: string }) => ({
      combined: async () =>
        Buffer.from(JSON.stringify({ key: key.id, bytes: [...bytes] })).toString('base64'),
    }),
    aesDecryptAsync: async (sealed: { key: string; bytes: number[] }, key: { id: string }) => {
      if (sealed.key !== key.id) throw new Error('wrong key');
      return new Uint8Array(sealed.bytes);
    },
  };
});

// Nothing here draws pictures.
jest.mock('@/core/images/modestPicture', () => ({ modestPicture: async (uri: string) => uri }));
// The network is faked at one door: forms go through it, too.
jest.mock('@/core/requests/sendForm', () => jest.requireActual('@/core/requests/sendForm.web'));
jest.mock('expo-location/next', () => ({ Location: {}, LocationProfile: {} }));
// A phone in the language in which the texts are written.
jest.mock('expo-localization', () => {
  const locales = [{ languageTag: 'zh-CN', languageCode: 'zh', regionCode: 'CN' }];
  return {
    ...jest.requireActual('expo-localization'),
    getLocales: () => locales,
    useLocales: () => locales,
  };
});
