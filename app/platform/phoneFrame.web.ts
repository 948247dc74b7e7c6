/**
 * The app is made for phones: public/index.html shows it in the middle of a wide window, as wide as
 * a large phone. This changes window size and touch positions to match that frame.
 */
import { UIManager } from 'react-native';

const { visualViewport } = window;
if (visualViewport) {
  const width = () => document.body.clientWidth / visualViewport.scale;
  Object.defineProperty(visualViewport, 'width', { get: width });
}

const left = () => document.body.getBoundingClientRect().x;
const measure = UIManager.measureInWindow;
UIManager.measureInWindow = (node, onMeasured) =>
  measure(node, (x, ...rest) => onMeasured(x - left(), ...rest));
const pageX = {
  get(this: MouseEvent | Touch) {
    return this.clientX - left(); // the page itself never scrolls
  },
};
Object.defineProperty(MouseEvent.prototype, 'pageX', pageX);
if ('Touch' in window) Object.defineProperty(Touch.prototype, 'pageX', pageX);
