import { memo } from 'react';
import { Text, View } from 'react-native';

import { HeadingText } from '@/components';
import { useLocalization } from '@/localization';
import { type AmountCurrencyVariant, toScreenReaderLabel } from '@/model/amounts';
import type { ChangeFlightCardModel } from '@/model/records';
import { useTheme } from '@/theme';
import { formatPrice, PaymentReviewAccordion, PriceLine } from '@/widgets/cart';
import { FlightStatusSingleCardView } from '@/widgets/flights';

import type { ReviewCategory } from './getReview';
import { getStyles } from './styles';

interface CategoryViewProps {
  category: ReviewCategory;
  currency: AmountCurrencyVariant;
  hasDivider: boolean;
  onFareTypeTap: (flight: ChangeFlightCardModel) => void;
}

export const CategoryView = memo(function CategoryView(props: CategoryViewProps) {
  const { category, currency, hasDivider, onFareTypeTap } = props;
  const { title, flight, isReturn, section } = category;
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const heading = localize(title);
  return (
    <View style={[styles.category, hasDivider && styles.divided]}>
      {flight && (
        <View style={styles.flight}>
          <FlightStatusSingleCardView
            flight={flight}
            isReturn={isReturn}
            onFareTypeTap={() => onFareTypeTap(flight)}
          />
        </View>
      )}
      {section && (
        <View>
          <View style={styles.headingLine}>
            <HeadingText
              headingLevel="h2"
              title={heading}
              accessibilityTitle={`${heading} ${localize(toScreenReaderLabel(currency))}`}
              style={[styles.heading, styles.headingTitle]}
            />
            <Text aria-hidden style={styles.heading}>
              {currency}
            </Text>
          </View>
          {section.subCategories.map(({ name, subtotal, points, subItems }, index) => (
            <PaymentReviewAccordion
              key={index}
              item={name}
              total={formatPrice(subtotal)}
              totalPoints={points}
              subItems={subItems}
            />
          ))}
          <PriceLine
            accessible
            title={localize('paymentReview.subtotal')}
            price={formatPrice(section.subtotal)}
            textStyle={styles.strongText}
            style={styles.subtotal}
          >
            {section.points !== undefined && (
              <Text style={styles.points}>
                -{localize('cancelFlight.points.label', { points: section.points })}
              </Text>
            )}
          </PriceLine>
        </View>
      )}
    </View>
  );
});
