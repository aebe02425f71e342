/*
 * Derives what the card shows from the level and the number, and supplies the copy handler.
 */
import { BrevanProgramLevel } from '@/model/enumerations';
import { getFormattedQuiloraNumber } from '@/model/validation';
import { clipboard } from '@/platform/clipboard';

export function useMembershipCard(
  programLevel: BrevanProgramLevel,
  quiloraNumber = '',
  onNumberCopied: () => void,
) {
  return {
    isWayfarer: programLevel !== BrevanProgramLevel.Basic,
    formattedQuiloraNumber: getFormattedQuiloraNumber(quiloraNumber),
    async onQuiloraNumberPress() {
      // Awaited, so the caller is not told of a copy that failed.
      await clipboard.copy(quiloraNumber);
      onNumberCopied();
    },
  };
}
