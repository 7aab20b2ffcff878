import { ViewSkilltem } from './ViewSkilltem';

/** The same in the size of lists. */
export class ViewSkilltemSmall extends ViewSkilltem {
    static override readonly __cname = 'ViewSkilltemSmall';
    protected override readonly isSmall = true;
}
