import { WebView } from 'react-native-webview';

export interface UntrustedPageProps {
  html: string;
  /** For those who hear the page. */
  title: string;
  onLinkPress: (address: string) => void;
}

/** A page that others have written: no script of it runs, and its links lead out of it. */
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
