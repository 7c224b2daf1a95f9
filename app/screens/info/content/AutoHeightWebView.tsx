import { useState } from 'react';
import { View } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';
import { pageScale } from './webContainer';

// An iPhone runs this before the pictures have a height, and so once more when the page has loaded.
const reportHeight = `
  const report = () => window.ReactNativeWebView.postMessage(String(document.body.scrollHeight));
  report();
  window.addEventListener('load', report);
  true;`;

/** As high as the page in it, and as wide as there is room: a page has no width of its own. */
export function AutoHeightWebView(props: WebViewProps) {
  const [height, setHeight] = useState<number>();
  return (
    <View style={{ width: '100%', height }}>
      <WebView
        // What lies behind a text has its own colour.
        style={{ backgroundColor: 'transparent' }}
        injectedJavaScript={reportHeight}
        onMessage={({ nativeEvent }) => setHeight(Number(nativeEvent.data) * pageScale)}
        {...props}
      />
    </View>
  );
}
