import { useDispatch, useSelector } from 'react-redux';

import type { reduxStore } from './store';

export type RootState = ReturnType<typeof reduxStore.getState>;

export const useAppDispatch = useDispatch.withTypes<typeof reduxStore.dispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
