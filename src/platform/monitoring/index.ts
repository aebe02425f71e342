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
    // In development, React Native itself reports rejections, and the engine has only one tracker.
    if (!__DEV__) reportUnhandledRejections();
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

/** A rejection is reported if it is still unhandled after this time. Code may start a load early, and handle its failure later. */
const HANDLING_TIMEOUT_MS = 10_000;

/** The part of the phones' JavaScript engine that reports rejected promises. React Native does not declare it. */
interface RejectionTracker {
  enablePromiseRejectionTracker(options: {
    /** If this is false, the engine reports only errors that usually come from faults in the code. */
    allRejections: boolean;
    onUnhandled(id: number, reason: unknown): void;
    /** Called if the promise is handled after `onUnhandled`. */
    onHandled(id: number): void;
  }): void;
}

function reportUnhandledRejections() {
  const engine = HermesInternal as RejectionTracker | null;
  const timers = new Map<number, ReturnType<typeof setTimeout>>();
  engine?.enablePromiseRejectionTracker({
    allRejections: true,
    onUnhandled(id, reason) {
      const report = () => agent.reportUncaught(reason, false, operatingSystem);
      timers.set(id, setTimeout(report, HANDLING_TIMEOUT_MS));
    },
    onHandled: id => clearTimeout(timers.get(id)),
  });
}
