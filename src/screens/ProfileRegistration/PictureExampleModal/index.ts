export { PictureExampleFemaleModal } from './PictureExampleFemaleModal';
export { PictureExampleMaleModal } from './PictureExampleMaleModal';
