/*
 * Shows a dialog with a title, an explanation and a link for calling. Whether the passenger
 * already has a seat decides which title and body appear. The outer component sets up the modal
 * and its label, and the contents are a component of their own inside it. The caller owns the
 * state: the dialog reports presses and does not close itself.
 */
import { useRef } from 'react';
import { Text, View } from 'react-native';

import { Button, HeadingText, IconButton, Modal, useScreenReaderFocus } from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { getDialogStyles } from './styles';

interface AssignedSeatDialogProps {
  /** If false, the airline will assign a seat before the departure. */
  hasSeat: boolean;
  /**
   * Does not close the dialog as well, unless the caller's function does so.
   */
  onCall: () => void;
  /**
   * Called by the close icon and by the back key.
   */
  onClose: () => void;
}

/** Explains why a passenger with a special service cannot choose a seat. */
export function AssignedSeatDialog(props: AssignedSeatDialogProps) {
  const { localize } = useLocalization();
  return (
    <Modal
      width={280}
      padding={0}
      label={localize(`${getTextGroup(props)}.title`)}
      onBackKey={props.onClose}
    >
      <Contents {...props} />
    </Modal>
  );
}

/**
 * The modal's label and the visible heading both take their title from this group, so they stay
 * the same. With hasSeat true, the title key is seatSelectionModal.assignedSSRs.title.
 */
const getTextGroup = ({ hasSeat }: AssignedSeatDialogProps) =>
  hasSeat ? 'seatSelectionModal.assignedSSRs' : 'seatSelectionModal.unavailableSSR';

/**
 * Holds the title's ref and the focus hook, so that both belong to the component that is mounted
 * inside the modal.
 */
function Contents(props: AssignedSeatDialogProps) {
  const { localize } = useLocalization();
  const styles = getDialogStyles(useTheme());
  const title = useRef<Text>(null);
  useScreenReaderFocus(title);
  return (
    <>
      <View style={styles.close}>
        <IconButton icon="close" label={localize('appBar.actions.close')} onPress={props.onClose} />
      </View>
      <View style={styles.texts}>
        <HeadingText
          ref={title}
          headingLevel="h2"
          title={localize(`${getTextGroup(props)}.title`)}
          style={styles.title}
        />
        <Text style={styles.text}>{localize(`${getTextGroup(props)}.body`)}</Text>
      </View>
      <View style={styles.call}>
        <Button
          variant="link"
          text={localize('seatSelectionModal.assignedSSRs.cta')}
          onPress={props.onCall}
        />
      </View>
    </>
  );
}
