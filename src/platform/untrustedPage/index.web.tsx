import type { UntrustedPageProps } from './';

/** Nobody hears here of a pressed link: the browser opens it in a tab of its own. */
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
