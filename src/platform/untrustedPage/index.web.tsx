import type { UntrustedPageProps } from './';

/** Never calls `onLinkPress`, because the browser opens links in a new tab. */
export function UntrustedPage({ html, title }: UntrustedPageProps) {
  return (
    <iframe
      srcDoc={html.replace('<head>', '<head><base target="_blank">')}
      sandbox="allow-popups allow-popups-to-escape-sandbox"
      title={title}
      style={{ flex: 1, border: 'none' }}
    />
  );
}
