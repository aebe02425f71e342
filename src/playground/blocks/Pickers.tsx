/*
 * Draws playground blocks that show date, airport and dropdown fields in their various states.
 * Nothing chosen here leaves the component: each block keeps its choice in local state, or hands
 * it to an alert or an empty handler. The dropdown block builds its variants by spreading a few
 * shared prop objects, and a prop written after a spread overrides one from inside it.
 */
import { useState } from 'react';

import { DatePicker, DropdownLinkField, DropdownPicker } from '@/components';
import { useLocalization } from '@/localization';
import { alerts } from '@/platform/alerts';

import { Block } from '../Block';

export function DatePickers() {
  // Reports the picked date in an alert in the device's own date format; nothing stores it.
  const showDate = (date: Date) =>
    alerts.show({
      title: 'selected date',
      message: date.toLocaleDateString(),
      buttons: [{ label: 'OK' }],
    });
  // The Date constructor counts months from 0, so new Date(2024, 3, 7) is 7 April 2024 at local
  // midnight, and the limits are 1 and 15 April. The selected day must stay between them for the
  // sample to be consistent.
  return (
    <Block title="Date picker">
      <DatePicker placeholder="Passport expiry date" onDateSelect={showDate} />
      <DatePicker
        placeholder="Date of issue"
        isLocalDate
        selectedDate={new Date(2024, 3, 7)}
        minDate={new Date(2024, 3, 1)}
        maxDate={new Date(2024, 3, 15)}
        hasError
        assistiveText="Please check the selected date."
        onDateSelect={() => {}}
      />
    </Block>
  );
}

export function AirportSelectionButtons() {
  const { localize } = useLocalization();
  // Undefined means nothing chosen yet, which shows the instruction text and the error state
  // together. A press fills in a fixed airport, and nothing here sets it back.
  const [from, setFrom] = useState<string>();
  const [to, setTo] = useState<string>();
  return (
    <Block title="Airport Selection Buttons">
      <DropdownLinkField
        title={localize('flightStatus.flyingFrom.title')}
        value={from ?? localize('flightStatus.flyingFrom.instruction')}
        hasError={!from}
        onPress={() => setFrom('Calgary, AB (YYC)')}
      />
      <DropdownLinkField
        title={localize('flightStatus.flyingTo.title')}
        value={to ?? localize('flightStatus.flyingTo.instruction')}
        hasError={!to}
        onPress={() => setTo('Miami, FL (MIA)')}
      />
    </Block>
  );
}

const dropdownPickerList = [
  { label: 'Work', value: '0' },
  { label: 'Mobile', value: '1' },
  { label: 'Home', value: '2' },
];

export function DropdownPickers() {
  // Starts at '0', the value of the Work entry, so the selection refers to an item by value and
  // not by label or position.
  const [pickerItem, setPickerItem] = useState('0');
  // Has no selected item, yet still reports to setPickerItem. A choice made in one of these
  // pickers therefore appears in the pickers that spread chosen, not in the one that was used.
  const list = { dropdownPickerList, onValueChange: setPickerItem };
  const chosen = { ...list, selectedPickerItem: pickerItem };
  const titled = { ...list, title: 'Title' };
  return (
    <Block title="Dropdown Picker">
      <DropdownPicker
        {...chosen}
        title="Phone Number"
        assistiveText="Enter your phone number type here"
        placeholder="Work"
      />
      <DropdownPicker {...list} placeholder="Placeholder no title" />
      <DropdownPicker {...list} placeholder="Disabled placeholder no title" enabled={false} />
      <DropdownPicker {...list} placeholder="Error placeholder no title" hasError />
      <DropdownPicker {...titled} placeholder="Placeholder with title" />
      <DropdownPicker {...titled} placeholder="Disabled placeholder with title" enabled={false} />
      <DropdownPicker {...titled} placeholder="Error placeholder with title" hasError />
      <DropdownPicker {...chosen} placeholder="Placeholder with selected option" />
      <DropdownPicker
        {...chosen}
        placeholder="Disabled placeholder with selected option"
        enabled={false}
      />
      <DropdownPicker {...chosen} placeholder="Error placeholder with selected option" hasError />
    </Block>
  );
}
