import type { ComponentType } from 'react';

import { Actions } from './Actions';
import { Amenities } from './Amenities';
import { AppBars } from './AppBars';
import { Authentication } from './Authentication';
import { Backgrounds } from './Backgrounds';
import { BagCards, CarryOnCheckboxes, PassengerBags } from './BagSamples';
import { BareControls } from './BareControls';
import { BoardingPasses } from './BoardingPasses';
import { BookingCards, Cities, Disruptions } from './BookingCards';
import { Bundles, SingleBundle } from './BundleSamples';
import { ButtonLinks, ButtonsLarge, ButtonsRegular, ToggleButtons } from './Buttons';
import { Cabins } from './Cabins';
import { CartBars, PaymentReviewLines, SummaryCart } from './CartSamples';
import { ChangeFlightCards } from './ChangeFlightCards';
import { CustomizeCards } from './CustomizeCards';
import { DateFormats } from './DateFormats';
import { Dialogs } from './Dialogs';
import { FareCalendars } from './FareCalendars';
import { FareCards } from './FareCards';
import { FareRules, FareTypeBadges, MixedFares } from './FareSamples';
import { FlightChoices } from './FlightChoices';
import { FlightOffers } from './FlightOfferSamples';
import { FlightConnection } from './FlightConnection';
import { FlightStatusCards, SingleFlightCards } from './FlightStatusCards';
import { HomeSamples } from './HomeSamples';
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
import { PassengerBars, SelectablePassengers } from './PassengerSamples';
import { AirportSelectionButtons, DatePickers, DropdownPickers } from './Pickers';
import { SeatMapAppBars, SeatMapButtons, SeatSelectionCards } from './SeatSamples';
import { Checkboxes, RadioButtons, StepperSample, Switches } from './Selection';
import { Sending } from './Sending';
import { ScrolledHeader, ShadowSamples } from './Surfaces';
import { Accordion, PageIndicators, SwitchTabs, UnderlinedTabs } from './Tabs';
import { MonthYearInputs, NumericInputs, TextInputs } from './TextFields';
import { TravelIdSamples } from './TravelIdSamples';
import { MembershipCards, QuiloraBadges, StatusBadges, TravelAdvisories } from './TravelSamples';
import { TripCards } from './TripCards';

/** From top to bottom. */
export const blocks: ComponentType[] = [
  ChangeFlightCards,
  Authentication,
  StepperSample,
  SummaryCart,
  Actions,
  SeatMapButtons,
  UnderlinedTabs,
  DatePickers,
  AirportSelectionButtons,
  ButtonsRegular,
  ButtonsLarge,
  ButtonLinks,
  SwitchTabs,
  StatusBadges,
  FlightStatusCards,
  TextInputs,
  NumericInputs,
  MonthYearInputs,
  Amenities,
  DateFormats,
  AppBars,
  Messages,
  Banners,
  QuiloraBadges,
  FareTypeBadges,
  ToastSample,
  MembershipCards,
  PhoneDialerSample,
  TravelAdvisories,
  DropdownPickers,
  Checkboxes,
  PassengerBars,
  SingleBundle,
  RadioButtons,
  SeatMapAppBars,
  FareCards,
  FareCalendars,

  Sending,
  Dialogs,
  ToggleButtons,
  Switches,
  Accordion,
  PageIndicators,
  Links,
  SettingsSample,
  EmptyStateSample,
  ScrolledHeader,
  ShadowSamples,
  HomeSamples,
  TripCards,
  BookingCards,
  FlightConnection,
  BoardingPasses,
  Disruptions,
  Cities,
  NotificationCards,
  SingleFlightCards,
  FlightChoices,
  FlightOffers,
  MixedFares,
  FareRules,
  SelectablePassengers,
  SeatSelectionCards,
  Cabins,
  CustomizeCards,
  BagCards,
  PassengerBags,
  CarryOnCheckboxes,
  Bundles,
  CartBars,
  PaymentReviewLines,
  MemberForms,
  TravelIdSamples,
  Icons,
  Backgrounds,
  BareControls,
];
