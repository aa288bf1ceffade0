using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Kit;

/// <summary>Plain white signs for keys, in a box of 60 x 60 round (0,0). Each is one outline, so it reads at 20 px.</summary>
internal static class Signs
{
    public const string Plus = "M-7,-26 L7,-26 L7,-7 L26,-7 L26,7 L7,7 L7,26 L-7,26 L-7,7 L-26,7 L-26,-7 L-7,-7Z";
    public const string Tick = "M-26,0 L-17,-9 L-6,2 L18,-21 L27,-12 L-6,20Z";

    /// <summary>Names and outlines; add a line and there is a new sign.</summary>
    public static readonly (string Name, string Outline)[] All =
    [
        ("plus", Plus),
        ("minus", "M-26,-7 L26,-7 L26,7 L-26,7Z"),
        ("tick", Tick),
        ("close", "M-22,-13 L-13,-22 L0,-9 L13,-22 L22,-13 L9,0 L22,13 L13,22 L0,9 L-13,22 L-22,13 L-9,0Z"),
        ("back", "M-26,0 L2,-26 L2,-10 L26,-10 L26,10 L2,10 L2,26Z"),
        ("next", "M26,0 L-2,-26 L-2,-10 L-26,-10 L-26,10 L-2,10 L-2,26Z"),
        ("up", "M0,-26 L26,2 L10,2 L10,26 L-10,26 L-10,2 L-26,2Z"),
        ("down", "M0,26 L26,-2 L10,-2 L10,-26 L-10,-26 L-10,-2 L-26,-2Z"),
        ("left", "M-15,0 L9,-25 L17,-17 L1,0 L17,17 L9,25Z"),
        ("right", "M15,0 L-9,-25 L-17,-17 L-1,0 L-17,17 L-9,25Z"),
        ("pause", "M-20,-24 L-7,-24 L-7,24 L-20,24Z M7,-24 L20,-24 L20,24 L7,24Z"),
        ("leave", "M-27,-23 L-5,-29 L-5,29 L-27,23Z M-14,-4 L-9,-4 L-9,4 L-14,4Z M1,-6 L11,-6 L11,-17 L29,0 L11,17 L11,6 L1,6Z"),
        ("play", "M-16,-25 L24,0 L-16,25Z"),
        ("fast", "M-26,-21 L0,0 L-26,21Z M0,-21 L26,0 L0,21Z"),
        ("stop", "M-20,-20 L20,-20 L20,20 L-20,20Z"),
        ("home", "M0,-26 L28,0 L20,0 L20,24 L6,24 L6,8 L-6,8 L-6,24 L-20,24 L-20,0 L-28,0Z"),
        ("menu", "M-24,-23 L24,-23 L24,-15 L-24,-15Z M-24,-4 L24,-4 L24,4 L-24,4Z M-24,15 L24,15 L24,23 L-24,23Z"),
        ("sort", "M-28,-22 L10,-22 L10,-13 L-28,-13Z M-28,-3 L2,-3 L2,6 L-28,6Z M-28,16 L-8,16 L-8,25 L-28,25Z M14,-4 L22,-4 L22,10 L31,10 L18,27 L5,10 L14,10Z"),
        ("filter", "M-26,-23 L26,-23 L26,-16 L7,5 L7,24 L-7,17 L-7,5 L-26,-16Z"),
        ("info", "M-6,-7 L6,-7 L6,27 L-6,27Z M-7,-28 L7,-28 L7,-16 L-7,-16Z"),
        ("question", "M-17,-9 C-18,-34 18,-34 18,-10 C18,2 7,2 7,12 L-6,12 C-6,-2 5,-2 5,-10 C5,-17 -5,-17 -5,-9Z M-7,17 L7,17 L7,28 L-7,28Z"),
        ("alert", "M-7,-27 L7,-27 L5,9 L-5,9Z M-7,14 L7,14 L7,27 L-7,27Z"),
        ("refresh", "M-24,2 C-24,-30 10,-32 18,-14 L25,-20 L27,4 L4,1 L10,-6 C4,-17 -12,-14 -12,2Z M24,6 C20,32 -10,34 -18,18 L-24,24 L-27,6 L-9,7 L-8,10 C-2,19 10,17 12,6Z"),
        ("search", "M-6,-27 C28,-27 28,14 2,15 L-1,15 L-3,15 C-35,13 -34,-27 -6,-27Z M-6,-16 C-20,-16 -20,4 -6,4 C8,4 8,-16 -6,-16Z M8,10 L15,3 L28,17 L20,25Z"),
        ("lock", "M-19,-4 L-15,-4 L-15,-11 C-15,-31 15,-31 15,-11 L15,-4 L19,-4 L19,25 L-19,25Z M-7,-4 L7,-4 L7,-11 C7,-20 -7,-20 -7,-11Z"),
        ("edit", "M-24,24 L-21,10 L10,-21 L21,-10 L-10,21Z M13,-24 L18,-28 L28,-18 L24,-13Z"),
        ("send", "M-27,-22 L28,0 L-27,22 L-19,4 L6,0 L-19,-4Z"),
        ("copy", "M-24,-12 L-12,-12 L-12,14 L10,14 L10,26 L-24,26Z M-8,-26 L24,-26 L24,10 L-8,10Z"),
        ("trash", "M-22,-20 L-9,-20 L-7,-26 L7,-26 L9,-20 L22,-20 L22,-12 L-22,-12Z M-18,-8 L18,-8 L15,26 L-15,26Z"),
        ("swap", "M-27,-11 L-11,-26 L-11,-17 L25,-17 L25,-6 L-11,-6 L-11,3Z M27,12 L11,-2 L11,7 L-25,7 L-25,18 L11,18 L11,27Z"),
        ("sound", "M-26,-9 L-14,-9 L2,-24 L2,24 L-14,9 L-26,9Z M8,-12 C18,-6 18,6 8,12Z M14,-22 C34,-12 34,12 14,22 L11,16 C25,9 25,-9 11,-16Z"),
        ("mute", "M-26,-9 L-14,-9 L2,-24 L2,24 L-14,9 L-26,9Z M8,-8 L13,-12 L18,-6 L23,-12 L28,-8 L22,0 L28,8 L23,12 L18,6 L13,12 L8,8 L14,0Z"),
        ("auto", "M-24,-3 C-22,-32 20,-32 24,-6 L30,-6 L18,10 L7,-6 L13,-6 C8,-18 -11,-18 -13,-3Z M-13,12 L-3,12 L2,27 L-8,27Z M-13,12 L-8,12 L-13,27 L-22,27Z"),
        ("repeat", "M-26,4 L-26,-6 C-26,-14 -20,-18 -14,-18 L8,-18 L8,-27 L25,-12 L8,2 L8,-7 L-12,-7 C-15,-7 -15,-6 -15,-4 L-15,4Z M26,-2 L26,8 C26,16 20,20 14,20 L-8,20 L-8,28 L-25,14 L-8,0 L-8,9 L12,9 C15,9 15,8 15,6 L15,-2Z"),
        ("zoom", "M-26,-26 L-6,-26 L-12,-20 L-3,-11 L-11,-3 L-20,-12 L-26,-6Z M26,26 L6,26 L12,20 L3,11 L11,3 L20,12 L26,6Z M26,-26 L26,-6 L20,-12 L11,-3 L3,-11 L12,-20 L6,-26Z M-26,26 L-26,6 L-20,12 L-11,3 L-3,11 L-12,20 L-6,26Z"),
        ("link", "M-27,0 C-27,-18 -14,-17 -2,-17 L-2,-8 C-12,-8 -18,-9 -18,0 C-18,9 -12,8 -2,8 L-2,17 C-14,17 -27,18 -27,0Z M27,0 C27,-18 14,-17 2,-17 L2,-8 C12,-8 18,-9 18,0 C18,9 12,8 2,8 L2,17 C14,17 27,18 27,0Z M-10,-4 L10,-4 L10,4 L-10,4Z"),
    ];

    /// <summary>White on a short shadow in the dark step of whatever it lies on. There is no closed rim, so that the game can tint it.</summary>
    public static void Draw(SKCanvas c, string outline, SKColor shadow)
    {
        using var sign = Shape.Svg(outline);
        sign.FillType = SKPathFillType.EvenOdd;
        c.At(0, 3.4f, 1, () => c.Rim(sign, shadow, 3.4f, .8f));
        c.Rim(sign, shadow.WithAlpha((byte)(shadow.Alpha * .45f)), 4);
        c.Rim(sign, SKColors.White, 2.5f);
        c.Flat(sign, SKColors.White);
    }
}
