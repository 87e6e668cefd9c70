/** Icons draw at once: in tests their font has nothing to load from. */
jest.mock<object>('expo-font', () => ({ ...jest.requireActual<object>('expo-font'), isLoaded: () => true }))
