/*
 * Joins a carousel to its dots: the story holds the page number, the carousel reports each page it
 * turns to, and the dots read it. The number isn't passed back, so only a swipe turns the pages.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { Stories } from '@/catalogue/stories';
import { CarouselPagination } from '@/components/CarouselPagination/CarouselPagination';
import { Text } from '@/components/Text/Text';

import { Carousel } from './Carousel';

const pages = ['1', '2', '3'].map((number) => (
  <View key={number} style={{ height: 120 }}>
    <Text>{number}</Text>
  </View>
));

function Pages() {
  const [page, setPage] = useState(0);
  return (
    <>
      <Carousel data={pages} onSnapToItem={setPage} />
      <CarouselPagination dotsLength={pages.length} activeDotIndex={page} />
    </>
  );
}

export const stories: Stories = { Pages };
