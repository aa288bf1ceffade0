using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Icons;

/// <summary>How precious a piece of equipment looks: home-made, from the smith, or from a legend.</summary>
internal sealed record GearWorth(string Ending, Tone Metal, Tone Trim, Tone Grip)
{
    private static readonly Tone Oak = Tone.Of("#CF9457"), Rope = Tone.Of("#E3C48A");

    public static readonly GearWorth Plain = new("_plain", Oak, Rope, Tone.Of("#8A5636"));
    public static readonly GearWorth Fine = new("", Palette.Steel, Palette.Gold, Tone.Of("#B8743E"));
    public static readonly GearWorth Royal = new("_royal", Palette.Gold with { Light = SKColors.White, Base = SKColor.Parse("#FFE27A") }, Palette.Gold, Tone.Of("#7A4AC8"));

    public static readonly GearWorth[] All = [Plain, Fine, Royal];

    public bool IsPlain => this == Plain;
    public bool IsRoyal => this == Royal;

    /// <summary>Undyed, as long as it is home-made.</summary>
    public Tone Dyed(Tone cloth) => IsPlain ? Tone.Of("#D9B98A") : cloth;

    /// <summary>What a legend has round it.</summary>
    public void Shine(SKCanvas c, Action<SKCanvas> paint)
    {
        if (!IsRoyal)
        {
            paint(c);
            return;
        }
        c.Halo(0, 0, 55, Palette.Yellow.Light, 1);
        for (int i = 0; i < 8; i++) c.At(0, 0, 1, () => c.Flat(Shape.Round(1, (0, 0), (-6, -51), (6, -51)), SKColors.White.Fade(.55f), 1.5f), (i * 45) + 20);
        c.At(0, 0, .96f, () => paint(c));
        MoneyIcons.Sparkle(c, -36, -34, 11);
        MoneyIcons.Sparkle(c, 39, 26, 9);
    }

    /// <summary>A pair of golden wings that spread from (0, 0).</summary>
    public static void Wings(SKCanvas c, float x, float y, float size, float turn = 0)
    {
        foreach (bool flip in new[] { false, true })
            c.At(x, y, size, () => c.Toy(Shape.Svg("M4,6 C8,-10 22,-20 38,-20 C36,-13 38,-9 35,-4 C33,0 33,3 29,6 C25,11 14,14 4,12Z"), Palette.Gold, 4.4f / size, 5), flip ? -turn : turn, flip);
    }
}
