import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useMemo, useState } from 'react';

import {
  ConfirmImageModal,
  initialConfirmImageProps,
} from '@/components/ConfirmImageModal/ConfirmImageModal';
import { t } from '@/localization/translate';
import type { ChatParams, ScreenProps } from '@/routes/params';
import { BlockOutcome } from '@/widgets/Block/BlockOutcome';
import { ChatAvatar } from '@/widgets/ChatHeader/ChatAvatar';
import { ChatHeaderLeft } from '@/widgets/ChatHeader/ChatHeaderLeft';
import { FavoriteOutcome } from '@/widgets/Favorites/FavoriteOutcome';

import { CallButtonsView } from './CallButtonsView';
import { ChatHeaderRight } from './ChatHeaderRight';
import { ChatInputView } from './input/ChatInputView';
import { HiddenMessageOffer } from './HiddenMessageOffer';
import { MessageList } from './messages/MessageList';
import { RoomContext } from './Room';
import { ScheduleBanner } from './ScheduleBanner';
import { StyledOfficialBand, StyledOfficialText, StyledRoom } from './styles';
import { useChatWebSocket } from './useChatWebSocket';
import { usePartner } from './usePartner';
import { useVisit } from './useVisit';
import { YellowCardWarning } from './YellowCardWarning';

const Left = ({ params }: { params: ChatParams }) => <ChatHeaderLeft name={usePartner(params).userName} />;
const Title = ({ params }: { params: ChatParams }) => <ChatAvatar partner={usePartner(params)} />;

export const ChatOptions = ({ route: { params } }: ScreenProps<'Chat'>): NativeStackNavigationOptions => ({
  headerBackVisible: false,
  headerLeft: () => <Left params={params} />,
  headerTitle: () => <Title params={params} />,
  headerRight: () => <ChatHeaderRight params={params} />,
});

function OpenRoom({ params }: { params: ChatParams }) {
  const { roomId } = params;
  const partner = usePartner(params);
  const isSeen = useVisit(roomId, partner.userId);
  useChatWebSocket(roomId, partner, isSeen);
  const [image, setImage] = useState(initialConfirmImageProps);
  const [isPlanOffered, setPlanOffered] = useState(false);
  const room = useMemo(
    () => ({
      roomId,
      partner,
      showImage: (imageSource: string) => setImage({ imageSource, canSave: true, visible: true }),
      offerPlan: () => setPlanOffered(true),
    }),
    [roomId, partner],
  );
  return (
    <RoomContext value={room}>
      <StyledRoom testID="ChatContainer">
        {partner.userId !== undefined && <BlockOutcome userId={partner.userId} />}
        {partner.userId !== undefined && <FavoriteOutcome userId={partner.userId} />}
        {partner.isOfficialUser && (
          <StyledOfficialBand>
            <StyledOfficialText>{t('chat.OfficialUser')}</StyledOfficialText>
          </StyledOfficialBand>
        )}
        <ScheduleBanner />
        <MessageList />
        {/* A text that is typed to nobody yet could reach the wrong one. */}
        {partner.userId !== undefined && <ChatInputView />}
        <HiddenMessageOffer isVisible={isPlanOffered} onClose={() => setPlanOffered(false)} />
        {partner.userId !== undefined && <YellowCardWarning key={partner.userId} />}
        {partner.userId !== undefined && <CallButtonsView targetUserId={partner.userId} />}
        <ConfirmImageModal {...image} onClose={() => setImage((shown) => ({ ...shown, visible: false }))} />
      </StyledRoom>
    </RoomContext>
  );
}

/** The conversation of two members. Another room is another screen, though the route may be the same. */
export const Chat = ({ route: { params } }: ScreenProps<'Chat'>) => (
  <OpenRoom key={params.roomId} params={params} />
);
