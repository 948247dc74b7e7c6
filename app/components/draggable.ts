/**
 * What stands on the gesture and animation libraries, which are large. It is loaded through here when
 * it is first shown; screens that imported the libraries themselves would have them loaded at the start.
 */
export { ResumableZoom } from 'react-native-zoom-toolkit';

export { CropStage } from './cropper/CropStage';
export { SortableList } from './sorting/SortableList';
