import { useState } from 'react';

import { useRunWithLoading } from '@/components';

/**
 * For a form that can only be saved if it differs from the profile. A failed save may have taken effect, because perhaps only its
 * response was lost. `isInDoubt` is then true, and the form can be saved again even if it does not differ.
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
