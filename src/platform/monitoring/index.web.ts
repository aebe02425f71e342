import { phone } from '../phone.web';
import { createAgent, type MonitoringAgent } from './agent';

let isStarted = false;

const agent = createAgent(report => {
  phone.monitoring.push(report);
  // Developers expect errors in the browser's console.
  if (__DEV__ && isStarted && report.kind === 'error') console.warn(report.name, report.reason);
});

export const monitoring: MonitoringAgent = {
  ...agent,
  start(configuration) {
    isStarted = true;
    window.addEventListener('error', ({ error }) =>
      agent.reportUncaught(error, true, phone.operatingSystem),
    );
    agent.start(configuration);
  },
};
