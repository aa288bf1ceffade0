using ContentBuilder.Art;
using ContentBuilder.Figures.Heroes;
using ContentBuilder.Figures.Puppets;
using ContentBuilder.Kit;

namespace ContentBuilder.Figures.Town;

/// <summary>Who stands behind the town's counters. Their numbers are their ids in npc_spine_data.</summary>
internal static class Townsfolk
{
    public static readonly Hero[] All =
    [
        new(1, "mabel", Element.Red, Role.Supporter)
        {
            Frame = Frame.Stout, Stance = new(74, 30, 16, -52, 84, Tilt: -3, Lean: -2, Apart: 2),
            Skin = "#C98A5E", Skull = Skull.Soft, Eye = EyeKind.Kind, Lashes = true, Hair = "#7A3B50", Eyes = "#C9782A", Cut = Cut.Waves, Tail = Tail.Buns, Mood = Mood.Happy,
            Suit = Suit.Apron, Cloth = "#2FB5A0", Trim = "#FFF6E4", Sleeve = Sleeve.Puff, Legs = null, Shoe = Shoe.Slipper, Boots = "#C8485A", Hand = Gear.Ladle,
            Idle = "idle_sway", Pace = .9f,
        },
        new(2, "tootle", Element.Red, Role.Supporter)
        {
            Frame = Frame.Tall, Stance = new(72, 18, 14, -52, 80, Tilt: -6, Lean: -5),
            Skull = Skull.Long, Eye = EyeKind.Bead, Hair = "#F2B84A", Eyes = "#4A6AA8", Cut = Cut.Bowl, Tail = Tail.Bob, Mood = Mood.Brave, Beard = Beard.Tuft,
            Hat = Hat.Plume, HatColor = "#3F6BD8", Suit = Suit.Uniform, Cloth = "#3F6BD8", Trim = "#FFCB3C", Sleeve = Sleeve.Puff, SleeveColor = "#F0503E", Gloves = "#FFFDF2", Legs = "#FFF6E4",
            Cape = "#F0503E", Hand = Gear.Trumpet, Idle = "idle_proud",
        },
        new(3, "tally", Element.Green, Role.Supporter)
        {
            Frame = Frame.Slim, Stance = new(62, 70, 22, -14, 86, Off: -6, Tilt: 4),
            Skin = "#8E5A3C", Skull = Skull.Square, Eye = EyeKind.Sharp, Hair = "#3E3450", Eyes = "#C9782A", Cut = Cut.Slick, Mood = Mood.Calm, Eyewear = Eyewear.Glasses,
            Suit = Suit.Vest, Cloth = "#3F9E6A", Trim = "#FFFDF2", Legs = "#54486E", Boots = "#54304A", Hand = Gear.Quill, Off = Gear.Book,
        },
        new(4, "haggle", Element.Purple, Role.Supporter)
        {
            Frame = Frame.Stout with { Arm = 1.2f }, Stance = new(92, 4, 0, -40, 76, Tilt: 5, Lean: -2),
            Skin = "#F6BE94", Skull = Skull.Broad, Eye = EyeKind.Sharp, Hair = "#6E4A3A", Eyes = "#C9782A", Cut = Cut.Curly, Mood = Mood.Sly, Beard = Beard.Walrus,
            Hat = Hat.TopHat, HatColor = "#3F5BC8", Suit = Suit.Coat, Cloth = "#4A68D8", Trim = "#FFCB3C", Legs = "#8A3B7A", Hand = Gear.Purse, Idle = "idle_proud", Pace = 1.1f,
        },
        new(5, "tinsel", Element.Yellow, Role.Supporter)
        {
            Frame = Frame.Small, Stance = new(70, 20, 12, -40, -16, Tilt: -6),
            Skin = "#FFE6D6", Skull = Skull.Heart, Eye = EyeKind.Wide, Lashes = true, Elf = true, Hair = "#F4E4B8", Eyes = "#C04FE0", Cut = Cut.Fringe, Tail = Tail.Puff, Mood = Mood.Cheeky,
            Hat = Hat.Feelers, HatColor = "#F0A85A", Suit = Suit.Frills, Cloth = "#C8489A", Trim = "#FFE7A0", Sleeve = Sleeve.Wide, Legs = null, Socks = "#FFE7A0", Shoe = Shoe.Slipper, Boots = "#6A3FB0",
            Cape = "#B9A2E8", Hand = Gear.PaperLantern, Idle = "idle_bounce",
        },
        new(6, "dot", Element.Red, Role.Supporter)
        {
            Frame = Frame.Round, Stance = new(68, 12, 36, -26, -10, Tilt: -4),
            Skull = Skull.Round, Eye = EyeKind.Wide, Lashes = true, Freckles = true, Hair = "#3A4F8E", Eyes = "#2AA6C8", Cut = Cut.Bowl, Tail = Tail.Bob, Mood = Mood.Merry,
            Hat = Hat.FlatCap, HatColor = "#FF7A8A", Suit = Suit.Uniform, Cloth = "#FF7A8A", Trim = "#FFF6E4", Legs = null, Socks = "#FFFDF2", Shoe = Shoe.Slipper, Hand = Gear.Stamp,
            Idle = "idle_bounce", Attack = "smash", Skill = "charm", Win = "win_dance",
        },
        new(7, "dogear", Element.Green, Role.Supporter)
        {
            Frame = Frame.Tall, Stance = new(66, 18, 2, -10, 60, Tilt: 4, Lean: 3),
            Skin = "#E0A878", Skull = Skull.Long, Eye = EyeKind.Kind, Elf = true, Hair = "#E4E0EC", Eyes = "#5E9E38", Cut = Cut.Tousled, Tail = Tail.Braid, Mood = Mood.Calm, Beard = Beard.Tuft, Eyewear = Eyewear.Glasses,
            Suit = Suit.Robe, Cloth = "#A8483E", Trim = "#FFE9B8", Sleeve = Sleeve.Wide, Shoe = Shoe.Slipper, Hand = Gear.Books, Pace = .8f,
        },
        new(8, "wren", Element.Red, Role.Supporter)
        {
            Frame = Frame.Slim, Stance = new(80, 30, 38, -54, 80, Tilt: -4, Lean: 2, Apart: 6),
            Skin = "#D99A68", Skull = Skull.Heart, Lashes = true, Freckles = true, Hair = "#8A4B2A", Eyes = "#2F8FE8", Cut = Cut.Tousled, Tail = Tail.Pony, Mood = Mood.Brave,
            Hat = Hat.Goggles, HatColor = "#C9702C", Suit = Suit.Tunic, Cloth = "#E8B860", Trim = "#FFF6E4", Sleeve = Sleeve.Short, Legs = "#6A7A4A", Gloves = "#8A5636", Cape = "#4FA0D8", Hand = Gear.Spyglass,
            Pace = 1.1f,
        },
    ];

    /// <summary>They are shown half as high as the screen, and so painted finer than a hero in battle.</summary>
    public static IEnumerable<Figure> Figures => All.Select(static person =>
        new Figure($"Npc/{person.Name}/{person.Name}_SkeletonData", person.ToString(), () => Build(person)) { Density = 3, Color = person.Element });

    private static Puppet Build(Hero person)
    {
        Puppet puppet = HeroRig.Build(person);
        puppet.Moves["idle2"] = "town_wave";
        if (person.Name == "dogear") puppet.Moves["idle_nobook"] = "idle_nobook";
        if (person.Name == "mabel") (puppet.Moves["gacha"], puppet.Moves["gacha2"]) = ("town_stir", "cast_big");
        return puppet;
    }
}
