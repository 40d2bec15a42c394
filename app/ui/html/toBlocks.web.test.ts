// The browser's own parser has to give the same.
import './toBlocks.test';
