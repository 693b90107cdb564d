/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * The query takes no variables: the `never` values make the compiler refuse an object with any
 * property.
 */
export type EnergyMrAccountMetersQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Both the list and its entries can be null. `groupMetersByAddress` skips null entries and meters
 * whose address is null. The members are told apart by `__typename`, which has to be checked
 * before reading `latestRead` or `latestFitRead`, since no member has both.
 */
export type EnergyMrAccountMetersQuery = { energyMRAccountMeters: Array<
    | { __typename: 'EnergyMRElectricityMeter', meterId: string, meterSerialNumber: string, serviceId: string, status: Types.EnergyMrMeterStatus, isSmart: boolean, isMultimeterService: boolean, endDate: string | null, address: { uprn: string | null, addressLine1: string | null, addressLine2: string | null, addressLine3: string | null, town: string | null, postcode: string | null } | null, registers: Array<{ id: string, label: string | null, noOfDials: number, tpr: string | null }>, latestRead: { __typename: 'EnergyMRMeterReading', readDate: string | null, isEstimated: boolean, registerReading: Array<{ registerId: string, value: string }> } | null, latestActualRead: { __typename: 'EnergyMRMeterReading', readDate: string | null, isEstimated: boolean, registerReading: Array<{ registerId: string, value: string }> } | null }
    | { __typename: 'EnergyMRFitMeter', meterId: string, meterSerialNumber: string, serviceId: string, status: Types.EnergyMrMeterStatus, isSmart: boolean, isMultimeterService: boolean, endDate: string | null, address: { uprn: string | null, addressLine1: string | null, addressLine2: string | null, addressLine3: string | null, town: string | null, postcode: string | null } | null, registers: Array<{ id: string, label: string | null, noOfDials: number, tpr: string | null }>, latestFitRead: { __typename: 'EnergyMRFitMeterReading', readDate: string | null, registerValue: string | null } | null }
    | { __typename: 'EnergyMRGasMeter', meterId: string, meterSerialNumber: string, serviceId: string, status: Types.EnergyMrMeterStatus, isSmart: boolean, isMultimeterService: boolean, endDate: string | null, address: { uprn: string | null, addressLine1: string | null, addressLine2: string | null, addressLine3: string | null, town: string | null, postcode: string | null } | null, registers: Array<{ id: string, label: string | null, noOfDials: number, tpr: string | null }>, latestRead: { __typename: 'EnergyMRMeterReading', readDate: string | null, isEstimated: boolean, registerReading: Array<{ registerId: string, value: string }> } | null, latestActualRead: { __typename: 'EnergyMRMeterReading', readDate: string | null, isEstimated: boolean, registerReading: Array<{ registerId: string, value: string }> } | null }
   | null> | null };

/**
 * May have several registers. `isIncomplete` wants at least one, each with more than zero dials,
 * before the app takes a reading.
 */
export type Meter_EnergyMrElectricityMeter_Fragment = { __typename: 'EnergyMRElectricityMeter', meterId: string, meterSerialNumber: string, serviceId: string, status: Types.EnergyMrMeterStatus, isSmart: boolean, isMultimeterService: boolean, endDate: string | null, address: { uprn: string | null, addressLine1: string | null, addressLine2: string | null, addressLine3: string | null, town: string | null, postcode: string | null } | null, registers: Array<{ id: string, label: string | null, noOfDials: number, tpr: string | null }>, latestRead: { __typename: 'EnergyMRMeterReading', readDate: string | null, isEstimated: boolean, registerReading: Array<{ registerId: string, value: string }> } | null, latestActualRead: { __typename: 'EnergyMRMeterReading', readDate: string | null, isEstimated: boolean, registerReading: Array<{ registerId: string, value: string }> } | null };

/**
 * Its latest reading has a single `registerValue` that can be null, instead of a list by register,
 * and doesn't say whether it was estimated. There is no `latestActualRead` either. The dials of
 * its registers play no part in `isIncomplete`.
 */
export type Meter_EnergyMrFitMeter_Fragment = { __typename: 'EnergyMRFitMeter', meterId: string, meterSerialNumber: string, serviceId: string, status: Types.EnergyMrMeterStatus, isSmart: boolean, isMultimeterService: boolean, endDate: string | null, address: { uprn: string | null, addressLine1: string | null, addressLine2: string | null, addressLine3: string | null, town: string | null, postcode: string | null } | null, registers: Array<{ id: string, label: string | null, noOfDials: number, tpr: string | null }>, latestFitRead: { __typename: 'EnergyMRFitMeterReading', readDate: string | null, registerValue: string | null } | null };

/**
 * Has the same fields as the electricity meter. Only `__typename` differs, and the name and the
 * icon of the meter are looked up by it.
 */
export type Meter_EnergyMrGasMeter_Fragment = { __typename: 'EnergyMRGasMeter', meterId: string, meterSerialNumber: string, serviceId: string, status: Types.EnergyMrMeterStatus, isSmart: boolean, isMultimeterService: boolean, endDate: string | null, address: { uprn: string | null, addressLine1: string | null, addressLine2: string | null, addressLine3: string | null, town: string | null, postcode: string | null } | null, registers: Array<{ id: string, label: string | null, noOfDials: number, tpr: string | null }>, latestRead: { __typename: 'EnergyMRMeterReading', readDate: string | null, isEstimated: boolean, registerReading: Array<{ registerId: string, value: string }> } | null, latestActualRead: { __typename: 'EnergyMRMeterReading', readDate: string | null, isEstimated: boolean, registerReading: Array<{ registerId: string, value: string }> } | null };

