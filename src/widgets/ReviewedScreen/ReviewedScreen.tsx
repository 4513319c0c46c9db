import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import logo from '@assets/icons/quorel-logo/quorel-logo-with-text-black.webp';

import { ReviewStatus } from '@/api/reviewStatus';
import { balanced } from '@/components/balanced';
import { FrontView } from '@/components/FrontView/FrontView';
import { Spinner } from '@/components/Spinner/Spinner';
import { TextButton } from '@/components/TextButton/TextButton';
import { isWaiting, isWanted } from '@/features/certification/review';
import { t } from '@/localization/translate';

import { StyledBody, StyledLogo, StyledNotice, StyledNoticeContent, StyledTitle } from './styles';

const styles = StyleSheet.create({ form: { flex: 1 } });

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
  const isForm = isWanted(status);
  const [wasForm, setWasForm] = useState(isForm);
  if (status !== null && wasForm !== isForm) setWasForm(isForm);
  if (isForm || status === null) {
    return (
      <>
        {/* While the status is being asked for anew, it stays as the member left it, below the answer's place. */}
        {(isForm || wasForm) && (
          <FrontView isInFront={isForm} style={styles.form}>
            {children}
          </FrontView>
        )}
        {!isForm && (
          <StyledNotice style={StyleSheet.absoluteFill}>
            <StyledNoticeContent>
              <UnknownReview {...retry} />
            </StyledNoticeContent>
          </StyledNotice>
        )}
      </>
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
