import { RewardedRow } from './_tab';

export default <RewardedRow name="文本_战功" title="战功" />;
