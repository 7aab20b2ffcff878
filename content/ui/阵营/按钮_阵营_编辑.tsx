/*
 * The edit sign; its 64 and a margin of 10 fit the 84 that the announcement keeps free at its
 * right.
 */
import { SignButton } from '../公用0组件/_button';

export default <SignButton sign="编辑" w={64} />;
