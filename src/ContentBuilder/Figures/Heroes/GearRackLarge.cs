using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;

namespace ContentBuilder.Figures.Heroes;

/// <summary>Things that a hero holds on the large picture too, by the same painter: so both are plainly one person.</summary>
internal static class GearRackLarge
{
    public static void Draw(SKCanvas c, Gear gear)
    {
        var (paint, size) = Find(gear);
        c.At(0, 0, size, () => Studio.Bold(1.15f / size, () => paint(c)));
    }

    private static (Action<SKCanvas> Paint, float Size) Find(Gear gear) => gear switch
    {
        Gear.Popper => (Popcorn.Popper, .54f),
        Gear.PopcornBag => (Popcorn.Bag, .62f),
        Gear.Drumstick => (Drums.Stick, .7f),
        Gear.Drum => (Drums.Drum, .6f),
        Gear.Cone => (Snow.Cone, .54f),
        Gear.Lens => (Beacons.Lens, .56f),
        Gear.Brush => (Paints.Brush, .54f),
        Gear.Palette => (Paints.Board, .52f),
        Gear.Wool => (Wool.Shot, .6f),
        Gear.Pillow => (Pillows.Pillow, .6f),
        Gear.Bell => (Bells.Hand, .58f),
        _ => throw new ArgumentOutOfRangeException(nameof(gear), gear, "Nobody paints it."),
    };
}
