import { useState } from 'react';

import { useRunWithLoading } from '@/components';

/**
 * For a form that can be saved when it differs from the profile. A save without an answer may have taken effect: from then
 * on nobody knows what the form differs from, and it can always be saved.
 */
export function useProfileSave<Kind>(
  ...[setModal, onError]: Parameters<typeof useRunWithLoading<Kind>>
) {
  const [isInDoubt, setIsInDoubt] = useState(false);
  const runWithLoading = useRunWithLoading<Kind>(setModal, failure => {
    setIsInDoubt(true);
    return onError(failure);
  });
  return { runWithLoading, isInDoubt };
}
