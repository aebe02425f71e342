import { getServiceDirectory } from '../../sandbox/directory';
import { fetchRecordedRequests } from './airline';

/** Sends a request to the reservation system in the app's own session. The app does not notice. */
export async function requestAsApp(method: string, path: string, body?: unknown) {
  const { url, apiKey } = getServiceDirectory(airline).services.reservations;
  const lastReading = (await fetchRecordedRequests()).findLast(request =>
    /\/v\d\/booking(\/retrieve)?$/.test(request.path),
  );
  const response = await fetch(`${url}/api/nsk/${path}`, {
    method,
    body: JSON.stringify(body),
    headers: { 'x-api-key': apiKey, authorization: `Bearer ${lastReading?.token}` },
  });
  const answer = await response.text();
  if (!response.ok) throw new Error(answer);
  return answer && JSON.parse(answer);
}
