import { WebView } from 'react-native-webview';

export interface UntrustedPageProps {
  html: string;
  /** The screen reader reads this out as the name of the page. */
  title: string;
  onLinkPress: (address: string) => void;
}

/** Shows HTML that is not part of the app. Its scripts do not run, and its links do not open within the page. */
export function UntrustedPage({ html, title, onLinkPress }: UntrustedPageProps) {
  return (
    <WebView
      source={{ html, baseUrl: '' }}
      accessibilityLabel={title}
      originWhitelist={['*']}
      javaScriptEnabled={false}
      setSupportMultipleWindows={false}
      startInLoadingState
      onShouldStartLoadWithRequest={({ url }) => {
        const isOwnPage = url.startsWith('about:');
        if (!isOwnPage) onLinkPress(url);
        return isOwnPage;
      }}
    />
  );
}
