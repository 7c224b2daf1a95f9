import { loadAsync } from 'expo-font';

/** The browser loads the fonts beside the first screen, and draws its texts when they are there. */
export function loadFonts(): void {
  loadAsync({
    regular: require('@expo-google-fonts/source-sans-pro/SourceSansPro_400Regular.ttf'),
    SemiBold: require('@expo-google-fonts/source-sans-pro/SourceSansPro_600SemiBold.ttf'),
    Bold: require('@expo-google-fonts/source-sans-pro/SourceSansPro_700Bold.ttf'),
    Italic: require('@expo-google-fonts/source-sans-pro/SourceSansPro_400Regular_Italic.ttf'),
    icomoon: require('@/assets/fonts/icomoon.ttf'),
  }).catch(() => {
    // The browser has fonts of its own.
  });
}
