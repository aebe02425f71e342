import { useState } from 'react';
import { Text, View } from 'react-native';

import { Icon } from '@/assets';
import { PressArea, TextWithLinks } from '@/components';
import { openBrowser } from '@/domain/common';
import { useLocalization } from '@/localization';
import { BrowserLink } from '@/model/limits';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

/** Expands to the rights that passengers have by law if their flight is disrupted. */
export function PassengerRights() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const [isExpanded, setIsExpanded] = useState(false);
  const title = localize('bookingDetailsCard.footer.title');
  const openPage = (link: BrowserLink) => () => openBrowser(link);
  return (
    <View style={styles.rights}>
      <PressArea
        label={title}
        aria-expanded={isExpanded}
        onPress={() => setIsExpanded(!isExpanded)}
        style={styles.rightsHeader}
      >
        <Text style={styles.rightsTitle}>{title}</Text>
        <Icon name={isExpanded ? 'chevron_small_up' : 'chevron_small_down'} size={12} />
      </PressArea>
      {isExpanded && (
        <TextWithLinks
          items={[
            { text: localize('bookingDetailsCard.footer.body.first') },
            {
              text: localize('bookingDetailsCard.footer.body.second'),
              action: openPage(BrowserLink.CanadianTransportationAgency),
            },
            { text: localize('bookingDetailsCard.footer.body.third') },
            {
              text: localize('bookingDetailsCard.footer.body.fourth'),
              action: openPage(BrowserLink.TravelTermsAndConditions),
            },
            { text: localize('bookingDetailsCard.footer.body.fifth') },
          ]}
          textStyle={styles.smallText}
          linkStyle={styles.link}
        />
      )}
    </View>
  );
}
