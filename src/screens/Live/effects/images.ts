/*
 * Gathers the pictures of the gift effects into one list for each kind, from which a picture is
 * drawn by lot for every heart, star or balloon.
 */
import green from '@assets/images/effects/balloon_green.webp';
import orange from '@assets/images/effects/balloon_orange.webp';
import purple from '@assets/images/effects/balloon_perple.webp';
import pinkBalloon from '@assets/images/effects/balloon_pink.webp';
import redBalloon from '@assets/images/effects/balloon_red.webp';
import skyBlue from '@assets/images/effects/balloon_skyblue.webp';
import yellow from '@assets/images/effects/balloon_yellow.webp';
import pink from '@assets/images/effects/pink.webp';
import red from '@assets/images/effects/red.webp';
import redPink from '@assets/images/effects/redpink.webp';
import star1 from '@assets/images/effects/star1.webp';
import star2 from '@assets/images/effects/star2.webp';
import star3 from '@assets/images/effects/star3.webp';
import star4 from '@assets/images/effects/star4.webp';
import star5 from '@assets/images/effects/star5.webp';

/**
 * Each entry is equally likely, here one in three. A new picture needs only its import and a place
 * in its list, as the lot goes by the length.
 */
export const heartImages = [pink, red, redPink];
export const starImages = [star1, star2, star3, star4, star5];
export const balloonImages = [green, orange, purple, pinkBalloon, redBalloon, skyBlue, yellow];
