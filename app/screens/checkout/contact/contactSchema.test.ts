import { failuresOf } from '@/components/forms/failuresOf';
import { emptyContact, ValidationSchema } from './contactSchema';

const pattern = 'Verificá que sea un email válido.';

test.each([
  ['', pattern],
  ['ana@', pattern],
  ['ana@correo.tes', 'Verificá que ambos emails indicados sean iguales'],
  ['ana@correo.test', undefined],
])('the e-mail typed again as "%s": %s', (confirmationEmail, message) => {
  const contact = { ...emptyContact(), email: 'ana@correo.test', confirmationEmail };
  expect(failuresOf(ValidationSchema, contact).confirmationEmail).toBe(message);
});
