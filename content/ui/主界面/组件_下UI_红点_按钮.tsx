import { CELL } from './_bottomBar';
import { Dot } from './_round';

// The badge of one button that the bar itself doesn't follow.
export default (
    <com {...CELL} opaque={false} pages={{ 红点: ['无', '有'] }}>
        <Dot right={12} top={6} />
    </com>
);
