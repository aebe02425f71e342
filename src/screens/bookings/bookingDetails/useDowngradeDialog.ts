import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { useSessionBookingInfo } from '@/domain/device';
import { noop } from '@/model/utilities';

import { BookingDetailsModal } from './bookingDetailsModal';
import type { ShownTrip } from './shownBooking';

/** Opens a dialog, once for each trip, if the airline has moved the traveller to a lower cabin. Waits until no modal is open. */
export function useDowngradeDialog(
  trip: ShownTrip | undefined,
  canShowModal: boolean,
  setModal: (modal: BookingDetailsModal) => void,
) {
  const journeyKey = trip?.card.trip.journeyKey;
  const { wasIropDowngradeShown, addBookingtoCache } = useSessionBookingInfo(journeyKey);
  // The trips whose dialog was opened. They are also kept here, because a phone without free space cannot store them.
  const reportedKeys = useRef(new Set<string | undefined>());
  const isDowngraded = trip?.iropInfo?.kind === 'rebooked' && trip.iropInfo.isIropDowngrade;
  const isDue = useIsFocused() && canShowModal && isDowngraded && !wasIropDowngradeShown;
  useEffect(() => {
    if (!isDue || reportedKeys.current.has(journeyKey)) return;
    reportedKeys.current.add(journeyKey);
    setModal(BookingDetailsModal.IropDowngradeDialog);
    addBookingtoCache().catch(noop);
  }, [isDue, journeyKey, setModal, addBookingtoCache]);
}
