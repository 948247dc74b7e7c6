/**
 * Components that need the gesture and animation libraries. Import them lazily through this file:
 * otherwise these large libraries load at the start.
 */
export { ResumableZoom } from 'react-native-zoom-toolkit';

export { CropStage } from './cropper/CropStage';
export { SortableList } from './sorting/SortableList';
