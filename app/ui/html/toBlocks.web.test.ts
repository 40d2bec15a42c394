// The browser's parser must pass the same cases.
import './toBlocks.test';
