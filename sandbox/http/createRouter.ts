import { InvalidRequest } from '../refusals';
import type { Endpoint } from './call';

interface Match {
  endpoint: Endpoint;
  params: Record<string, string>;
}

/** Returns a function that finds the endpoint of a request, or else the methods that its path supports. */
export function createRouter(endpoints: readonly Endpoint[]) {
  const routes = endpoints.map(endpoint => ({
    endpoint,
    pattern: new RegExp(`^${endpoint.path.replace(/:(\w+)/g, '(?<$1>[^/]+)')}$`),
  }));
  return (method: string, path: string): Match | { otherMethods: string[] } => {
    const otherMethods: string[] = [];
    for (const { endpoint, pattern } of routes) {
      const match = pattern.exec(path);
      if (match && endpoint.method === method) {
        const params = Object.entries(match.groups ?? {});
        return {
          endpoint,
          params: Object.fromEntries(params.map(([name, text]) => [name, decode(text)])),
        };
      }
      if (match) otherMethods.push(endpoint.method);
    }
    return { otherMethods };
  };
}

function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    throw new InvalidRequest(400, `"${text}" in the path is not percent-encoded as it should be.`);
  }
}

export type Router = ReturnType<typeof createRouter>;
