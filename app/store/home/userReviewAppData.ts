import type { ServerError } from '@/api/types/errors';
import type { MobileReview } from '@/api/types/review';
import { endpoints } from '@/config/endpoints';
import { type Answer, answerOfFailure } from '../answer';
import { requestSlice } from '../requestSlice';
import type { AppThunk, RootState } from '../types';

/** A comment on its way to the airline; what is kept of the answer is its HTTP status. */
export const reviewSending = requestSlice<unknown, number, Answer<ServerError>>('SEND_USER_REVIEW_DATA', {
  data: ({ status }) => status,
  error: answerOfFailure,
});

export const {
  start: sendUserReviewDataStart,
  success: sendUserReviewDataSuccess,
  error: sendUserReviewDataError,
} = reviewSending;

/** Gives the status of the answer: only 201 says that the comment was taken. */
export const sendUserReviewData =
  (review: MobileReview): AppThunk<Promise<number | undefined>> =>
  async (dispatch) => {
    const { response } = await dispatch(
      reviewSending.request((api) => api.post(endpoints.MOBILE_REVIEWS, review)),
    );
    return response?.status;
  };

export const isSendingReview = (state: RootState) => state.userReviewAppData.isFetching;
