using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Things;

/// <summary>Clothes that more than one hero wears. They fit every body and bend with it.</summary>
internal static class Wardrobe
{
    private const string Torso = "C-28,6 -42,8 -50,18 C-54,32 -46,52 -42,68 C-38,84 -35,96 -35,108";
    private const string TorsoBack = "C35,96 38,84 42,68 C46,52 54,32 50,18 C42,8 28,6 18,-8Z";

    /// <summary>From neck to hips.</summary>
    public static Action<Stage> Shirt(string color, string? hem = null) => Drape.Worn("shirt", Stuff.Cloth, color, $"M-18,-8 {Torso} C-38,132 -44,150 -47,178 C-30,196 30,196 47,178 C44,150 38,132 35,108 {TorsoBack}", [[-24, 70, -18, 92, -22, 106], [26, 66, 18, 90, 22, 106]], hem);

    /// <summary>From neck to waist, for skirts.</summary>
    public static Action<Stage> Bodice(string color, string? hem = null) => Drape.Worn("bodice", Stuff.Cloth, color, $"M-18,-8 {Torso} C-20,118 20,118 35,108 {TorsoBack}", [[-24, 60, -20, 84, -24, 104], [24, 58, 20, 84, 24, 104]], hem);

    /// <summary>Open in front, over a shirt.</summary>
    public static Action<Stage> Vest(string color, string hem) => Drape.Worn("vest", Stuff.Cloth, color,
        "M-20,-4 C-30,8 -40,10 -46,20 C-50,36 -46,54 -43,68 C-39,84 -37,96 -36,108 C-38,126 -42,142 -44,156 L-10,166 L-4,60 L6,60 L10,166 L44,156 C42,142 38,126 36,108 C37,96 39,84 43,68 C46,54 50,36 46,20 C40,10 30,8 20,-4 L2,52Z", [[-26, 90, -24, 120, -30, 154], [28, 88, 26, 120, 32, 152]], hem);

    /// <summary>The jacket of ushers and drummers: a facing with two rows of buttons, and a stiff collar.</summary>
    public static Action<Stage> Livery(string color, string facing) => s =>
    {
        Shirt(color)(s);
        Drape.Worn("facing", Stuff.Cloth, facing, "M-25,14 C-28,40 -24,76 -20,106 L20,106 C24,76 28,40 25,14 C12,24 -12,24 -25,14Z")(s);
        for (int i = 0; i < 4; i++)
            foreach (int side in new[] { -1, 1 }) Badge(FormattableString.Invariant($"button{i}{(side < 0 ? "l" : "r")}"), "chest", side * (17 - i), 34 + (i * 19), static c => c.Metal(Shape.Oval(0, 0, 5, 5), Palette.Gold, 1.5f))(s);
        Drape.Worn("stand", Stuff.Cloth, "#FFCB3C", "M-22,-12 C-28,-2 -29,8 -28,16 C-12,26 12,26 28,16 C29,8 28,-2 22,-12 C10,-2 -10,-2 -22,-12Z")(s);
        Belt("#FFFFFF")(s);
    };

    public static Action<Stage> Scarf(string color) => Drape.Worn("scarf", Stuff.Cloth, color, "M-26,-12 C-44,0 -46,18 -36,26 C-14,38 14,38 36,26 C46,18 44,0 26,-12 C12,2 -12,2 -26,-12Z", [[-30, 6, -10, 18, 16, 20], [30, 2, 14, 12, -4, 14]]);

    public static Action<Stage> Breastplate(string metal) => Drape.Worn("plate", Stuff.Metal, metal, "M-36,10 C-47,28 -47,54 -43,70 C-39,88 -34,94 -33,106 C-12,114 12,114 33,106 C34,94 39,88 43,70 C47,54 47,28 36,10 C22,24 -22,24 -36,10Z");

    /// <summary>Three rows of plates over the hips.</summary>
    public static Action<Stage> Faulds(string metal) => s => s.Add("faulds", "body", c =>
    {
        foreach (int low in new[] { 32, 16, 0 })
            foreach (int side in new[] { -1, 1 })
                Drape.OnBody(c, s.Body, Stuff.Metal, Tone.Of(metal), FormattableString.Invariant($"M{side * 4},{112 + low} C{side * 20},{112 + low} {side * 34},{108 + low} {side * (39 + (low * .3f))},{104 + low} L{side * (47 + (low * .35f))},{128 + low} C{side * 36},{138 + low} {side * 20},{142 + low} {side * 8},{140 + low}Z"));
    });

    public static Action<Stage> Belt(string leather, Action<SKCanvas>? buckle = null) => s =>
    {
        Drape.Worn("belt", Stuff.Cloth, leather, "M-37,102 C-12,114 12,114 37,102 L39,118 C12,130 -12,130 -39,118Z")(s);
        Badge("buckle", "body", 0, 116, buckle ?? (static c => c.Metal(Shape.Box(-11, -10, 22, 20, 5), Palette.Gold)))(s);
    };

    /// <summary>A thing at a place of the body: a brooch, a buckle, a locket.</summary>
    /// <param name="slot">Its name.</param>
    /// <param name="joint">"chest" or "body".</param>
    /// <param name="x">Where, on the upright body.</param>
    /// <param name="y">Where, on the upright body.</param>
    /// <param name="paint">Its painter, round (0, 0).</param>
    public static Action<Stage> Badge(string slot, string joint, float x, float y, Action<SKCanvas> paint) => s => s.Add(slot, joint, c => c.At(s.Body.At(x, y).X, s.Body.At(x, y).Y, 1, () => paint(c)));
}
