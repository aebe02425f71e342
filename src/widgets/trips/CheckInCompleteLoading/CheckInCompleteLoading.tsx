import { WalkToGate } from '@/assets';
import { LoadingScene, LoadingText } from '@/components';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

interface CheckInCompleteLoadingProps {
  title: string;
  subtitle: string;
}

/** Covers the window after a check-in, while the boarding passes are loading. */
export function CheckInCompleteLoading({ title, subtitle }: CheckInCompleteLoadingProps) {
  const theme = useTheme();
  return (
    <LoadingScene title={title} titleStyle={theme.typography.h1Regular}>
      <LoadingText style={getStyles(theme).subtitle}>{subtitle}</LoadingText>
      <WalkToGate />
    </LoadingScene>
  );
}
