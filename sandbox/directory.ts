const SERVICES = [
  'reservations',
  'identity',
  'loyalty',
  'airports',
  'flightInformation',
  'businessRules',
  'ancillary',
  'preferenceCentre',
  'seatManager',
  'wallet',
  'barcodeSigning',
  'flightAvailability',
  'flightChange',
] as const;

const CLIENTS = [
  'identity',
  'businessRulesByRecordLocatorIdentity',
  'loyalty',
  'flightAvailability',
  'flightChange',
] as const;

export type ServiceName = (typeof SERVICES)[number];
export type ClientName = (typeof CLIENTS)[number];

interface ServiceDirectory {
  services: Record<ServiceName, { url: string; apiKey: string }>;
  clients: Record<ClientName, { clientId: string; clientSecret: string }>;
}

/** The addresses, keys and client credentials that an app needs to use this sandbox. */
export function getServiceDirectory(origin: string): ServiceDirectory {
  return {
    services: record(SERVICES, name => ({
      url: `${origin}/${name}`,
      apiKey: `sandbox${name}`.padEnd(40, '0'),
    })),
    clients: record(CLIENTS, name => {
      const id = `sandbox${name}`.toLowerCase().slice(0, 26).padEnd(26, '0');
      return { clientId: id, clientSecret: id.repeat(2) };
    }),
  };
}

function record<Name extends string, Value>(
  names: readonly Name[],
  valueOf: (name: Name) => Value,
): Record<Name, Value>;
function record(names: readonly string[], valueOf: (name: string) => unknown) {
  return Object.fromEntries(names.map(name => [name, valueOf(name)]));
}
