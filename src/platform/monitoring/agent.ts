import type { OperatingSystem } from '../operatingSystem';
import { redactPrivateData } from '../redactPrivateData';

interface MonitoringConfiguration {
  beaconUrl: string;
  applicationId: string;
  /** If true, nothing leaves the phone until the traveller's choice is known. */
  needsConsent: boolean;
}

/** What the traveller allows the app to report. */
interface MonitoringPrivacy {
  actions: boolean;
  errors: boolean;
}

interface ReportedError {
  name: string;
  value: string;
  reason: string;
  stackTrace: string;
  platform: OperatingSystem;
}

interface ReportedErrorCode {
  name: string;
  code: string | number;
  platform: OperatingSystem;
}

interface ReportedAction {
  name: string;
  values: Record<string, string>;
  durationMs: number;
  platform: OperatingSystem;
}

export type MonitoringReport =
  | ({ kind: 'action'; at: number } & ReportedAction)
  | ({ kind: 'error'; at: number; isCrash: boolean } & ReportedError)
  | ({ kind: 'errorCode'; at: number } & ReportedErrorCode);

interface MonitoringAction {
  reportValue(name: string, value: string): void;
  /** Ends the action and reports it. */
  leave(): void;
}

/** Reports to the airline what travellers do in the app and what goes wrong. */
export interface MonitoringAgent {
  /** Also starts to report uncaught errors. */
  start(configuration: MonitoringConfiguration): void;
  setPrivacy(privacy: MonitoringPrivacy): void;
  enterAction(name: string, platform: OperatingSystem): MonitoringAction;
  reportError(error: ReportedError): void;
  reportErrorCode(error: ReportedErrorCode): void;
}

const MAX_WAITING_REPORTS = 200;

/** The part of the agent that phones and the browser share. `deliver` gets the reports that may leave the phone. */
export function createAgent(deliver: (report: MonitoringReport) => void) {
  let privacy: MonitoringPrivacy | undefined;
  let waiting: MonitoringReport[] = [];

  function report(entry: MonitoringReport) {
    if (!privacy) waiting = [...waiting, entry].slice(-MAX_WAITING_REPORTS);
    else if (entry.kind === 'action' ? privacy.actions : privacy.errors) deliver(entry);
  }

  function setPrivacy(choice: MonitoringPrivacy) {
    privacy = choice;
    const entries = waiting;
    waiting = [];
    entries.forEach(report);
  }

  function reportError({ reason, stackTrace, ...error }: ReportedError, isCrash = false) {
    report({
      kind: 'error',
      at: Date.now(),
      isCrash,
      ...error,
      reason: redactPrivateData(reason),
      stackTrace: redactPrivateData(stackTrace),
    });
  }

  return {
    start({ needsConsent }: MonitoringConfiguration) {
      if (!needsConsent) setPrivacy({ actions: true, errors: true });
    },
    setPrivacy,
    enterAction(name: string, platform: OperatingSystem): MonitoringAction {
      const at = Date.now();
      const values: Record<string, string> = {};
      return {
        reportValue(key, value) {
          values[key] = value;
        },
        leave: () =>
          report({ kind: 'action', at, name, values, durationMs: Date.now() - at, platform }),
      };
    },
    reportError: (error: ReportedError) => reportError(error),
    reportErrorCode: ({ name, ...error }: ReportedErrorCode) =>
      report({ kind: 'errorCode', at: Date.now(), ...error, name: redactPrivateData(name) }),
    reportUncaught(error: unknown, isCrash: boolean, platform: OperatingSystem) {
      const { name, message, stack } = error instanceof Error ? error : new Error(String(error));
      reportError(
        { name, value: '-', reason: message, stackTrace: stack ?? '', platform },
        isCrash,
      );
    },
  };
}
