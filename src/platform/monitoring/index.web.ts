import { phone } from '../phone.web';
import { createAgent, type MonitoringAgent } from './agent';

const agent = createAgent(report => phone.monitoring.push(report));

export const monitoring: MonitoringAgent = {
  ...agent,
  start(configuration) {
    window.addEventListener('error', ({ error }) =>
      agent.reportUncaught(error, true, phone.operatingSystem),
    );
    agent.start(configuration);
  },
};
