import { type Beacons, createBeacons } from '../beacons';
import { operatingSystem } from '../operatingSystem';
import { createAgent, type MonitoringAgent, type MonitoringReport } from './agent';

let beacons: Beacons<MonitoringReport> | undefined;

const agent = createAgent(report => beacons?.add(report));

export const monitoring: MonitoringAgent = {
  ...agent,
  start(configuration) {
    beacons = createBeacons(configuration);
    reportUncaughtErrors(beacons);
    agent.start(configuration);
  },
};

const FINAL_REPORT_TIMEOUT_MS = 1000;

function reportUncaughtErrors({ send }: Beacons<MonitoringReport>) {
  const handle = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler(async (error, isFatal = false) => {
    agent.reportUncaught(error, isFatal, operatingSystem);
    if (isFatal && !__DEV__) {
      // The next handler ends the app, so send the report first.
      await Promise.race([
        send(),
        new Promise(resolve => setTimeout(resolve, FINAL_REPORT_TIMEOUT_MS)),
      ]);
    }
    handle(error, isFatal);
  });
}
