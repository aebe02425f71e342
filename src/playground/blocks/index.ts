import type { ComponentType } from 'react';

import type { Playground } from '../usePlaygroundScreen';
import { Actions } from './Actions';
import { Amenities } from './Amenities';
import { AppBars } from './AppBars';
import { Backgrounds } from './Backgrounds';
import { BareControls } from './BareControls';
import { ButtonLinks, ButtonsLarge, ButtonsRegular, ToggleButtons } from './Buttons';
import { DateFormats } from './DateFormats';
import { Dialogs } from './Dialogs';
import { Icons } from './Icons';
import {
  Banners,
  EmptyStateSample,
  Links,
  Messages,
  PhoneDialerSample,
  SettingsSample,
  ToastSample,
} from './Messages';
import { AirportSelectionButtons, DatePickers, DropdownPickers } from './Pickers';
import { Checkboxes, RadioButtons, StepperSample, Switches } from './Selection';
import { Sending } from './Sending';
import { ScrolledHeader, ShadowSamples } from './Surfaces';
import { Accordion, PageIndicators, SwitchTabs, UnderlinedTabs } from './Tabs';
import { MonthYearInputs, NumericInputs, TextInputs } from './TextFields';
import { MembershipCards, QuiloraBadges, StatusBadges, TravelAdvisories } from './TravelSamples';
import { TripCards } from './TripCards';

/** From top to bottom. */
export const blocks: ComponentType<{ playground: Playground }>[] = [
  StepperSample,
  Actions,
  Sending,
  Dialogs,
  UnderlinedTabs,
  DatePickers,
  AirportSelectionButtons,
  ButtonsRegular,
  ButtonsLarge,
  ButtonLinks,
  ToggleButtons,
  SwitchTabs,
  TextInputs,
  NumericInputs,
  MonthYearInputs,
  Amenities,
  TripCards,
  DateFormats,
  StatusBadges,
  AppBars,
  ScrolledHeader,
  ShadowSamples,
  Messages,
  Banners,
  QuiloraBadges,
  MembershipCards,
  TravelAdvisories,
  ToastSample,
  PhoneDialerSample,
  DropdownPickers,
  Checkboxes,
  RadioButtons,
  Switches,
  Accordion,
  PageIndicators,
  Links,
  SettingsSample,
  EmptyStateSample,
  Icons,
  Backgrounds,
  BareControls,
];
