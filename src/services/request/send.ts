import { DEFAULT_API_TIMEOUT } from '@/model/limits';

import type { RequestFailure } from './failures';

export interface HttpRequest {
  url: string;
  method?: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  headers?: Record<string, string>;
  /** Sent as JSON. */
  body?: unknown;
  /** The format of the response, if it is not JSON. */
  responseType?: 'text' | 'base64';
}

export type Outcome = { data: unknown; error?: undefined } | { error: RequestFailure };

/**
 * Sends a request once, with a timeout. Returns failures instead of throwing them. RTK Query's own `fetchBaseQuery` would read
 * each response twice, the second time through streams that are slow on phones.
 */
export async function send(request: HttpRequest): Promise<Outcome> {
  const controller = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeOut = new Promise<Outcome>(resolve => {
    timer = setTimeout(() => {
      resolve({ error: { status: 'TIMEOUT_ERROR', error: 'Request timeout' } });
      controller.abort();
    }, DEFAULT_API_TIMEOUT);
  });
  try {
    return await Promise.race([sendAndParse(request, controller.signal), timeOut]);
  } finally {
    clearTimeout(timer);
  }
}

async function sendAndParse(
  { url, method = 'GET', headers, body, responseType }: HttpRequest,
  signal: AbortSignal,
): Promise<Outcome> {
  let response: Response;
  let text: string;
  try {
    response = await fetch(url, {
      method,
      signal,
      headers: body === undefined ? headers : { ...headers, 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    });
    if (response.ok && responseType === 'base64') {
      return { data: encodeBase64(await response.arrayBuffer()) };
    }
    text = await response.text();
  } catch (error) {
    return { error: { status: 'FETCH_ERROR', error: String(error) } };
  }
  if (response.ok && responseType === 'text') return { data: text };
  try {
    const data: unknown = text ? JSON.parse(text) : null;
    return response.ok ? { data } : { error: { status: response.status, data } };
  } catch (error) {
    // A gateway may refuse a request with a web page instead of JSON. Its status is still valid.
    if (!response.ok) return { error: { status: response.status, data: text } };
    return { error: { status: 'PARSING_ERROR', error: String(error), data: text } };
  }
}

function encodeBase64(file: ArrayBuffer): string {
  const characters = Array.from(new Uint8Array(file), byte => String.fromCharCode(byte));
  return btoa(characters.join(''));
}
