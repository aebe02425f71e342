import type { ComponentType } from 'react';

import type { Playground } from '../usePlaygroundScreen';
import { Actions } from './Actions';
import { Amenities } from './Amenities';
import { AppBars } from './AppBars';
import { Backgrounds } from './Backgrounds';
import { BareControls } from './BareControls';
import { BoardingPasses } from './BoardingPasses';
import { BookingCards, Cities, Disruptions } from './BookingCards';
import { ButtonLinks, ButtonsLarge, ButtonsRegular, ToggleButtons } from './Buttons';
import { CartBars, PaymentReviewLines } from './CartSamples';
import { CustomizeCards } from './CustomizeCards';
import { DateFormats } from './DateFormats';
import { Dialogs } from './Dialogs';
import { FareTypes, PassengerBars } from './FareSamples';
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
  CartBars,
  PaymentReviewLines,
  BookingCards,
  Disruptions,
  BoardingPasses,
  CustomizeCards,
  FareTypes,
  PassengerBars,
  Cities,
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
