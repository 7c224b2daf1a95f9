import { useFonts as useFontFiles } from 'expo-font';

const files = {
  regular: require('@expo-google-fonts/source-sans-pro/SourceSansPro_400Regular.ttf'),
  SemiBold: require('@expo-google-fonts/source-sans-pro/SourceSansPro_600SemiBold.ttf'),
  Bold: require('@expo-google-fonts/source-sans-pro/SourceSansPro_700Bold.ttf'),
  Italic: require('@expo-google-fonts/source-sans-pro/SourceSansPro_400Regular_Italic.ttf'),
  icomoon: require('../assets/fonts/icomoon.ttf'),
};

/** The browser loads the fonts with the page; a font that fails is no reason to show nothing. */
export function useFonts() {
  const [loaded, failure] = useFontFiles(files);
  return loaded || failure !== null;
}
