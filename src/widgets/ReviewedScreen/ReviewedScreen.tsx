import type { ReactNode } from 'react';

import logo from '@assets/icons/quorel-logo/quorel-logo-with-text-black.webp';

import { ReviewStatus } from '@/api/reviewStatus';
import { balanced } from '@/components/balanced';
import { Spinner } from '@/components/Spinner/Spinner';
import { TextButton } from '@/components/TextButton/TextButton';
import { isWaiting, isWanted } from '@/features/certification/review';
import { t } from '@/localization/translate';

import { StyledBody, StyledLogo, StyledNotice, StyledNoticeContent, StyledTitle } from './styles';

interface Notice {
  title: string;
  body?: string;
}

interface RetryProps {
  hasFailed: boolean;
  onRetry: () => void;
}

/** In place of what depends on the review: how far it has come isn't known yet, or couldn't be found out. */
export const UnknownReview = ({ hasFailed, onRetry }: RetryProps) =>
  hasFailed ? (
    <>
      <StyledBody {...balanced}>{t('emptyView.failed.Title')}</StyledBody>
      <TextButton text={t('emptyView.failed.Button')} onPress={onRetry} />
    </>
  ) : (
    <Spinner />
  );

interface ReviewedScreenProps extends RetryProps {
  status: string | null;
  accepted: Notice;
  /** While the staff have the documents. */
  waiting: Notice;
  /** Of both notices. */
  testID?: string;
  /** How documents are sent: shown while the service wants some. */
  children: ReactNode;
}

/** What members see of a certification follows from how far its review has come. */
export function ReviewedScreen({
  status,
  accepted,
  waiting,
  testID,
  children,
  ...retry
}: ReviewedScreenProps) {
  if (isWanted(status)) return children;
  if (status === null) {
    return (
      <StyledNotice>
        <StyledNoticeContent>
          <UnknownReview {...retry} />
        </StyledNoticeContent>
      </StyledNotice>
    );
  }
  const notice = status === ReviewStatus.Accepted ? accepted : isWaiting(status) && waiting;
  if (!notice) return null;
  return (
    <StyledNotice testID={testID}>
      <StyledNoticeContent>
        <StyledLogo source={logo} resizeMode="contain" />
        <StyledTitle {...balanced}>{notice.title}</StyledTitle>
        {notice.body ? <StyledBody {...balanced}>{notice.body}</StyledBody> : null}
      </StyledNoticeContent>
    </StyledNotice>
  );
}
