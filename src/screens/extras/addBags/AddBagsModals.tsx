/*
 * Maps each modal key of the bags screen to the component that draws it. The keys come from two
 * enums: ExtrasModal for those shared with the extras frame and AddBagsModal for this screen's
 * own. The state stays in useAddBagsScreen; its currentModal selects the entry, and the error goes
 * to Modals as a separate prop.
 */
import {
  ChangesLostDialog,
  ExitFlowDialog,
  LoadingPage,
  Modals,
  StaticLoading,
} from '@/components';
import { useLocalization } from '@/localization';
import { BaggageDetailsModal } from '@/widgets/bags';
import { FareTypeBottomSheet } from '@/widgets/fares';

import { ExtrasModal } from '../frame';
import { AddBagsModal } from './addBagsModal';
import type { useAddBagsScreen } from './useAddBagsScreen';

/**
 * Takes the hook's whole result, so a value added there is available here without another prop.
 */
interface AddBagsModalsProps {
  screen: ReturnType<typeof useAddBagsScreen>;
}

export function AddBagsModals({ screen }: AddBagsModalsProps) {
  const { localize } = useLocalization();
  const { closeModal } = screen;
  return (
    <Modals
      modals={{
        [ExtrasModal.Loading]: () => <LoadingPage title={localize('addBaggage.loading.title')} />,
        // Has its own close handler from the frame, unlike the sheets below, which just close.
        [ExtrasModal.ChangesLost]: () => <ChangesLostDialog onClose={screen.onChangesLostClose} />,

        // Cancelling keeps the traveller on the screen with the bags; accepting starts the leave
        // action. Its promise is not awaited here.
        [AddBagsModal.ExitAddBags]: () => (
          <ExitFlowDialog onCancel={closeModal} onAccept={() => void screen.onConfirmBack()} />
        ),
        [AddBagsModal.BaggageDetails]: () => (
          <BaggageDetailsModal
            routeText={`${screen.departureCity} - ${screen.arrivalCity}`}
            passengerBagList={screen.passengerBaggage}
            onPress={closeModal}
          />
        ),
        [AddBagsModal.FareTypeSheet]: () => (
          <FareTypeBottomSheet selectedFareType={screen.fareType} onDismiss={closeModal} />
        ),
        // Offers no button or close handler, so the code that shows it also has to move on from
        // it.
        [AddBagsModal.SelectionComplete]: () => (
          <StaticLoading
            title={localize('addBaggage.selectionCompleteModal.title')}
            subtitle={localize('addBaggage.selectionCompleteModal.subTitle')}
            animateSubtitle
            image="leaning_suit"
          />
        ),
      }}
      currentModal={screen.currentModal}
      error={screen.error}
      onErrorClose={screen.onErrorClose}
    />
  );
}
