import { createHash } from 'node:crypto';

import { type Endpoint, endpoint, getQueryParameter, json } from '../http/call';
import { withClient } from './access';

export const barcodeSigning: Endpoint[] = withClient('identity', [
  endpoint('GET', 'v1/TSABarcodesSign', call => {
    const barcode = getQueryParameter(call, 'barcode');
    const signature = createHash('sha256').update(barcode).digest('base64');
    // The barcode is followed by "^", the type of the signature, its length in two hexadecimal digits, and the signature.
    return json(`${barcode}^1${signature.length.toString(16).toUpperCase()}${signature}`);
  }),
]);
