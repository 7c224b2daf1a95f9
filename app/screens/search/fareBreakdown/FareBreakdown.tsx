import { useSelector } from 'react-redux';
import { BreakdownList } from '@/components/BreakdownList';
import { getFareDetailsData } from '@/store/shopping/flightSummary/fareDetails';

/** The fare of the chosen flights, by passenger and by tax. */
export const FareBreakdown = () => <BreakdownList details={useSelector(getFareDetailsData).details} />;
