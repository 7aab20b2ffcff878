import { RewardedRow } from './_tab';

export default <RewardedRow name="文本_击退" title="击退" />;
