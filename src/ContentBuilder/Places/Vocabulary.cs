namespace ContentBuilder.Places;

/// <summary>
/// All words that a place can use. Whoever needs another writes a painter and adds its word here. A word leads to its painter alone
/// (<see cref="CodeReach"/>), so that a new one paints no old place anew.
/// </summary>
internal static class Vocabulary
{
    /// <summary>They lie across the picture, and their numbers are their own.</summary>
    private static readonly Dictionary<string, Action<Easel, Phrase>> Lands = new()
    {
        ["hills"] = Relief.Hills,
        ["peaks"] = Relief.Peaks,
        ["forest"] = Relief.Forest,
        ["sea"] = Relief.Sea,
        ["cloud"] = Relief.Cloud,
        ["mist"] = Relief.Mist,
        ["shade"] = Relief.Shade,
        ["shine"] = Relief.Shine,
        ["mound"] = Relief.Mound,
        ["grass"] = Floors.Grass,
        ["clearing"] = Floors.Clearing,
        ["paving"] = Floors.Paving,
        ["wall"] = Indoors.Wall,
        ["window"] = Indoors.Window,
        ["shaft"] = Indoors.Shaft,
        ["beams"] = Indoors.Beams,
        ["rug"] = Indoors.Rug,
        ["stage"] = Floors.Stage,
        ["stands"] = Indoors.Stands,
        ["town"] = Indoors.Town,
        ["path"] = Floors.Path,
        ["track"] = Floors.Track,
        ["rails"] = Floors.Rails,
        ["tiles"] = Floors.Tiles,
        ["trunks"] = Relief.Trunks,
        ["canopy"] = Relief.Canopy,
        ["pool"] = Relief.Lamplight,
        ["vault"] = Relief.Vault,
        ["bay"] = Country.Bay,
        ["isle"] = Country.Isle,
        ["land"] = Country.Ground,
        ["field"] = Country.Field,
        ["cliff"] = Country.Cliff,
        ["river"] = Country.River,
        ["lake"] = Country.Lake,
        ["road"] = Road.Paint,
    };

