import { ActionSheetIOS, Platform } from 'react-native';

import { windowLayers } from '../hosts/windowLayers';
import { showActionSheet } from './actionSheet';
import { drawnSheets } from './drawnSheets';

it('uses the sheet of iOS and the client’s own one on Android', () => {
  const system = jest.spyOn(ActionSheetIOS, 'showActionSheetWithOptions').mockReturnValue();
  const onSelect = jest.fn();
  showActionSheet({ options: ['Album', 'Cancel'], cancelButtonIndex: 1 }, onSelect);
  if (Platform.OS === 'ios') {
    expect(system).toHaveBeenCalledWith({ options: ['Album', 'Cancel'], cancelButtonIndex: 1 }, onSelect);
    expect(drawnSheets.first()).toBeUndefined();
    const close = windowLayers.add();
    showActionSheet({ options: ['Over a photo'] }, onSelect);
    close();
    expect(system).toHaveBeenCalledTimes(1);
    expect(drawnSheets.first()).toMatchObject({ options: ['Over a photo'] });
  } else {
    expect(system).not.toHaveBeenCalled();
    expect(drawnSheets.first()).toMatchObject({
      options: ['Album', 'Cancel'],
      cancelButtonIndex: 1,
      onSelect,
    });
  }
});
