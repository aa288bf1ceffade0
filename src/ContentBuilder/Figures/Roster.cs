using ContentBuilder.Art;

namespace ContentBuilder.Figures;

/// <summary>All heroes. To add one, copy an entry and change the lines; see the guide, "Add a hero".</summary>
internal static class Roster
{
    public static readonly Hero Pip = new("Pip", Element.Red, Role.Attacker, 5, 42)
    {
        Hair = "#E8552B",
        Eyes = "#2FA36B",
        Cut = Cut.Flame,
        Mood = Mood.Happy,
        Freckles = true,
        Suit = Suit.Vest,
        Cloth = "#FF5A4A",
        Trim = "#FFDE8A",
        Legs = "#3F7FC8",
        Cape = "#FFC233",
        Hand = Gear.Sword,
    };
    public static readonly Hero Marla = new("Marla", Element.Blue, Role.Puzzler, 5, 40)
    {
        Hair = "#FF9CC4",
        Eyes = "#3F7BF0",
        Cut = Cut.Swept,
        Tail = Tail.Long,
        Mood = Mood.Calm,
        Hat = Hat.Wizard,
        HatColor = "#3F7BF0",
        Frame = Frame.Tall,
        Suit = Suit.Robe,
        Cloth = "#4B8DF5",
        Trim = "#FFF0C4",
        Hand = Gear.Staff,
    };
    public static readonly Hero Bram = new("Bram", Element.Yellow, Role.Defender, 4, 38)
    {
        Skin = "#F6BE94",
        Hair = "#C9702C",
        Eyes = "#8A5A2A",
        Cut = Cut.Slick,
        Mood = Mood.Brave,
        Beard = true,
        Hat = Hat.Horns,
        HatColor = "#C9D8EE",
        Frame = Frame.Stout,
        Suit = Suit.Armour,
        Cloth = "#FFB92E",
        Trim = "#C9D8EE",
        Hand = Gear.Hammer,
        Off = Gear.Shield,
    };
    public static readonly Hero Fern = new("Fern", Element.Green, Role.Supporter, 4, 37)
    {
        Skin = "#C98A5E",
        Hair = "#6E3B50",
        Eyes = "#58B838",
        Cut = Cut.Swept,
        Tail = Tail.Braid,
        Mood = Mood.Cheeky,
        Hat = Hat.Wreath,
        Elf = true,
        Suit = Suit.Dress,
        Cloth = "#6CCB46",
        Trim = "#FFF6D8",
        Hand = Gear.Wand,
    };
    public static readonly Hero Nyx = new("Nyx", Element.Purple, Role.Attacker, 5, 41)
    {
        Skin = "#FFDCC4",
        Hair = "#8C5BE8",
        Eyes = "#F0509A",
        Cut = Cut.Fringe,
        Tail = Tail.Twin,
        Mood = Mood.Cheeky,
        Hat = Hat.Ears,
        HatColor = "#8C5BE8",
        Suit = Suit.Tunic,
        Cloth = "#5B3FA8",
        Trim = "#FFB6E6",
        Legs = "#43306E",
        Cape = "#B45CF5",
        Hand = Gear.Dagger,
    };
    public static readonly Hero Otto = new("Otto", Element.Red, Role.Puzzler, 3, 30)
    {
        Skin = "#8E5A3C",
        Hair = "#5A3446",
        Eyes = "#C9782A",
        Cut = Cut.Curly,
        Mood = Mood.Happy,
        Hat = Hat.Goggles,
        HatColor = "#C8793A",
        Frame = Frame.Small,
        Suit = Suit.Vest,
        Cloth = "#E0603A",
        Trim = "#FFD98A",
        Hand = Gear.Bomb,
    };
    public static readonly Hero Sela = new("Sela", Element.Blue, Role.Defender, 4, 35)
    {
        Hair = "#FFE08A",
        Eyes = "#2F8FE8",
        Cut = Cut.Swept,
        Tail = Tail.Pony,
        Mood = Mood.Brave,
        Hat = Hat.Helmet,
        HatColor = "#C9DCF5",
        Frame = Frame.Tall,
        Suit = Suit.Armour,
        Cloth = "#3F8CF0",
        Trim = "#D6E4F8",
        Cape = "#FF6A6A",
        Hand = Gear.Spear,
        Off = Gear.Shield,
    };
    public static readonly Hero Toby = new("Toby", Element.Green, Role.Attacker, 3, 28)
    {
        Hair = "#F2B84A",
        Eyes = "#3F9E4C",
        Cut = Cut.Tousled,
        Mood = Mood.Brave,
        Hat = Hat.Hood,
        HatColor = "#4FB044",
        Elf = true,
        Suit = Suit.Tunic,
        Cloth = "#5DBB4A",
        Trim = "#F7DFA6",
        Hand = Gear.Bow,
    };
    public static readonly Hero Rosa = new("Rosa", Element.Red, Role.Supporter, 4, 33)
    {
        Skin = "#FFDCC0",
        Hair = "#FFB98A",
        Eyes = "#D84A6A",
        Cut = Cut.Fringe,
        Tail = Tail.Buns,
        Mood = Mood.Shy,
        Frame = Frame.Small,
        Suit = Suit.Dress,
        Cloth = "#FF7A8A",
        Trim = "#FFFFFF",
        Hand = Gear.Book,
    };
    public static readonly Hero Leo = new("Leo", Element.Yellow, Role.Attacker, 5, 39)
    {
        Skin = "#D99A68",
        Hair = "#FFC640",
        Eyes = "#E07A1E",
        Cut = Cut.Flame,
        Tail = Tail.Bob,
        Mood = Mood.Fierce,
        Hat = Hat.Crown,
        Frame = Frame.Tall,
        Suit = Suit.Armour,
        Cloth = "#F5A623",
        Trim = "#FFE27A",
        Cape = "#E8434A",
        Hand = Gear.Sword,
    };
    public static readonly Hero Luna = new("Luna", Element.Purple, Role.Supporter, 4, 34)
    {
        Skin = "#A8704A",
        Hair = "#F4EEFF",
        Eyes = "#9A5CF0",
        Cut = Cut.Fringe,
        Tail = Tail.Bob,
        Mood = Mood.Calm,
        Hat = Hat.Wizard,
        HatColor = "#8E4FE0",
        Suit = Suit.Robe,
        Cloth = "#9A5CE8",
        Trim = "#FFE7A0",
        Hand = Gear.Wand,
    };
    public static readonly Hero Finn = new("Finn", Element.Blue, Role.Attacker, 3, 26)
    {
        Skin = "#F4B98C",
        Hair = "#35507E",
        Eyes = "#2AA6C8",
        Cut = Cut.Tousled,
        Mood = Mood.Cheeky,
        Hat = Hat.Bandana,
        HatColor = "#FF5C5C",
        Suit = Suit.Vest,
        Cloth = "#2F9BD8",
        Trim = "#FFFFFF",
        Hand = Gear.Dagger,
    };
    public static readonly Hero Hazel = new("Hazel", Element.Yellow, Role.Puzzler, 4, 31)
    {
        Hair = "#A85A2E",
        Eyes = "#5E9E38",
        Cut = Cut.Fringe,
        Tail = Tail.Pony,
        Mood = Mood.Happy,
        Glasses = true,
        Hat = Hat.Beret,
        HatColor = "#FFB52E",
        Frame = Frame.Small,
        Suit = Suit.Vest,
        Cloth = "#FFC246",
        Trim = "#FFF6DC",
        Hand = Gear.Book,
    };
    public static readonly Hero Moss = new("Moss", Element.Green, Role.Defender, 3, 24)
    {
        Skin = "#B9D98A",
        Hair = "#4E8A3A",
        Eyes = "#E08A2E",
        Cut = Cut.Curly,
        Mood = Mood.Calm,
        Elf = true,
        Beard = true,
        Frame = Frame.Stout,
        Suit = Suit.Tunic,
        Cloth = "#8A6A3E",
        Trim = "#BFE06A",
        Hand = Gear.Hammer,
    };
    public static readonly Hero Viola = new("Viola", Element.Purple, Role.Puzzler, 3, 22)
    {
        Hair = "#5F3C92",
        Eyes = "#C04FE0",
        Cut = Cut.Swept,
        Tail = Tail.Bob,
        Mood = Mood.Happy,
        Freckles = true,
        Hat = Hat.Beret,
        HatColor = "#D05CE0",
        Suit = Suit.Vest,
        Cloth = "#B77BF0",
        Trim = "#FFF0FF",
        Hand = Gear.Lute,
    };
    public static readonly Hero Gus = new("Gus", Element.Yellow, Role.Supporter, 3, 21)
    {
        Skin = "#FFCFA8",
        Hair = "#F6F1E6",
        Eyes = "#3F8BD8",
        Cut = Cut.Slick,
        Mood = Mood.Happy,
        Beard = true,
        Glasses = true,
        Frame = Frame.Small,
        Suit = Suit.Robe,
        Cloth = "#F5C04A",
        Trim = "#FFFFFF",
        Hand = Gear.Staff,
    };

    public static readonly Hero[] All =
        [Pip, Marla, Leo, Nyx, Bram, Fern, Sela, Luna, Rosa, Hazel, Toby, Otto, Finn, Moss, Viola, Gus];
}
