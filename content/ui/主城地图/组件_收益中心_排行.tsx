import { Centre } from './_centre';

export default (
    <Centre>
        <text size={24} color="gold" outline>
            收益排行
        </text>
    </Centre>
);