    /// <summary>They stand at X Y SIZE, and "flip" turns them round.</summary>
    private static readonly Dictionary<string, Thing> Things = new()
    {
        ["oak"] = new(Trees.Oak, 66, 170),
        ["birch"] = new(Trees.Birch, 44, 180),
        ["poplar"] = new(Trees.Poplar, 30, 190),
        ["willow"] = new(Trees.Willow, 74, 165),
        ["blossom"] = new(Trees.Blossom, 66, 160),
        ["pine"] = new(Trees.Pine, 52, 185),
        ["palm"] = new(Trees.Palm, 70, 210),
        ["bare"] = new(Trees.Bare, 60, 170),
        ["mushroom"] = new(Trees.Mushroom, 70, 156),
        ["bush"] = new(Plants.Bush, 50, 54),
        ["tuft"] = new(Plants.Tuft, 18, 26),
        ["fern"] = new(Plants.Fern, 44, 50),
        ["flowers"] = new(Plants.Flowers, 26, 32),
        ["clover"] = new(Plants.Clover, 40, 100),
        ["glowcap"] = new(Plants.Glowcap, 34, 48),
        ["crystal"] = new(Plants.Crystal, 44, 104),
        ["boulder"] = new(Rocks.Boulder, 42, 50),
        ["rocks"] = new(Rocks.Pile, 62, 66),
        ["pillar"] = new(Rocks.Pillar, 70, 190),
        ["arch"] = new(Rocks.Arch, 108, 156),
        ["lamp"] = new(Works.Lamp, 18, 126),
        ["thing"] = new(Works.Thing, 40, 70),
        ["fence"] = new(Works.Fence, 66, 48),
        ["sign"] = new(Works.Sign, 40, 76),
        ["barrels"] = new(Works.Barrels, 50, 50),
        ["crates"] = new(Works.Crates, 50, 84),
        ["banner"] = new(Works.Banner, 30, 172),
        ["cart"] = new(Works.Cart, 50, 80),
        ["pot"] = new(Works.Pot, 84, 150),
        ["cogs"] = new(Works.Cogs, 76, 124),
        ["tent"] = new(Works.Tent, 88, 130),
        ["boat"] = new(Works.Boat, 84, 158),
        ["bollards"] = new(Works.Bollards, 74, 60),
        ["candles"] = new(Furniture.Candles, 50, 70),
        ["kegs"] = new(Furniture.Kegs, 150, 200),
        ["bottles"] = new(Furniture.Bottles, 0, 80),
        ["goods"] = new(Furniture.Goods, 0, 80),
        ["notes"] = new(Furniture.Notes, 0, 220),
        ["books"] = new(Furniture.Books, 110, 520),
        ["hearth"] = new(Furniture.Hearth, 170, 620),
        ["hanging"] = new(Furniture.Hanging, 0, 60),
        ["chandelier"] = new(Furniture.Chandelier, 0, 90),
        ["drape"] = new(Furniture.Drape, 0, 0),
        ["column"] = new(Furniture.Column, 74, 720),
        ["potted"] = new(Furniture.Potted, 90, 200),
        ["furnace"] = new(Furniture.Furnace, 180, 760),
        ["anvil"] = new(Furniture.Anvil, 90, 170),
        ["chest"] = new(Furniture.Chest, 70, 110),
        ["globe"] = new(Furniture.Globe, 70, 210),
        ["ladder"] = new(Furniture.Ladder, 44, 540),
        ["cottage"] = new(Dwellings.Cottage, 90, 170),
        ["windmill"] = new(Dwellings.Windmill, 100, 300),
        ["watermill"] = new(Dwellings.Watermill, 130, 170),
        ["lighthouse"] = new(Dwellings.Lighthouse, 50, 322),
        ["headframe"] = new(Dwellings.Headframe, 76, 262),
        ["hollow"] = new(Dwellings.Hollow, 150, 340),
        ["tall"] = new(Dwellings.Tall, 84, 220),
        ["chimney"] = new(Dwellings.Chimney, 48, 190),
        ["dormer"] = new(Dwellings.Dormer, 74, 164),
        ["igloo"] = new(Dwellings.Igloo, 84, 100),
        ["castle"] = new(Dwellings.Castle, 150, 320),
        ["tower"] = new(Dwellings.Tower, 70, 400),
        ["market"] = new(Dwellings.Market, 120, 160),
        ["mothtent"] = new(Dwellings.MothTent, 118, 200),
        ["quarry"] = new(Lairs.Quarry, 150, 290),
        ["theatre"] = new(Lairs.Theatre, 150, 230),
        ["clockgate"] = new(Lairs.Clockgate, 170, 240),
        ["wreck"] = new(Lairs.Wreck, 170, 250),
        ["yawn"] = new(Lairs.Yawn, 170, 250),
        ["nightcap"] = new(Lairs.Nightcap, 130, 300),
        ["balloon"] = new(Dwellings.Balloon, 64, 178),
        ["lantern"] = new(Dwellings.Lantern, 60, 420),
        ["mushrooms"] = new(Waymarks.MushroomRing, 76, 60),
        ["daisies"] = new(Waymarks.DaisyRise, 76, 44),
        ["rubble"] = new(Waymarks.TumbledWall, 76, 90),
        ["acorns"] = new(Waymarks.AcornOak, 60, 130),
        ["upset"] = new(Waymarks.UpsetCart, 80, 70),
        ["sleeper"] = new(Waymarks.SleepyRock, 60, 104),
        ["thistles"] = new(Waymarks.Thistles, 52, 76),
        ["butterflies"] = new(Waymarks.Butterflies, 60, 76),
        ["haystacks"] = new(Waymarks.Haystacks, 58, 64),
        ["woodyard"] = new(Waymarks.Woodyard, 62, 62),
        ["ducks"] = new(Waymarks.Ducks, 0, 40),
        ["paddock"] = new(Waymarks.Paddock, 44, 50),
        ["scarecrow"] = new(Waymarks.Scarecrow, 40, 98),
        ["slide"] = new(Waymarks.SlidingRocks, 56, 76),
        ["figure"] = new(Actors.Figure, 50, 220),
        ["guise"] = new(Actors.Guise, 50, 160),
        ["glim"] = new(Actors.Glim, 0, 100),
        ["wheel"] = new(Actors.Wheel, 0, 100),
        ["sheep"] = new(Actors.Sheep, 0, 80),
    };

    public static IEnumerable<string> All => Lands.Keys.Concat(Things.Keys);

    public static Action<Easel, Phrase>? Land(string word) => Lands.GetValueOrDefault(word);

    public static Thing? Thing(string word) => Things.GetValueOrDefault(word);

    /// <summary>The painters that a word of a place could mean.</summary>
    public static IEnumerable<object> Called(string word)
    {
        if (Land(word) is { } land) yield return land;
        if (Thing(word) is { } thing) yield return thing;
    }
}
