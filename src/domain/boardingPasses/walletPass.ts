import { operatingSystem } from '@/platform/operatingSystem';
import { wallet, type WalletPass } from '@/platform/wallet';
import { walletEndpoints, type WalletPassRequest } from '@/services/airline';

import { read } from '../common/requests';
import type { BoardingPassDetails } from './boardingPassDetails';

/** Resolves to false, and adds nothing, if the phone has no wallet that accepts passes. */
export async function addToWallet(pass: BoardingPassDetails): Promise<boolean> {
  if (!(await wallet.canAddPasses())) return false;
  await wallet.add(await fetchWalletPass(buildWalletPassRequest(pass)));
  return true;
}

const fetchWalletPass = async (request: WalletPassRequest): Promise<WalletPass> =>
  operatingSystem === 'android'
    ? { saveLink: await getGoogleWalletPass(request) }
    : { passFile: await getAppleWalletPass(request) };

/** The link that saves a boarding pass to the phone's wallet. */
const getGoogleWalletPass = (request: WalletPassRequest): Promise<string> =>
  read(walletEndpoints.getGooglePass, request);

/** A boarding pass for the phone's wallet, as a file in Base64. */
const getAppleWalletPass = (request: WalletPassRequest): Promise<string> =>
  read(walletEndpoints.getApplePass, request);

function buildWalletPassRequest(pass: BoardingPassDetails): WalletPassRequest {
  const { carrierCode, flightNumber, pnr = '' } = pass;
  const number = flightNumber.replace(carrierCode, '');
  return {
    flight: {
      arrivalStation: pass.arrivalStation,
      carrierCode,
      departureDate: pass.departureDay,
      departureStation: pass.departureStation,
      flightNumber: number.length === 3 ? ` ${number}` : number,
    },
    passenger: {
      firstname: pass.passengerFisrtName ?? '',
      lastname: pass.passengerLastName ?? '',
      middleName: pass.passengerMiddleName ?? '',
      suffix: pass.passengerSuffix ?? '',
      title: pass.passengerTitle ?? '',
    },
    recordlocator: pnr,
  };
}
