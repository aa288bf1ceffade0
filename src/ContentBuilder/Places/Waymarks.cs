using ContentBuilder.Scenes;

namespace ContentBuilder.Places;

/// <summary>What the stages of Clover Meadow are named after: the same things stand on its map, so that a player knows on the field where he is.</summary>
internal static class Waymarks
{
    public static void MushroomRing(Easel e) => Sights.MushroomRing(e.Canvas);
    public static void DaisyRise(Easel e) => Sights.DaisyRise(e.Canvas);
    public static void TumbledWall(Easel e) => Sights.TumbledWall(e.Canvas);
    public static void AcornOak(Easel e) => Sights.Oak(e.Canvas);
    public static void UpsetCart(Easel e) => Sights.UpsetCart(e.Canvas);
    public static void SleepyRock(Easel e) => Sights.SleepyRock(e.Canvas);
    public static void Thistles(Easel e) => Sights.Thistles(e.Canvas);
    public static void Butterflies(Easel e) => Sights.Butterflies(e.Canvas);
    public static void Haystacks(Easel e) => Sights.Haystacks(e.Canvas);
    public static void Woodyard(Easel e) => Sights.Woodyard(e.Canvas);
    public static void Ducks(Easel e) => Sights.Ducks(e.Canvas);
    public static void Paddock(Easel e) => Sights.Paddock(e.Canvas);
    public static void Scarecrow(Easel e) => Sights.Scarecrow(e.Canvas);
    public static void SlidingRocks(Easel e) => Sights.Rocks(e.Canvas);
}
