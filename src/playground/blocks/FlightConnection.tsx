/*
 * Shows the details of one sample flight, whose fields are spread into props.
 */
import { FlightDetails } from '@/widgets/trips';

import { Block } from '../Block';
import { sampleFlight } from '../sampleFlight';

export const FlightConnection = () => (
  <Block title="Flight Details">
    <FlightDetails {...sampleFlight} />
  </Block>
);
