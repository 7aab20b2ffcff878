import type { Com } from '#platform/ui/Com';

/** Shows a hero's grade on a strip of stars: five steps make a star, six ranks of stars a colour. */
export function showGrade(strip: Com | undefined, grade = 0): void {
    strip?.setSelectedIndex('c_star', Math.floor((grade % 30) / 5));
    strip?.setSelectedIndex('c_quality', Math.floor(grade / 30));
}
