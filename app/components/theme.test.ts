import { Dimensions } from 'react-native';

test('letters have one size, whichever side the phone lies on when the app starts', () => {
  const sizeIn = (width: number, height: number) => {
    jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 1, fontScale: 1 });
    let size = '';
    jest.isolateModules(() => {
      size = require('./theme').theme.sizes.s16;
    });
    return size;
  };
  expect(sizeIn(844, 390)).toBe(sizeIn(390, 844));
});
