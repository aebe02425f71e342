import { Fragment, type ReactNode } from 'react';

import type { ApiError } from '@/model/errors';

import { ErrorDialog } from '../ErrorDialog';

interface ModalsProps<Kind extends string | number> {
  /** What each of the screen's modals draws. */
  modals?: Partial<Record<Kind, () => ReactNode>>;
  currentModal?: Kind | null;
  error?: ApiError;
  onErrorClose?: () => void;
}

/** A screen's one current modal, and above it the error that the screen has to tell. */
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
