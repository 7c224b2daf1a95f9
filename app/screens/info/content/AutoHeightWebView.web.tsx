import { type SyntheticEvent, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { translate } from '@/i18n/translate';
import { pageScale } from './webContainer';

/** The fonts that the browser has loaded for the app. */
const fontsId = 'expo-generated-fonts';

/** The browser's own frame. No script runs in it, which is why this page may look into it. */
export function AutoHeightWebView({ source }: { source: { html: string } }) {
  const [height, setHeight] = useState(0);
  const frame = useRef<HTMLIFrameElement>(null);

  useEffect(() => {
    // Inside a closed panel a page has no height: it gets one when the panel opens.
    const observer = new ResizeObserver(() => {
      const page = frame.current?.contentDocument?.body;
      if (page?.scrollHeight) setHeight(page.scrollHeight);
    });
    if (frame.current) observer.observe(frame.current);
    return () => observer.disconnect();
  }, []);

  const show = async ({ currentTarget }: SyntheticEvent<HTMLIFrameElement>) => {
    const page = currentTarget.contentDocument as Document;
    for (const link of page.links) link.target = '_blank';
    page.head.append(document.getElementById(fontsId)?.cloneNode(true) ?? '');
    setHeight(page.body.scrollHeight);
    await page.fonts.ready;
    setHeight(page.body.scrollHeight);
  };

  return (
    <View style={{ width: '100%', height: height * pageScale }}>
      <iframe
        ref={frame}
        title={translate('screenNames.useful-info')}
        srcDoc={source.html}
        sandbox="allow-same-origin allow-popups allow-popups-to-escape-sandbox"
        onLoad={show}
        style={{
          width: `${100 / pageScale}%`,
          height,
          flexShrink: 0,
          border: 0,
          transform: `scale(${pageScale})`,
          transformOrigin: '0 0',
        }}
      />
    </View>
  );
}
