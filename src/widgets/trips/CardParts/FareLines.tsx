import { CompactText } from '@/components';
import { useLocalization } from '@/localization';
import type { FareType } from '@/model/enumerations';
import type { BookingCardModel } from '@/model/records';
import { useTheme } from '@/theme';

import { FareTypeBadge } from '../../fares/FareTypeBadge';
import { getStyles } from './styles';

interface FareLinesProps {
  card: Pick<BookingCardModel, 'fareCategory' | 'fareType' | 'isAgencyBooking'>;
  onFareTypeTap: (fareType: FareType) => void;
}

/** The fare of a trip. */
export function FareLines({ card, onFareTypeTap }: FareLinesProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const { fareCategory, fareType, isAgencyBooking } = card;
  const hasCategory = fareCategory !== undefined && !isAgencyBooking;
  return (
    <>
      <CompactText style={styles.label}>
        {localize(
          hasCategory
            ? `bookingDetailsCard.fareTitle${fareCategory}`
            : 'bookingDetailsCard.fareTitle',
        )}
      </CompactText>
      <FareTypeBadge fareType={fareType} onPress={onFareTypeTap} />
    </>
  );
}
