using ContentBuilder.Art;
using ContentBuilder.Figures.Heroes;
using ContentBuilder.Figures.Puppets;
using ContentBuilder.Kit;

namespace ContentBuilder.Figures.Market;

/// <summary>Who walks along Thimble Lane: townsfolk, and heroes who have left their weapons at home.</summary>
internal static class Customers
{
    private static readonly Stance Strolling = new(18, 10, 0, -18, -8);

    private static readonly Hero[] Townsfolk =
    [
        new(0, "Baker", Element.Yellow, Role.Supporter)
        {
            Frame = Frame.Stout, Skull = Skull.Broad, Eye = EyeKind.Kind, Eyes = "#7A4A2A", Hair = "#A8602C", Cut = Cut.Curly, Beard = Beard.Walrus, Mood = Mood.Calm,
            Hat = Hat.Toque, HatColor = "#FFFDF2", Suit = Suit.Apron, Cloth = "#FF9A4A", Trim = "#FFF6E4", Sleeve = Sleeve.Short, Pace = .85f, Idle = "idle_proud",
        },
        new(0, "Granny", Element.Purple, Role.Supporter)
        {
            Frame = Frame.Round, Skull = Skull.Soft, Eye = EyeKind.Kind, Eyewear = Eyewear.Glasses, Hair = "#DCD8F0", Cut = Cut.Parted, Tail = Tail.Buns, Mood = Mood.Sly,
            Suit = Suit.Frills, Cloth = "#A868D8", Trim = "#FFE4F2", Shoe = Shoe.Slipper, Pace = .8f, Idle = "idle_sway",
        },
        new(0, "Postie", Element.Blue, Role.Supporter)
        {
            Frame = Frame.Slim, Skin = "#B87A52", Skull = Skull.Heart, Lashes = true, Eyes = "#7A4A2A", Hair = "#54304A", Cut = Cut.Swept, Tail = Tail.Pony,
            Hat = Hat.FlatCap, HatColor = "#3F7BF0", Suit = Suit.Uniform, Cloth = "#4B8DF5", Trim = "#FFD02E", Pace = 1.15f, Idle = "idle_bounce",
        },
        new(0, "Miner", Element.Yellow, Role.Supporter)
        {
            Frame = Frame.Strong, Skin = "#F0B890", Skull = Skull.Square, Eye = EyeKind.Bead, Eyes = "#5A3A2A", Hair = "#5E4458", Cut = Cut.Slick, Beard = Beard.Tuft, Mood = Mood.Brave,
            Hat = Hat.Goggles, HatColor = "#C9702C", Suit = Suit.Dungarees, Cloth = "#6B7DB0", Trim = "#FFCB3C", Gloves = "#8A5636", Shoe = Shoe.Welly,
        },
        new(0, "Twin", Element.Red, Role.Supporter)
        {
            Frame = Frame.Small, Eye = EyeKind.Wide, Lashes = true, Freckles = true, Eyes = "#2FA36B", Hair = "#FFC94A", Cut = Cut.Fringe, Tail = Tail.Braids, Mood = Mood.Merry,
            Suit = Suit.Sailor, Cloth = "#FF7FA8", Trim = "#FFFDF2", Legs = null, Socks = "#FFFDF2", Pace = 1.1f, Idle = "idle_shy",
        },
        new(0, "Mayor", Element.Red, Role.Supporter)
        {
            Frame = Frame.Stout, Skull = Skull.Round, Eye = EyeKind.Bead, Eyes = "#5A3A2A", Hair = "#E4E0EC", Cut = Cut.Waves, Beard = Beard.Walrus, Mood = Mood.Merry,
            Hat = Hat.TopHat, HatColor = "#8A3B7A", Suit = Suit.Coat, Cloth = "#A83B6E", Trim = "#FFCB3C", Cape = "#E02A4B", Gloves = "#FFFDF2", Idle = "idle_proud",
        },
    ];

    private static readonly int[] VisitingHeroes = [1, 4, 5, 6, 8, 9, 11, 12, 13, 14, 16, 17, 18, 19, 20, 21, 22, 24];

    public static readonly Hero[] All =
    [
        .. Townsfolk.Concat(Roster.All.Where(static hero => VisitingHeroes.Contains(hero.Number)))
            .Select(static person => person with { Name = person.Name.ToLowerInvariant(), Stance = Strolling, Hand = Gear.None, Off = Gear.None }),
    ];

    public static IEnumerable<Figure> Figures => All.Select(static person =>
        new Figure($"FleaMarket/Spine/Customer/{person.Name}/minimi_{person.Name}_SkeletonData", person.ToString(), () => Build(person)) { Density = 1.5f, Color = person.Element });

    private static Puppet Build(Hero person)
    {
        Puppet puppet = HeroRig.Build(person);
        puppet.Moves.Clear();
        puppet.Moves["idle"] = person.Idle;
        foreach (string animation in new[] { "walk", "talk", "wait_special", "solicit", "bored", "drowse", "exhausted", "commission" })
            puppet.Moves[animation] = "market_" + animation;
        return puppet;
    }
}
