import { Candidate } from '../公用0组件/_team';

/** A hero who can lead a march team. */
export default <Candidate name="文本_名字" power="文本_战力" />;
