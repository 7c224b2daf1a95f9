import { openUrl } from '@/components/openUrl';
import { noop } from '@/helpers/noop';
import { AutoHeightWebView } from './AutoHeightWebView';
import { getWebContainer, urlify } from './webContainer';

/** The text stays where it is: its links open in the phone's browser. */
function staysInView({ url }: { url: string }) {
  if (url.startsWith('about:blank')) return true;
  openUrl(url).catch(noop);
  return false;
}

/** A text that the airline's editors wrote in HTML. */
export const RichText = ({ text = '', scrollEnabled }: { text?: string; scrollEnabled?: boolean }) => (
  <AutoHeightWebView
    source={{ html: getWebContainer(urlify(text)) }}
    scrollEnabled={scrollEnabled}
    originWhitelist={['*']}
    // Otherwise Android loads a link that asks for a window of its own where nobody sees it.
    setSupportMultipleWindows={false}
    onShouldStartLoadWithRequest={staysInView}
  />
);