/**
 * The meter rules use this union under the name `EnergyMRMeter`. A further member would also need
 * an entry in each table keyed by `__typename`, such as `meterNames` and `icons`.
 */
export type MeterFragment =
  | Meter_EnergyMrElectricityMeter_Fragment
  | Meter_EnergyMrFitMeter_Fragment
  | Meter_EnergyMrGasMeter_Fragment
;

/**
 * Any part can be null, and `formatAddress` leaves out null and blank parts. `uprn` never appears
 * in the text, but when it is set it decides alone which meters are grouped together.
 */
export type MeterAddressFragment = { uprn: string | null, addressLine1: string | null, addressLine2: string | null, addressLine3: string | null, town: string | null, postcode: string | null };

/**
 * A single register with zero dials makes the whole meter incomplete: with dials of 5 and 0, no
 * reading is taken.
 */
export type RegisterFragment = { id: string, label: string | null, noOfDials: number, tpr: string | null };

/**
 * A null `readDate` isn't the same as a missing reading: with the null, `getMeterSEDState` returns
 * active at once, while without a reading it goes on to count the days since the end. It also
 * compares the date with the end date as text, which is right only while both are written year
 * first, as in "2027-03-14".
 */
export type MeterReadingFragment = { __typename: 'EnergyMRMeterReading', readDate: string | null, isEstimated: boolean, registerReading: Array<{ registerId: string, value: string }> };

/**
 * The fragment constants stand above the query because its template inserts them as soon as the
 * module loads.
 */
export const MeterAddressFragmentDoc = gql`
    fragment MeterAddress on EnergyMRAddress {
  uprn
  addressLine1
  addressLine2
  addressLine3
  town
  postcode
}
    ` as unknown as DocumentNode<MeterAddressFragment, unknown>;
/**
 * `noOfDials` is what `isIncomplete` depends on; without it in the selection, no electricity or
 * gas meter would take readings.
 */
export const RegisterFragmentDoc = gql`
    fragment Register on EnergyMRRegister {
  id
  label
  noOfDials
  tpr
}
    ` as unknown as DocumentNode<RegisterFragment, unknown>;
/**
 * Serves both `latestRead` and `latestActualRead`, so a field added here is fetched for each of
 * them. The cast hides any mismatch, so the type has to change along with it.
 */
export const MeterReadingFragmentDoc = gql`
    fragment MeterReading on EnergyMRMeterReading {
  __typename
  readDate
  isEstimated
  registerReading {
    registerId
    value
  }
}
    ` as unknown as DocumentNode<MeterReadingFragment, unknown>;
/**
 * The alias delivers the `latestRead` of a feed-in-tariff meter as `latestFitRead`, which is why
 * `getLatestRead` picks the field by type. The fragments for address, register and reading are
 * spread here by name only, so a document that uses this one must bring their definitions along.
 */
export const MeterFragmentDoc = gql`
    fragment Meter on EnergyMRMeter {
  __typename
  ... on EnergyMRElectricityMeter {
    meterId
    meterSerialNumber
    serviceId
    status
    isSmart
    isMultimeterService
    endDate
    address {
      ...MeterAddress
    }
    registers {
      ...Register
    }
    latestRead {
      ...MeterReading
    }
    latestActualRead {
      ...MeterReading
    }
  }
  ... on EnergyMRGasMeter {
    meterId
    meterSerialNumber
    serviceId
    status
    isSmart
    isMultimeterService
    endDate
    address {
      ...MeterAddress
    }
    registers {
      ...Register
    }
    latestRead {
      ...MeterReading
    }
    latestActualRead {
      ...MeterReading
    }
  }
  ... on EnergyMRFitMeter {
    meterId
    meterSerialNumber
    serviceId
    status
    isSmart
    isMultimeterService
    endDate
    address {
      ...MeterAddress
    }
    registers {
      ...Register
    }
    latestFitRead: latestRead {
      __typename
      readDate
      registerValue
    }
  }
}
    ` as unknown as DocumentNode<MeterFragment, unknown>;
/**
 * GraphQL needs a definition for each fragment that is spread, directly or through another
 * fragment. The query names only `Meter`, but `Meter` spreads the other three, so all four are
 * appended, once each. Leaving one out would make the query invalid.
 */
export const EnergyMrAccountMetersDocument = gql`
    query EnergyMRAccountMeters {
  energyMRAccountMeters {
    ...Meter
  }
}
    ${MeterFragmentDoc}
${MeterAddressFragmentDoc}
${RegisterFragmentDoc}
${MeterReadingFragmentDoc}` as unknown as DocumentNode<EnergyMrAccountMetersQuery, EnergyMrAccountMetersQueryVariables>;
/**
 * Created once when the module loads, so it has to stay below the document it is given.
 */
export const useEnergyMrAccountMetersQuery = queryHook(EnergyMrAccountMetersDocument);
