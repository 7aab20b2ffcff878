import type { Bar } from './Bar';
import type { Button } from './Button';
import type { Com } from './Com';
import type { List } from './list/List';
import type { Slider } from './Slider';

/**
 * What the compiler knows about layouts: their children, controllers and motions by name.
 * The content build adds one member for each layout, by its address.
 */
export interface Layouts {}

/** The classes of registered components, by address. The program adds them. */
export interface Widgets {}

type Kinds<Layout> = { com: Com<Layout>; button: Button<Layout>; bar: Bar<Layout>; slider: Slider<Layout> };

/** What stands where a layout uses another one. */
export type Built<Layout> = Layout extends keyof Widgets
    ? Widgets[Layout]
    : Layout extends keyof Layouts
      ? Kinds<Layout>[Layouts[Layout] extends { as: infer Kind extends keyof Kinds<Layout> } ? Kind : 'com']
      : Com;

type IsAny<T> = 0 extends 1 & T ? true : false;
/** A name that code computes: nobody knows it before it is looked up. */
type IsComputed<Name extends string> = {} extends Record<Name, 1> ? true : false;

type Part<Layout, Key extends string> = Layout extends keyof Layouts
    ? Layouts[Layout] extends { [K in Key]: infer Found }
        ? Found
        : never
    : never;
type Kids<Layout> = Part<Layout, 'kids'>;
export type PagesOf<Layout> = Part<Layout, 'pages'>;
type MotionsOf<Layout> = Part<Layout, 'motions'>;

/** A child that is another layout. */
export interface Use<Layout> {
    readonly use: Layout;
}
type Child<Found> = Found extends Use<infer Layout> ? Built<Layout> : Found;
/** Lists hold rows that their layout has written; nothing is known of them here. */
type Inside<Found, Path extends string> =
    Found extends Use<infer Layout> ? At<Layout, Path> : Found extends List ? any : never;

/** The child at a path of names joined by dots; never when there is none. */
export type At<Layout, Path extends string> =
    IsAny<Layout> extends true
        ? any
        : IsComputed<Path> extends true
          ? any
          : Path extends `${infer Name}.${infer Rest}`
            ? Name extends keyof Kids<Layout>
                ? Inside<Kids<Layout>[Name], Rest>
                : never
            : Path extends keyof Kids<Layout>
              ? Child<Kids<Layout>[Path]>
              : never;

/** The path itself when it leads to a child, else those that would. */
export type Known<Layout, Path extends string> = [At<Layout, Path>] extends [never] ? Names<Layout, Path> : Path;
type Names<Layout, Path extends string> = Path extends `${infer Name}.${infer Rest}`
    ? Name extends keyof Kids<Layout>
        ? Kids<Layout>[Name] extends Use<infer Inner>
            ? `${Name}.${Names<Inner, Rest>}`
            : Name
        : keyof Kids<Layout> & string
    : keyof Kids<Layout> & string;

export type ControllerOf<Layout> = IsAny<Layout> extends true ? string : keyof PagesOf<Layout> & string;
export type MotionOf<Layout> = IsAny<Layout> extends true ? string : MotionsOf<Layout> & string;

/** The page itself when the controller has it, else the pages that it has. */
export type KnownPage<Layout, Name, Page extends string> =
    IsAny<Layout> extends true
        ? Page
        : IsComputed<Page> extends true
          ? Page
          : Name extends keyof PagesOf<Layout>
            ? Page extends PagesOf<Layout>[Name]
                ? Page
                : PagesOf<Layout>[Name] & string
            : never;
