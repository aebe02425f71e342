import { useAppSelector } from '../hooks';

export const useAuthenticationSelector = () =>
  useAppSelector(({ authenticationState }) => authenticationState.token);

export const useAuthenticationStatusSelector = () =>
  useAppSelector(({ authenticationState }) => authenticationState.status);
