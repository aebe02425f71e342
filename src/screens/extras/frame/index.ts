export { ExtrasModal, useExtrasFrame } from './useExtrasFrame';
