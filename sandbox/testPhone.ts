import { type ClientName, getServiceDirectory, type ServiceName } from './directory';
import { type Sandbox, startSandbox } from './server';

const ANONYMOUS = {
  applicationName: 'MOBILE',
  credentials: { location: 'MOBI', systemName: 'Mobile', channelType: 'Api', loginRole: '' },
};

/** The clients whose tokens the services need. By default, "identity". */
const CLIENTS: Partial<Record<ServiceName, ClientName>> = {
  businessRules: 'businessRulesByRecordLocatorIdentity',
  flightAvailability: 'flightAvailability',
  flightChange: 'flightChange',
  loyalty: 'loyalty',
};

interface PhoneOptions {
  /** The sandbox to connect to. By default, a new one is started. */
  to?: Sandbox;
  /** Signs in as this member. By default, the phone belongs to a guest. */
  credentials?: { username: string; password: string };
}

/** For tests: sends requests to a sandbox, with the keys and tokens that each service needs. */
export async function connectPhone({ to, credentials }: PhoneOptions = {}) {
  const sandbox = to ?? (await startSandbox({ port: 0 }));
  const { services, clients } = getServiceDirectory(sandbox.origin);

  async function send(
    service: ServiceName,
    method: string,
    path: string,
    body?: object,
    tokens?: Record<string, string>,
  ) {
    const { url, apiKey } = services[service];
    const response = await fetch(`${url}/${path}`, {
      method,
      body: body && JSON.stringify(body),
      headers: { 'x-api-key': apiKey, ...tokens },
    });
    const text = await response.text();
    const isJson = response.headers.get('content-type')?.includes('json');
    return { status: response.status, body: isJson && text ? JSON.parse(text) : text };
  }

  const request = credentials ? { credentials: { ...credentials, domain: 'WWW' } } : ANONYMOUS;
  const session = await send('reservations', 'POST', 'api/nsk/v2/token', request);
  const { token }: { token: string } = session.body.data;

  return {
    sandbox,
    token,
    close: () => sandbox.close(),

    async request(service: ServiceName, method: string, path: string, body?: object) {
      if (service === 'reservations' || service === 'flightInformation') {
        return send(service, method, path, body, { Authorization: `Bearer ${token}` });
      }
      const client = clients[CLIENTS[service] ?? 'identity'];
      const { access_token } = (await send('identity', 'POST', 'V1/AccessToken', client)).body;
      return send(service, method, path, body, {
        Authorization: `Bearer ${access_token}`,
        [service === 'ancillary' ? 'DotrezToken' : 'authentication']: token,
      });
    },
  };
}
