import { createHash } from 'node:crypto';

import { type Endpoint, endpoint, json, getQueryParameter } from '../http/call';
import { withClient } from './access';

export const barcodeSigning: Endpoint[] = withClient('identity', [
  endpoint('GET', 'v1/TSABarcodesSign', call => {
    const barcode = getQueryParameter(call, 'barcode');
    const signature = createHash('sha256').update(barcode).digest('base64');
    // A barcode ends in "^", the kind of the signature, its length as two hexadecimal digits, and itself.
    return json(`${barcode}^1${signature.length.toString(16).toUpperCase()}${signature}`);
  }),
]);
