export { AccessibilityGroupContainer } from './AccessibilityGroupContainer';
export { AccordionItem } from './AccordionItem';
export {
  APP_BAR_HEIGHT,
  AppBar,
  type AppBarActions,
  AppBarActionsContext,
  type AppBarIcon,
  ScreenStatusBar,
  useStatusBarKey,
} from './AppBar';
export { AppBottomSheet } from './AppBottomSheet';
export { BaseTextInput, type BaseTextInputRef } from './BaseTextInput';
export { BottomTabIcon, BottomTabText } from './BottomTab';
export { Button, type ButtonProps } from './Button';
export { ChangesLostDialog } from './ChangesLostDialog';
export { Checkbox } from './Checkbox';
export { CompactText, useCompactScale } from './CompactText';
export { DatePicker } from './DatePicker';
export { DropdownLinkField } from './DropdownLinkField';
export { DropdownPicker } from './DropdownPicker';
export { EmptyState } from './EmptyState';
export { ExitFlowDialog } from './ExitFlowDialog';
export { BaseTextInputState, getFieldState } from './Field';
export { FlightUnavailableDialog } from './FlightUnavailableDialog';
export { type ValidatedForm, FormScrollView, useValidatedForm, useFields } from './Form';
export { HeaderSafeScrollView } from './HeaderSafeScrollView';
export { HeadingText, usePageTitle } from './HeadingText';
export { IconButton } from './IconButton';
export { ImageBackground } from './ImageBackground';
export { InfoMessageView } from './InfoMessageView';
export { InformativeDialog } from './InformativeDialog';
export { InlineLink } from './InlineLink';
export { KeyboardAvoidingContainer } from './KeyboardAvoidingContainer';
export { LimitedText, LONG_WORD_SCALE } from './LimitedText';
export { LineIcon } from './LineIcon';
export { LoadingPage } from './LoadingPage';
export { LoadingScene } from './LoadingScene';
export { LoadingText } from './LoadingText';
export { Markdown } from './Markdown';
export { Modal } from './Modal';
export { Modals, useRunWithLoading } from './Modals';
export { MonthYearInput } from './MonthYearInput';
export { NetworkConnectionBanner } from './NetworkConnectionBanner';
export { NumericInput } from './NumericInput';
export { OfflineModal } from './OfflineModal';
export {
  inertProps,
  Overlay,
  OVERLAY_EXIT_MS,
  useFade,
  useHeaderFocus,
  useScreenReaderFocus,
  useRestoreFocus,
  WindowView,
} from './Overlay';
export { useBottomInsetStyle } from './PageEnd';
export { PageIndicator } from './PageIndicator';
export { PasswordInput } from './PasswordInput';
export { PhoneDialer } from './PhoneDialer';
export { PhoneNumberBottomSheet } from './PhoneNumberBottomSheet';
export { PhoneNumberInput } from './PhoneNumberInput';
export { PressArea, withMinimumTouchArea } from './PressArea';
export { RadioButton } from './RadioButton';
export { SettingsModule } from './SettingsModule';
export { ShadowView } from './ShadowView';
export { SheetHandle } from './SheetHandle';
export { StaticLoading } from './StaticLoading';
export { Stepper } from './Stepper';
export { Switch } from './Switch';
export { SwitchTabView, type Tab } from './SwitchTabView';
export { TextColumn } from './TextColumn';
export { TextWithLinks, type TextWithLinksItem } from './TextWithLinks';
export { Title } from './Title';
export { Toast } from './Toast';
export { ToggleButton } from './ToggleButton';
export { UnderlinedTabView } from './UnderlinedTabView';
export { onAnimationFade, onAnimationSlideToTop } from './animation';
export { getSeasonPictureSuffix } from './season';
