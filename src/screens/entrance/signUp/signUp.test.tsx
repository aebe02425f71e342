/** @sandbox */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, waitFor } from '@testing-library/react';

import type { EnteredAddress } from '@/model/addresses';
import { Gender, Language, NavitairePhoneType } from '@/model/enumerations';
import type { SignUpAccountInformation } from '@/model/records';
import {
  navigationContainer,
  NavigationIdentifier,
  openScreen,
  StateProvider,
  useRouteParams,
} from '@/state';

import { useCreateQuiloraAddress } from './address/useCreateQuiloraAddress';
import { useSignUpCreateAccountScreen } from './createAccount/useSignUpCreateAccountScreen';
import { useSignUpPersonalInformationScreen } from './personalInformation/useSignUpPersonalInformationScreen';

const {
  SignUpCreateAccountScreen,
  SignUpPersonalInformationScreen,
  CreateQuiloraAddressScreen,
  SignUpPhoneNumberScreen,
} = NavigationIdentifier;

const Stack = createNativeStackNavigator();

/** Makes an empty screen from a hook. `read` returns what the hook has last returned. */
function observe<Answer>(useScreen: () => Answer) {
  // The mock returns null, so the screen draws nothing, and it records the hook's answer at each
  // render. Reading before the first render throws, since there is no last call yet.
  const answer = jest.fn<null, [Answer]>(() => null);
  return { Screen: () => answer(useScreen()), read: () => answer.mock.lastCall![0] };
}

const account = observe(useSignUpCreateAccountScreen);
const person = observe(useSignUpPersonalInformationScreen);
const address = observe(useCreateQuiloraAddress);
/**
 * Stands in for the phone step with its route parameters alone, so the last expectation can
 * compare what the earlier steps have passed on.
 */
const phone = observe(() => useRouteParams(SignUpPhoneNumberScreen));

/**
 * The empty screen comes first in the stack and is therefore the one shown until the test opens a
 * step.
 */
const openSteps = () =>
  render(
    <StateProvider>
      <NavigationContainer ref={navigationContainer}>
        <Stack.Navigator>
          <Stack.Screen name="gating">{() => null}</Stack.Screen>
          <Stack.Screen name={SignUpCreateAccountScreen} component={account.Screen} />
          <Stack.Screen name={SignUpPersonalInformationScreen} component={person.Screen} />
          <Stack.Screen name={CreateQuiloraAddressScreen} component={address.Screen} />
          <Stack.Screen name={SignUpPhoneNumberScreen} component={phone.Screen} />
        </Stack.Navigator>
      </NavigationContainer>
    </StateProvider>,
  );

const getStep = () => navigationContainer.getCurrentRoute()?.name;

async function enterAccount(email: string) {
  // Typing and continuing are separate acts. The second read then gets the handler of the render
  // that already knows the new email.
  act(() => account.read().account.type({ email }));
  act(() => account.read().onContinue());
  // Ends as soon as the modal is something other than 'loading', so it covers both a refused email
  // and a move to the next step.
  await waitFor(() => expect(account.read().frame.currentModal).not.toBe('loading'));
}

/**
 * What the phone step must receive in the end. The middle name is not typed in the test: its empty
 * text comes from the form's default. The date is the written form of the Date that is picked
 * below.
 */
const ENTERED: SignUpAccountInformation = {
  email: 'jo@example.ca',
  password: 'Abcdefg1',
  firstName: 'Jo',
  middleName: '',
  lastName: 'Reed',
  dateOfBirth: '1990-05-01T00:00:00',
  gender: Gender.Female,
  preferredLanguage: Language.English,
  streetAddress: '1 Elm Street',
  addressLine2: '',
  city: 'Ottawa',
  country: 'CA',
  province: 'ON',
  postalCode: 'K1A 0B1',
};

test('all entries are kept when the traveller goes through the steps, back, and forward again', async () => {
  openSteps();
  act(() => openScreen(SignUpCreateAccountScreen, {}));
  act(() => {
    // A phone can fill in both password fields at once, in any order.
    const fields = account.read();
    // Both calls come from the same render. An update built from that render's form would lose the
    // entry made by the other call.
    fields.account.type({ confirmation: 'Abcdefg1' });
    fields.onPasswordChange('Abcdefg1');
  });
  await enterAccount('kim@brevan.test');
  // This email is refused, so the traveller stays on the step and can enter another one.
  expect(account.read().frame.currentModal).toBe('existingEmail');
  await enterAccount('joe@example.ca');

  act(() =>
    person.read().person.type({
      firstName: 'Jo',
      lastName: 'Reed',
      dateOfBirth: new Date(1990, 4, 1, 12),
      gender: Gender.Female,
      preferredLanguage: Language.English,
    }),
  );
  act(() => person.read().onContinuePressed());

  // The address form has its own field names: lineOne ends up as streetAddress, provinceState as
  // province and countryCode as country in ENTERED.
  const enterAddress = (entered: Partial<EnteredAddress>) =>
    act(() => address.read().address.type(entered));
  enterAddress({
    lineOne: '1 Elm Street',
    city: 'Ottawa',
    postalCode: 'K1A 0B1',
    countryCode: 'CA',
  });
  // Without a province this press must not leave the step. The same press works once the province
  // is typed.
  act(() => address.read().onContinueCtaPress());
  expect(getStep()).toBe(CreateQuiloraAddressScreen); // the province is missing
  enterAddress({ provinceState: 'ON' });
  act(() => address.read().onContinueCtaPress());

  // The phone hook is not mounted here, so the test repeats its way back: it opens the address
  // step with the received parameters and the phone entries laid over them.
  const entries = { phoneNumber: '613555', phoneType: NavitairePhoneType.Work };
  act(() => openScreen(CreateQuiloraAddressScreen, { ...phone.read(), ...entries }));
  act(() => address.read().onBackPressed());
  act(() => person.read().onBack());
  expect(getStep()).toBe(SignUpCreateAccountScreen);

  // The email changes from joe to jo on the second pass, while the person and the address are not
  // typed again. They have to come from the parameters.
  await enterAccount('jo@example.ca');
  act(() => person.read().onContinuePressed());
  act(() => address.read().onContinueCtaPress());
  // Fails if an entry is lost, if the old email survives, or if something extra, such as the
  // password confirmation, has a value in the parameters.
  expect(phone.read()).toEqual({ ...ENTERED, ...entries });
});
