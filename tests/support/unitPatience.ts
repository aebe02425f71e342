import { configure } from '@testing-library/dom';

// Many tests wait for real answers of the sandbox, which take a while on a busy machine.
configure({ asyncUtilTimeout: 4000 });
jest.setTimeout(20_000);
