import { changeIconRequested, IconsNames } from '@/features/editIcon/actions';
import { EditIconSaga } from '@/features/editIcon/saga';
import { testStore } from '@/store/testStore';

const mockSetIcon = jest.fn();
jest.mock('expo-alternate-app-icons', () => ({
  setAlternateAppIcon: (name: string | null) => mockSetIcon(name),
}));

it('changes the icon, and keeps in mind which one the phone really took', async () => {
  const { store, settle } = testStore([EditIconSaga]);
  const change = async (name: IconsNames) => {
    store.dispatch(changeIconRequested(name));
    await settle();
    return store.getState().editIcon;
  };
  mockSetIcon.mockResolvedValue('Letter');
  expect(await change(IconsNames.MailIcon1)).toMatchObject({ iconName: 'letter', requesting: false });
  mockSetIcon.mockRejectedValue(new Error('Not now'));
  expect(await change(IconsNames.DefaultIcon)).toEqual({
    iconName: 'letter',
    requesting: false,
    errorMessage: 'Not now',
  });
  expect(mockSetIcon.mock.calls).toEqual([['Letter'], [null]]);
});
