// A journey crosses several screens, on machines that do other things too.
jest.setTimeout(180_000);
