import { monitoring } from '@/platform/monitoring';
import { operatingSystem } from '@/platform/operatingSystem';
import { redactPrivateData } from '@/platform/redactPrivateData';

/** Only these values of an event's `context` are reported. The other ones are personal. */
const REPORTED_VALUES = [
  'ArrivalCode',
  'DepartureCode',
  'FlightNumber',
  'SelectedDate',
  'Amount',
  'JourneyKey',
  'PassengerKey',
  'AllNotifications',
  'IsNetworkConnected',
  'AreBagsAvailable',
  'AreSeatsAvailable',
] as const;

type PersonalValue =
  'RecordLocator' | 'CustomerNumber' | 'UserName' | 'FirstName' | 'LastName' | 'EmailAddress';

type EventType = 'initialize' | 'action' | 'touch';

export interface LoggerEvent {
  level: 'info' | 'error';
  message?: string;
  attributes: {
    /** The route of the screen, or a name for work that belongs to no screen. */
    pageName: string;
    /** A screen opened, an operation started, or a control was touched. */
    eventType: EventType;
    actionType?: string;
    errorValue?: string;
    stackTrace?: string;
    /** For errors without a stack trace. */
    errorCode?: string | number;
  };
  context?: Partial<Record<(typeof REPORTED_VALUES)[number] | PersonalValue, string>>;
}

export const logger = {
  log(event: LoggerEvent) {
    if (event.level === 'error') reportError(event);
    else reportAction(event);
  },
};

function reportAction({ attributes, message, context = {} }: LoggerEvent) {
  const { pageName, eventType } = attributes;
  // The airline's statistics use exactly this name, including the space after the event type.
  const name = `${pageName} - ${eventType} ${message ? ` - ${message}` : ''}`;
  const action = monitoring.enterAction(name, operatingSystem);
  for (const key of REPORTED_VALUES) {
    const value = context[key];
    if (value !== undefined) action.reportValue(key, value);
  }
  action.leave();
}

function reportError({ attributes, message = '' }: LoggerEvent) {
  const { pageName, errorValue = '-', stackTrace, errorCode } = attributes;
  const platform = operatingSystem;
  if (stackTrace) {
    monitoring.reportError({
      name: pageName,
      value: errorValue,
      reason: message,
      stackTrace,
      platform,
    });
  } else if (errorCode) {
    monitoring.reportErrorCode({ name: message, code: errorCode, platform });
  } else {
    const redactedMessage = redactPrivateData(message);
    console.error(
      `Error not reported to Dynatrace: missing stackTrace or errorCode ${redactedMessage}`,
      attributes,
    );
  }
}

export function convertErrorToLoggerEvent(
  pageName: string,
  error: unknown,
  eventType: EventType = 'action',
): LoggerEvent {
  const { name, message, stack } = error instanceof Error ? error : new Error(String(error));
  return {
    level: 'error',
    message,
    attributes: { pageName, eventType, errorValue: name, stackTrace: stack },
  };
}
