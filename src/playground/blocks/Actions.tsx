import { Button } from '@/components';

import { Block } from '../Block';
import { PlaygroundModal } from '../playgroundModal';
import type { Playground } from '../usePlaygroundScreen';

export function Actions({ playground }: { playground: Playground }) {
  const { setCurrentModal, showBriefly } = playground;
  return (
    <Block title="Actions" isRow>
      <Button text="Open Modal" onPress={() => setCurrentModal(PlaygroundModal.Example)} />
      <Button
        text="Show Loading Page"
        variant="secondary"
        onPress={() => showBriefly(PlaygroundModal.LoadingPage)}
      />
      <Button
        text="Show Flight status Loading"
        variant="secondary"
        onPress={() => showBriefly(PlaygroundModal.FlightStatusLoading)}
      />
      <Button
        text="Show Flight search Loading"
        variant="secondary"
        onPress={() => showBriefly(PlaygroundModal.FlightSearchLoading)}
      />
      <Button
        text="Show Check-in Complete"
        variant="secondary"
        onPress={() => showBriefly(PlaygroundModal.CheckInComplete)}
      />
      <Button
        text="Show Flight change Complete"
        variant="secondary"
        onPress={() => showBriefly(PlaygroundModal.ChangeFlightCompleteLoading)}
      />
      <Button
        text="Open Flight Route Error Modal"
        onPress={() => setCurrentModal(PlaygroundModal.InformativeDialog)}
      />
      <Button
        text="Open Bottom Sheet Modal"
        onPress={() => setCurrentModal(PlaygroundModal.BottomSheet)}
      />
      <Button
        text="Open Subtitle Bottom Sheet Modal"
        onPress={() => setCurrentModal(PlaygroundModal.BottomSheetSubtitle)}
      />
      <Button
        text="Open Flight Details Modal"
        onPress={() => setCurrentModal(PlaygroundModal.FlightDetails)}
      />
    </Block>
  );
}
