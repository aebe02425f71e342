import type { ComponentType } from 'react';

import type { Playground } from '../usePlaygroundScreen';
import { Actions } from './Actions';
import { Amenities } from './Amenities';
import { AppBars } from './AppBars';
import { Backgrounds } from './Backgrounds';
import { BagCards, CarryOnCheckboxes, PassengerBags } from './BagSamples';
import { BareControls } from './BareControls';
import { BoardingPasses } from './BoardingPasses';
import { BookingCards, Cities, Disruptions } from './BookingCards';
import { Bundles } from './BundleSamples';
import { ButtonLinks, ButtonsLarge, ButtonsRegular, ToggleButtons } from './Buttons';
import { Cabins } from './Cabins';
import { CartBars, PaymentReviewLines } from './CartSamples';
import { CustomizeCards } from './CustomizeCards';
import { DateFormats } from './DateFormats';
import { Dialogs } from './Dialogs';
import { FareCalendars } from './FareCalendars';
import { FareRules, FareTypes, PassengerBars } from './FareSamples';
import { FlightChoices } from './FlightChoices';
import { FareCards, FlightOffers } from './FlightOfferSamples';
import { FlightStatusCards, SingleFlightCards } from './FlightStatusCards';
import { Icons } from './Icons';
import { MemberForms } from './MemberForms';
import {
  Banners,
  EmptyStateSample,
  Links,
  Messages,
  PhoneDialerSample,
  SettingsSample,
  ToastSample,
} from './Messages';
import { NotificationCards } from './NotificationCards';
import { AirportSelectionButtons, DatePickers, DropdownPickers } from './Pickers';
import { SeatMapButtons, SeatMapSheets, SeatSelectionCards } from './SeatSamples';
import { Checkboxes, RadioButtons, StepperSample, Switches } from './Selection';
import { Sending } from './Sending';
import { ScrolledHeader, ShadowSamples } from './Surfaces';
import { Accordion, PageIndicators, SwitchTabs, UnderlinedTabs } from './Tabs';
import { MonthYearInputs, NumericInputs, TextInputs } from './TextFields';
import { TravelIdSamples } from './TravelIdSamples';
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
  NotificationCards,
  CartBars,
  PaymentReviewLines,
  BookingCards,
  Disruptions,
  SingleFlightCards,
  FlightChoices,
  FlightStatusCards,
  FlightOffers,
  FareCards,
  FareCalendars,
  BoardingPasses,
  CustomizeCards,
  BagCards,
  PassengerBags,
  CarryOnCheckboxes,
  Bundles,
  SeatMapButtons,
  SeatSelectionCards,
  SeatMapSheets,
  Cabins,
  FareTypes,
  FareRules,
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
  MemberForms,
  TravelIdSamples,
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
