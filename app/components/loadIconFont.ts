/**
 * Loads the font of an icon set in advance. In browsers, icons that load their font themselves disappear when loading
 * takes longer than 12 seconds.
 */
export const loadIconFont = (icons: { loadFont: () => Promise<void> }) => void icons.loadFont().catch(() => undefined)
