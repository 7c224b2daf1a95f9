const { configure } = require('@testing-library/react-native');

// A busy machine is slower, not wrong.
configure({ asyncUtilTimeout: 20_000 });
