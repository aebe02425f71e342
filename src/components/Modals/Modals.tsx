import { Fragment, type ReactNode } from 'react';

import type { ApiError } from '@/model/errors';

import { ErrorDialog } from '../ErrorDialog';

interface ModalsProps<Kind extends string | number> {
  /** How to draw each modal of the screen. */
  modals?: Partial<Record<Kind, () => ReactNode>>;
  currentModal?: Kind | null;
  error?: ApiError;
  onErrorClose?: () => void;
}

/** Shows the current modal of a screen, and its error above that. */
export function Modals<Kind extends string | number>({
  modals,
  currentModal,
  error,
  onErrorClose = () => {},
}: ModalsProps<Kind>) {
  return (
    <>
      {currentModal != null && <Fragment key={currentModal}>{modals?.[currentModal]?.()}</Fragment>}
      {error && <ErrorDialog error={error} onClose={onErrorClose} />}
    </>
  );
}
