/*
 * Builds the visible and the spoken form of a travel time from the same numbers, then appends the
 * same stop text to both. The two forms treat zero parts differently.
 */
import type { Duration } from '../dates/durations';
import type { Localize } from '../utilities/localize';

/** The duration and the stops of a journey, as texts and as labels for screen readers. */
export function getDurationStopsLabels(
  localize: Localize,
  { days, hours, minutes }: Pick<Duration, 'days' | 'hours' | 'minutes'>,
  stops = 0,
  showsZeroMinutes = false,
) {
  const stopText =
    stops === 0 ? localize('flightCard.nonStop') : localize('flightCard.stops', { count: stops });
  // Only the visible text uses "00": with `showsZeroMinutes`, 3 hours and 0 minutes end in "00",
  // while the spoken label leaves the minutes out.
  const shownMinutes = minutes === 0 && showsZeroMinutes ? '00' : minutes;
  // Joined without a separator, so any space between the parts has to come from the localized
  // texts.
  const durationText = [
    days > 0 && localize('flightCard.days', { days }),
    hours > 0 && localize('flightCard.hours', { hours }),
    (minutes > 0 || shownMinutes === '00') &&
      localize('flightCard.minutes', { minutes: shownMinutes }),
  ]
    .filter(Boolean)
    .join('');
  // Empty parts stay in the list, so their separating blanks remain.
  const durationAccessibilityLabel = [
    days ? localize('flightCard.daysAccessibilityLabel', { count: days }) : '',
    hours ? localize('flightCard.hoursAccessibilityLabel', { count: hours }) : '',
    minutes ? localize('flightCard.minutesAccessibilityLabel', { count: minutes }) : '',
  ].join(' ');

  return {
    durationText,
    stopText,
    durationStopText: `${durationText}, ${stopText}`,
    durationAccessibilityLabel,
    durationStopAccessibilityLabel: `${durationAccessibilityLabel}, ${stopText}`,
  };
}
