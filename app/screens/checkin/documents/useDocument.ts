import type { UpdateInfoRequest } from '@/api/types/checkin';
import { NameEvent } from '@/helpers/analytics/events';
import { requestDocsSelector, updatedRequestDocsSelector } from '../machine/selectors';
import { useCheckInMachineContext, useCheckInValue } from '../machine/service';
import { askForDocument } from '../passengerForm/askForDocument';
import { useFormEvents } from '../passengerForm/useFormEvents';
import { useUpdateInfo } from '../passengerForm/useUpdateInfo';

interface Kind {
  start: Parameters<typeof useFormEvents>[0];
  end: Parameters<typeof useFormEvents>[1];
  /** What happens, and in which order, once the airline has asked for one more document. */
  afterwards: readonly ('reload' | 'tell')[];
  /** The forms that follow build on what this one sent. */
  isBase?: boolean;
}

export const documents = {
  residence: {
    start: NameEvent.CHECK_IN_ADDRESS_ORIG_START,
    end: NameEvent.CHECK_IN_ADDRESS_ORIG_END,
    afterwards: ['reload', 'tell'],
  },
  destination: {
    start: NameEvent.CHECK_IN_ADDRESS_DEST_START,
    end: NameEvent.CHECK_IN_ADDRESS_DEST_END,
    afterwards: ['reload', 'tell'],
  },
  visa: {
    start: NameEvent.CHECK_IN_VISA_START,
    end: NameEvent.CHECK_IN_VISA_END,
    afterwards: ['tell'],
  },
  passport: {
    start: NameEvent.CHECK_IN_PASSPORT_INFO_START,
    end: NameEvent.CHECK_IN_PASSPORT_INFO_END,
    afterwards: ['tell', 'reload'],
    isBase: true,
  },
} satisfies Record<string, Kind>;

/** Gives what sends one further document together with the passenger's data, and goes on by the answer. */
export function useDocument(kind: Kind) {
  const { machineService, goNext, goError } = useCheckInMachineContext();
  const first = useCheckInValue(requestDocsSelector)?.requestDocs;
  const base = useCheckInValue(updatedRequestDocsSelector)?.updateRequestDocs ?? first;
  const { send, reload } = useUpdateInfo();
  const tell = useFormEvents(kind.start, kind.end);

  return async (addDocument: (base: UpdateInfoRequest) => UpdateInfoRequest) => {
    if (!base) return;
    const request = addDocument(base);
    const result = await send(request);
    if (result?.status === 'failed') goError(result.description, 'passengerForm');
    if (result?.status === 'complete') {
      tell();
      goNext();
    }
    if (result?.status !== 'asksForMore') return;

    if (kind.isBase) machineService.send({ type: 'UPDATE_REQUEST', updateRequestDocs: request });
    const asked = askForDocument(result.answer);
    if (asked) machineService.send(asked);
    const steps = { reload, tell };
    for (const step of kind.afterwards) steps[step]();
  };
}
