import { configure } from '@testing-library/dom';

// On a busy machine, the sandbox may take a while to respond. `openApp` sets the same timeout.
configure({ asyncUtilTimeout: 30_000 });
