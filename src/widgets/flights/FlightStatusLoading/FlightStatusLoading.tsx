import { FlightThroughClouds } from '@/assets';
import { LoadingScene } from '@/components';
import { useTheme } from '@/theme';

interface FlightStatusLoadingProps {
  title?: string;
}

/** Covers the window while the app looks up flights. */
export function FlightStatusLoading({ title }: FlightStatusLoadingProps) {
  const { typography } = useTheme();
  return (
    <LoadingScene title={title} titleStyle={typography.h1Bold}>
      <FlightThroughClouds />
    </LoadingScene>
  );
}
