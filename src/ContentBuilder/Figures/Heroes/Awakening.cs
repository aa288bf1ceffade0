using ContentBuilder.Art;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;

namespace ContentBuilder.Figures.Heroes;

/// <summary>What changes when a hero awakens, beside the gold that all of them get: a greater weapon and a crest, a glory, richer cloth, a cape, perhaps the hat's colour.</summary>
internal sealed record Awakening(string Name, Regalia Regalia, Glory Glory, string Cloth, string? Cape, string? HatColor = null)
{
    private const string Gold = "#FFD24A";

    private static readonly Awakening[] Changes =
    [
        new("Pip", new(Crests.FlameCirclet, Blades.FlameSword, .78f), Glory.Wings, "#E0263F", "#FFF4E0"),
        new("Marla", new(Crests.StarOrbit, Treasures.SkyStaff(96, 104), .62f), Glory.Stars, "#2F48C8", "#FF8FC0", "#2F48C8"),
        new("Bram", new(static c => c.At(0, -4, .92f, () => Crests.ThunderHelm(c)), Treasures.ThunderHammer, .56f) { IsHat = true }, Glory.Sun, "#D8402F", "#C82A48", "#FFE08A"),
        new("Fern", new(Crests.BlossomTwigs, static c => c.At(10, -70, 1, () => Marvels.BloomCan(c)), .56f) { IsUnderHat = true }, Glory.Petals, "#1FA870", "#FF9CC4"),
        new("Nyx", new(Crests.ThiefsMoon, Treasures.MoonSickle, .64f), Glory.Stars, "#43288E", "#F0509A"),
        new("Otto", new(Crests.Propeller, Marvels.Rocket, .54f), Glory.Wings, "#C82A48", "#2F8FE8"),
        new("Sela", new(Crests.HelmWings, Treasures.WingedLance(96, 92), .62f), Glory.Wings, "#2450D0", "#2F6FE8", "#FFFFFF"),
        new("Toby", new(Crests.Antlers, StrungBow, .54f), Glory.Petals, "#178F5E", "#E8434A", "#178F5E"),
        new("Rosa", new(Crests.BerryCrown, static c => c.At(18, 0, 1, () => Marvels.TowerCake(c)), .56f), Glory.Petals, "#E82F62", "#B02458"),
        new("Leo", new(Crests.SunCrown, Blades.SunSword, .66f) { IsHat = true }, Glory.Sun, "#FFF6E4", "#7A2FD0"),
        new("Luna", new(static c => c.At(0, -8, .8f, () => Crests.FullMoon(c)), Marvels.MoonScepter, .58f) { IsHat = true }, Glory.Stars, "#4A2FB8", "#E7C8FF"),
        new("Finn", new(Crests.Bicorne, Treasures.WaveSabre, .6f) { IsHat = true }, Glory.Wings, "#FFFFFF", "#D82A48", "#2446B8"),
        new("Hazel", new(Crests.Owl, Marvels.PhoenixQuill, .5f), Glory.Stars, "#B82A58", "#3A48B8", "#B82A58"),
        new("Viola", new(Crests.Plumes, static c => c.At(0, 0, 1, () => Marvels.SunLyre(c), 24), .58f), Glory.Wings, "#7A24C8", "#F0509A", "#7A24C8"),
        new("Juno", new(Crests.FirePlume, Treasures.TwinAxe, .54f) { IsUnderHat = true }, Glory.Sun, "#B81840", "#FF9A2E", Gold),
        new("Clover", new(Crests.PeacockFan, Marvels.FateCards, .52f) { IsUnderHat = true }, Glory.Petals, "#0F8060", "#7A2FD0", "#FFF6E4"),
        new("Bolt", new(Crests.Coils, Treasures.StormMace, .58f), Glory.Sun, "#2F6FE8", "#E8434A", "#2FB0FF"),
        new("Mina", new(Crests.RoseHat, Treasures.RoseRapier, .52f), Glory.Wings, "#FFF4FA", "#7A24C8", "#FFF4FA"),
        new("Coral", new(Crests.Reef, Treasures.TideTrident(96, 84), .6f) { IsHat = true }, Glory.Sun, "#3F6FF0", "#FF8FC0"),
        new("Barley", new(Crests.HarvestWreath, Treasures.HarvestFork(96, 92), .6f), Glory.Petals, "#E8434A", "#1F9A58"),
        new("Wick", new(Crests.CandleRing, static c => c.At(30, 10, 1, () => Marvels.HeartFlame(c)), .52f), Glory.Wings, "#9A5CF0", null),
        new("Poppy", new(Popcorn.Premiere, Popcorn.GrandPopper, .54f) { IsHat = true }, Glory.Stars, "#7A2FD0", "#E8303F"),
        new("Rollo", new(Drums.GrandShako, Drums.Mace, .56f) { IsHat = true }, Glory.Sun, "#E8434A", "#3F74D8"),
        new("Flurry", new(Snow.Icicles, Snow.GrandCone, .54f) { IsHat = true }, Glory.Stars, "#F6FBFF", "#3F8CF0", "#E8434A"),
        new("Ray", new(Beacons.GrandLamp, Beacons.GrandLens, .56f) { IsHat = true }, Glory.Sun, "#FFFDF4", "#2F8FE8"),
        new("Pastel", new(Paints.Laurel, Paints.RainbowBrush, .54f) { IsHat = true }, Glory.Petals, "#2FA8D8", "#7A2FD0"),
        new("Dozer", new(Pillows.Headdress, Pillows.GrandPillow, .6f) { IsHat = true }, Glory.Wings, "#2F8FE8", "#C82A48"),
        new("Belle", new(Bells.Carillon, Bells.Grand, .58f) { IsHat = true }, Glory.Wings, "#FFFFFF", "#3F6FF0"),
    ];

    /// <summary>All heroes who can awaken, as they look then.</summary>
    public static IEnumerable<Hero> All => Changes.Select(static change => change.Dress(Roster.All.Single(hero => hero.Name == change.Name)));

    private Hero Dress(Hero hero) => hero with
    {
        Glory = Glory,
        Regalia = Regalia,
        Frame = hero.Frame with { High = hero.Frame.High * 1.06f },
        Hat = Regalia.IsHat ? Hat.None : hero.Hat,
        Cloth = Cloth,
        Trim = hero.Suit is Suit.Sailor or Suit.Dungarees or Suit.Tub ? hero.Trim : Gold,
        Cape = Cape,
        HatColor = HatColor ?? hero.HatColor,
        Boots = Gold,
    };

    private static void StrungBow(SKCanvas c)
    {
        c.Line("M-42,-174 L-42,174", SKColors.White, 5);
        Treasures.LeafBow(c);
    }

    /// <summary>Those who are dressed here and are not in the roster.</summary>
    public static IEnumerable<string> Strangers => Changes.Select(static change => change.Name).Except(Roster.All.Select(static hero => hero.Name));
}
