import { configure } from '@testing-library/dom';

// As long as journeys wait: on a busy machine the sandbox takes a while to answer.
configure({ asyncUtilTimeout: 30_000 });
