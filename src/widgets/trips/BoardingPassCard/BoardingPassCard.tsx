import { AccessibilityGroupContainer } from '@/components';
import type { BoardingPassDetails } from '@/domain/boardingPasses';
import { useTheme } from '@/theme';

import { FlightHalf } from './FlightHalf';
import { PassengerHalf } from './PassengerHalf';
import { getStyles } from './styles';

interface BoardingPassCardProps {
  boardingPass: BoardingPassDetails;
  onWalletTap: () => void;
}

/** A passenger's boarding pass for one flight. */
export function BoardingPassCard({ boardingPass, onWalletTap }: BoardingPassCardProps) {
  const styles = getStyles(useTheme());
  return (
    <AccessibilityGroupContainer contentContainerStyle={styles.card}>
      <FlightHalf boardingPass={boardingPass} />
      <PassengerHalf boardingPass={boardingPass} onWalletTap={onWalletTap} />
    </AccessibilityGroupContainer>
  );
}
