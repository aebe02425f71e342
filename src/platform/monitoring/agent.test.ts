import { createAgent, type MonitoringReport } from './agent';

const configuration = { beaconUrl: '', applicationId: '', needsConsent: true };

function reportAll(agent: ReturnType<typeof createAgent>) {
  const action = agent.enterAction('home', 'ios');
  action.reportValue('DepartureCode', 'YYZ');
  action.leave();
  agent.reportUncaught(new TypeError('no trips'), true, 'ios');
}

test.each([
  ['everything', { actions: true, errors: true }, ['action', 'error']],
  ['errors only', { actions: false, errors: true }, ['error']],
  ['nothing', { actions: false, errors: false }, []],
])('reports wait until the traveller has decided, and allowed %s', (_choice, privacy, expected) => {
  const delivered: MonitoringReport[] = [];
  const agent = createAgent(report => delivered.push(report));
  agent.start(configuration);
  reportAll(agent);
  expect(delivered).toEqual([]);

  agent.setPrivacy(privacy);
  expect(delivered.map(report => report.kind)).toEqual(expected);

  reportAll(agent);
  expect(delivered.map(report => report.kind)).toEqual([...expected, ...expected]);
});
