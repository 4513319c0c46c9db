import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { memberPicture } from '@/catalogue/samples';
import type { Stories } from '@/catalogue/stories';
import { Text } from '@/components/Text/Text';
import { TextButton } from '@/components/TextButton/TextButton';

import type { SwipeCardHandle } from './SwipeCard';
import { SwipeCardDeck } from './SwipeCardDeck';

const styles = StyleSheet.create({ deck: { height: 380 }, photo: { height: 360, borderRadius: 20 } });

const members = [101, 102, 101, 102, 101];

function Deck() {
  const deck = useRef<SwipeCardHandle>(null);
  const [news, setNews] = useState('');
  return (
    <>
      <View style={styles.deck}>
        <SwipeCardDeck
          ref={deck}
          cards={members}
          renderCard={(member) => member && <Image source={memberPicture(member)} style={styles.photo} />}
          onSwipedLeft={(index) => setNews(`${index} ←`)}
          onSwipedRight={(index) => setNews(`${index} →`)}
          onSwipeChangeDirection={setNews}
        />
      </View>
      <TextButton text="←" onPress={() => deck.current?.swipeLeft()} />
      <TextButton text="→" onPress={() => deck.current?.swipeRight()} />
      <Text>{news}</Text>
    </>
  );
}

export const stories: Stories = { 'a deck': Deck };
