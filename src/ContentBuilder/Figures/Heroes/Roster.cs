using ContentBuilder.Art;
using ContentBuilder.Kit;

namespace ContentBuilder.Figures.Heroes;

/// <summary>All heroes. To add one, copy an entry and change its lines.</summary>
internal static class Roster
{
    public static readonly Hero[] All =
    [
        new(1, "Pip", Element.Red, Role.Attacker, 5)
        {
            Stance = new(50, 20, 34, -58, 74, Tilt: 3, Lean: 2, Apart: 4),
            Hair = "#F0582E", Eyes = "#2FA36B", Cut = Cut.Flame, Freckles = true,
            Suit = Suit.Vest, Cloth = "#FF5A4A", Trim = "#FFDE8A", Legs = "#3F7FC8", Cape = "#FFC233", Hand = Gear.Sword,
            Idle = "idle_bounce", Pace = 1.05f,
        },
        new(2, "Marla", Element.Blue, Role.Puzzler, 5)
        {
            Frame = Frame.Tall, Stance = new(62, 10, 8, -20, -8, Tilt: -4),
            Skull = Skull.Heart, Eye = EyeKind.Tall, Lashes = true, Hair = "#FF9CC4", Eyes = "#3F7BF0", Cut = Cut.Swept, Tail = Tail.Flow, Mood = Mood.Calm,
            Hat = Hat.Wizard, HatColor = "#3F7BF0", Suit = Suit.Robe, Cloth = "#4B8DF5", Trim = "#FFF0C4", Sleeve = Sleeve.Wide, Hand = Gear.Staff, Pace = .85f,
            Idle = "idle_sway", Attack = "cast", Skill = "cast_big", Win = "win_calm",
        },
        new(3, "Bram", Element.Yellow, Role.Defender, 4)
        {
            Frame = Frame.Stout, Stance = new(56, 26, 30, -22, 42, Lean: -2, Apart: 3),
            Skin = "#F6BE94", Skull = Skull.Square, Eye = EyeKind.Bead, Hair = "#C9702C", Eyes = "#5A3A2A", Cut = Cut.Slick, Mood = Mood.Brave, Beard = Beard.Full,
            Hat = Hat.Horns, HatColor = "#C9D8EE", Suit = Suit.Armour, Cloth = "#FFB92E", Trim = "#C9D8EE", Sleeve = Sleeve.Plate, Gloves = "#8A5636", Shoe = Shoe.Plate,
            Hand = Gear.Hammer, Off = Gear.Shield, Pace = .85f,
            Idle = "idle_proud", Attack = "smash", Skill = "smash_big",
        },
        new(4, "Fern", Element.Green, Role.Supporter, 4)
        {
            Stance = new(40, 50, 0, -70, 40, Tilt: 6),
            Skin = "#C98A5E", Skull = Skull.Soft, Eye = EyeKind.Wide, Lashes = true, Hair = "#6E3B50", Eyes = "#58B838", Cut = Cut.Swept, Tail = Tail.Braid, Mood = Mood.Merry,
            Hat = Hat.Wreath, Elf = true, Suit = Suit.Apron, Cloth = "#6CCB46", Trim = "#FFF6D8", Sleeve = Sleeve.Puff, Legs = null, Shoe = Shoe.Slipper, Hand = Gear.WateringCan,
            Attack = "charm", Skill = "charm_big", Win = "win_dance",
        },
        new(5, "Nyx", Element.Purple, Role.Attacker, 5)
        {
            Frame = Frame.Slim, Stance = new(64, 40, 52, -46, -30, Tilt: -6, Lean: 6, Apart: 7),
            Skin = "#FFDCC4", Skull = Skull.Heart, Eye = EyeKind.Sharp, Lashes = true, Hair = "#8C5BE8", Eyes = "#F0509A", Cut = Cut.Fringe, Tail = Tail.Twin, Mood = Mood.Cheeky,
            Hat = Hat.Ears, HatColor = "#8C5BE8", Suit = Suit.Tunic, Cloth = "#5B3FA8", Trim = "#FFB6E6", Legs = "#43306E", Boots = "#3E3072", Gloves = "#4A3888", Cape = "#FF8AD0", Hand = Gear.Dagger, Pace = 1.15f,
            Idle = "idle_sneak",
        },
        new(6, "Otto", Element.Red, Role.Puzzler, 3)
        {
            Frame = Frame.Small, Stance = new(86, 2, 36, -30, 60, Tilt: 4, Apart: 2),
            Skin = "#8E5A3C", Skull = Skull.Round, Eye = EyeKind.Wide, Hair = "#5A3446", Eyes = "#C9782A", Cut = Cut.Curly, Tail = Tail.Afro, Mood = Mood.Merry,
            Hat = Hat.Goggles, Suit = Suit.Vest, Cloth = "#E0603A", Trim = "#FFD98A", Legs = "#7A5A9A", Hand = Gear.Bomb, Off = Gear.Wrench, Pace = 1.2f,
            Idle = "idle_bounce", Attack = "throw", Skill = "throw_big",
        },
        new(7, "Sela", Element.Blue, Role.Defender, 4)
        {
            Frame = Frame.Strong, Stance = new(70, 4, 4, -30, 50, Tilt: 2, Lean: -2, Apart: 3),
            Skull = Skull.Long, Lashes = true, Hair = "#FFB25A", Eyes = "#2F8FE8", Cut = Cut.Swept, Tail = Tail.Pony, Mood = Mood.Brave,
            Hat = Hat.Helmet, HatColor = "#C9DCF5", Suit = Suit.Armour, Cloth = "#3F8CF0", Trim = "#D6E4F8", Sleeve = Sleeve.Plate, Gloves = "#8A5636", Shoe = Shoe.Plate, Cape = "#FF6A6A",
            Hand = Gear.Spear, Off = Gear.Shield,
            Idle = "idle_proud", Attack = "thrust", Skill = "thrust_big", Win = "win_calm",
        },
        new(8, "Toby", Element.Green, Role.Attacker, 3)
        {
            Frame = Frame.Slim, Stance = new(78, 8, 4, -14, 96, Tilt: -3, Lean: -3, Apart: 5),
            Skull = Skull.Heart, Eye = EyeKind.Sharp, Hair = "#F2B84A", Eyes = "#3F9E4C", Cut = Cut.Tousled, Mood = Mood.Sly, Hat = Hat.Hood, HatColor = "#4FB044", Elf = true,
            Suit = Suit.Tunic, Cloth = "#5DBB4A", Trim = "#F7DFA6", Legs = "#8A6A4A", Hand = Gear.Bow,
            Attack = "shoot", Skill = "shoot_big",
        },
        new(9, "Rosa", Element.Red, Role.Supporter, 4)
        {
            Frame = Frame.Round, Stance = new(90, 6, 4, -20, 88, Off: -4, Tilt: -5, Lean: 2),
            Skin = "#FFDCC0", Skull = Skull.Soft, Eye = EyeKind.Kind, Lashes = true, Hair = "#FF9E7A", Eyes = "#C83F6A", Cut = Cut.Parted, Tail = Tail.Braids, Mood = Mood.Shy,
            Hat = Hat.Toque, HatColor = "#FFFDF6", Suit = Suit.Apron, Cloth = "#FF7A8A", Trim = "#FFFFFF", Sleeve = Sleeve.Puff, Legs = null, Shoe = Shoe.Slipper, Boots = "#C8485A",
            Hand = Gear.Cake, Off = Gear.Book, Idle = "idle_shy", Attack = "charm", Skill = "charm_big", Win = "win_calm", Vigour = .8f,
        },
        new(10, "Leo", Element.Yellow, Role.Attacker, 6)
        {
            Frame = Frame.Strong, Stance = new(38, 8, 24, -52, 80, Tilt: -2, Lean: -4, Apart: 7),
            Skin = "#D99A68", Skull = Skull.Square, Eye = EyeKind.Sharp, Hair = "#FFC640", Eyes = "#E07A1E", Cut = Cut.Tousled, Tail = Tail.Mane, Mood = Mood.Fierce, Hat = Hat.Crown,
            Suit = Suit.Armour, Cloth = "#F5A623", Trim = "#FFE27A", Sleeve = Sleeve.Plate, Gloves = "#9A5A2E", Shoe = Shoe.Plate, Cape = "#E8434A", Hand = Gear.Greatsword,
            Idle = "idle_proud", Attack = "smash", Skill = "smash_big", Win = "win_calm", Pace = 1.1f,
        },
        new(11, "Luna", Element.Purple, Role.Supporter, 5)
        {
            Frame = Frame.Slim, Stance = new(84, 46, 10, -62, -30, Tilt: 5, Lean: -1),
            Skin = "#A8704A", Skull = Skull.Heart, Eye = EyeKind.Tall, Lashes = true, Hair = "#F4EEFF", Eyes = "#9A5CF0", Cut = Cut.Waves, Tail = Tail.Puff, Mood = Mood.Calm, Hat = Hat.Moon,
            Suit = Suit.Robe, Cloth = "#8E55E8", Trim = "#FFE7A0", Sleeve = Sleeve.Wide, Boots = "#6A3FB0", Shoe = Shoe.Slipper, Hand = Gear.MoonWand,
            Idle = "idle_sway", Attack = "cast", Skill = "cast_big", Win = "win_calm", Pace = .85f,
        },
        new(12, "Finn", Element.Blue, Role.Attacker, 3)
        {
            Frame = Frame.Slim, Stance = new(72, 50, 46, -74, -24, Off: -30, Tilt: 4, Lean: 4, Apart: 8),
            Skin = "#F4B98C", Skull = Skull.Round, Hair = "#3A4F8E", Eyes = "#2AA6C8", Cut = Cut.Spiky, Mood = Mood.Cheeky, Hat = Hat.Bandana, HatColor = "#FF5C5C",
            Suit = Suit.Sailor, Cloth = "#FFFFFF", Trim = "#FFFFFF", Sleeve = Sleeve.Short, SleeveColor = "#3C7BD8", Legs = "#4A68B8", Boots = "#6A4636", Hand = Gear.Cutlass, Off = Gear.Hook,
            Idle = "idle_bounce", Pace = 1.2f,
        },
        new(13, "Hazel", Element.Yellow, Role.Puzzler, 4)
        {
            Frame = Frame.Small, Stance = new(76, 60, 20, 8, 84, Off: -3, Tilt: 6, Lean: -5),
            Skull = Skull.Soft, Eye = EyeKind.Wide, Hair = "#A85A2E", Eyes = "#5E9E38", Cut = Cut.Bowl, Tail = Tail.Braids, Eyewear = Eyewear.Glasses, Hat = Hat.Scholar, HatColor = "#5566C8",
            Suit = Suit.Uniform, Cloth = "#FFC246", Trim = "#FFE9A8", Legs = null, Socks = "#FFFFFF", Shoe = Shoe.Slipper, Boots = "#7A4A36", Hand = Gear.Quill, Off = Gear.Books,
            Attack = "cast", Skill = "cast_big", Pace = 1.1f,
        },
        new(14, "Moss", Element.Green, Role.Defender, 2)
        {
            Frame = Frame.Huge, Stance = new(36, 16, 26, -28, -8, Tilt: 3, Lean: 4, Apart: 2),
            Skin = "#A9D07A", Skull = Skull.Broad, Eye = EyeKind.Bead, Hair = "#3F8A4A", Eyes = "#5A3A2A", Cut = Cut.Curly, Tail = Tail.None, Mood = Mood.Calm, Elf = true, Beard = Beard.Full,
            Hat = Hat.Fungi, Suit = Suit.Leaves, Cloth = "#5DBB4A", Trim = "#8A6A3E", Sleeve = Sleeve.Bare, Legs = null, Shoe = Shoe.Bare, Hand = Gear.Log,
            Idle = "idle_proud", Attack = "smash", Skill = "smash_big", Win = "win_calm", Pace = .8f,
        },
        new(15, "Viola", Element.Purple, Role.Puzzler, 3)
        {
            Stance = new(30, 62, 42, -26, 70, Tilt: -7, Lean: -2, Apart: 3),
            Skull = Skull.Heart, Lashes = true, Hair = "#5F3C92", Eyes = "#C04FE0", Cut = Cut.Bowl, Tail = Tail.Bob, Mood = Mood.Merry, Freckles = true, Hat = Hat.Plume, HatColor = "#C85AE0",
            Suit = Suit.Vest, Cloth = "#B06AF0", Trim = "#FFF0D0", Legs = "#5A3F9E", Boots = "#A8483E", Cape = "#E86AD8", Hand = Gear.Lute,
            Idle = "idle_sway", Attack = "charm", Skill = "charm_big", Win = "win_dance", Pace = 1.1f,
        },
        new(16, "Gus", Element.Yellow, Role.Supporter, 2)
        {
            Frame = Frame.Small, Stance = new(70, 20, 2, -12, 44, Tilt: 7, Lean: 9),
            Skin = "#FFCFA8", Skull = Skull.Long, Eye = EyeKind.Bead, Hair = "#F6F1E6", Eyes = "#4A6AA8", Cut = Cut.Slick, Mood = Mood.Happy, Beard = Beard.Walrus, Eyewear = Eyewear.Glasses,
            Hat = Hat.FlatCap, HatColor = "#C8884A", Suit = Suit.Coat, Cloth = "#F0B23C", Trim = "#FFF6DC", Legs = "#7A6A5A", Hand = Gear.LampPole,
            Attack = "cast", Skill = "cast_big", Win = "win_calm", Pace = .75f, Vigour = .8f,
        },
        new(17, "Juno", Element.Red, Role.Defender, 5)
        {
            Frame = Frame.Strong, Stance = new(104, 26, 16, -30, 46, Tilt: -3, Lean: -3, Apart: 6),
            Skin = "#B87448", Skull = Skull.Square, Eye = EyeKind.Sharp, Lashes = true, Hair = "#4A2E3E", Eyes = "#D8722A", Cut = Cut.Swept, Tail = Tail.Bob, Mood = Mood.Brave, Hat = Hat.FireHelmet, HatColor = "#F04A3E",
            Suit = Suit.Coat, Cloth = "#D8423A", Trim = "#FFE04A", Legs = "#4A4A78", Shoe = Shoe.Welly, Boots = "#4A4A78", Gloves = "#E8B03A", Hand = Gear.Axe, Off = Gear.Bucket,
            Idle = "idle_proud", Attack = "smash", Skill = "smash_big",
        },
        new(18, "Pepper", Element.Red, Role.Attacker, 1)
        {
            Frame = Frame.Round, Stance = new(112, 24, 30, -64, 78, Tilt: 4, Lean: 5, Apart: 6),
            Skull = Skull.Soft, Hair = "#F08A2E", Eyes = "#5A9A3A", Cut = Cut.Fringe, Tail = Tail.Braids, Mood = Mood.Fierce, Freckles = true, Hat = Hat.Kerchief, HatColor = "#F0503E",
            Suit = Suit.Apron, Cloth = "#F47A4A", Trim = "#FFFAEE", Sleeve = Sleeve.Short, Legs = null, Socks = "#FF8A6A", Boots = "#8A4A36", Hand = Gear.Pan,
            Idle = "idle_bounce", Attack = "smash", Skill = "smash_big", Win = "win_dance", Pace = 1.15f,
        },
        new(19, "Drip", Element.Blue, Role.Supporter, 1)
        {
            Frame = Frame.Small, Stance = new(26, 74, 2, -24, 62, Off: 12, Tilt: -3),
            Skin = "#FFDCC4", Skull = Skull.Round, Eye = EyeKind.Kind, Hair = "#8A6A4E", Eyes = "#4A8AC8", Cut = Cut.Fringe, Mood = Mood.Calm, Hat = Hat.RainHood, HatColor = "#3FA9F5",
            Suit = Suit.Raincoat, Cloth = "#3FA9F5", Trim = "#FFD84A", Legs = "#5A6AA8", Shoe = Shoe.Welly, Boots = "#FFC93A", Hand = Gear.Teacup, Off = Gear.Canopy,
            Idle = "idle_shy", Attack = "charm", Skill = "charm_big", Win = "win_calm", Pace = .85f,
        },
        new(20, "Clover", Element.Green, Role.Puzzler, 5)
        {
            Frame = Frame.Tall, Stance = new(88, 40, 12, -78, -34, Tilt: -5, Lean: -3),
            Skin = "#E0A878", Skull = Skull.Heart, Eye = EyeKind.Sharp, Lashes = true, Hair = "#3E4A5E", Eyes = "#3FAE5A", Cut = Cut.Parted, Tail = Tail.Long, Mood = Mood.Sly, Eyewear = Eyewear.Clover, Hat = Hat.Turban, HatColor = "#3FAE6A",
            Suit = Suit.Robe, Cloth = "#2F9E6A", Trim = "#FFD86A", Sleeve = Sleeve.Wide, SleeveColor = "#8A5AC8", Shoe = Shoe.Slipper, Boots = "#8A5AC8", Hand = Gear.Cards, Off = Gear.Orb,
            Idle = "idle_sway", Attack = "throw", Skill = "cast_big", Win = "win_calm",
        },
        new(21, "Bolt", Element.Yellow, Role.Defender, 3)
        {
            Frame = new(1.2f, .96f, 1.04f, 1), Stance = new(44, 30, 20, -34, 30, Apart: 4),
            Skin = "#F2C84A", Skull = Skull.Tin, Eye = EyeKind.Lamp, Hair = "#7A5A3A", Eyes = "#5AD8FF", Cut = Cut.None, Tail = Tail.None, Hat = Hat.Brush, HatColor = "#F0503E",
            Suit = Suit.Tin, Cloth = "#F5BE3A", Trim = "#C9D8EE", Sleeve = Sleeve.Plate, Gloves = "#C9D8EE", Shoe = Shoe.Plate, Hand = Gear.Mace, Off = Gear.TinShield,
            Idle = "idle_proud", Attack = "smash", Skill = "smash_big", Pace = 1.05f,
        },
        new(22, "Mina", Element.Purple, Role.Defender, 4)
        {
            Frame = Frame.Slim, Stance = new(66, 10, 70, -76, 110, Tilt: 5, Lean: -4, Apart: 4),
            Skin = "#FFE6D6", Skull = Skull.Heart, Eye = EyeKind.Tall, Lashes = true, Hair = "#C9A8F4", Eyes = "#8A3BDD", Cut = Cut.Fringe, Tail = Tail.Twin, Mood = Mood.Sly, Hat = Hat.TopHat, HatColor = "#4E3A78",
            Suit = Suit.Frills, Cloth = "#5A4490", Trim = "#F4E4FF", Sleeve = Sleeve.Puff, Gloves = "#FFFFFF", Legs = null, Socks = "#5A4490", Shoe = Shoe.Slipper, Boots = "#4E3A78", Hand = Gear.Umbrella,
            Idle = "idle_sneak", Attack = "thrust", Skill = "thrust_big", Win = "win_calm", Pace = 1.1f,
        },
        new(23, "Coral", Element.Blue, Role.Puzzler, 6)
        {
            Stance = new(72, 22, 6, -118, -22, Tilt: -5, Lean: 3),
            Skin = "#FFD8C0", Skull = Skull.Soft, Eye = EyeKind.Wide, Lashes = true, Hair = "#2FC0D8", Eyes = "#2F7FF0", Cut = Cut.Waves, Tail = Tail.Long, Mood = Mood.Merry, Hat = Hat.Shells,
            Suit = Suit.Tub, Cloth = "#2FC8C0", Trim = "#FF9AB0", Sleeve = Sleeve.Bare, Hand = Gear.Trident,
            Idle = "idle_float", Attack = "cast", Skill = "cast_big", Win = "win_dance", Vigour = .7f,
        },
        new(24, "Barley", Element.Green, Role.Attacker, 5)
        {
            Frame = Frame.Strong, Stance = new(76, 8, -4, -56, 82, Tilt: -4, Lean: -2, Apart: 5),
            Skin = "#F6C094", Skull = Skull.Round, Hair = "#F2C45A", Eyes = "#4F9E3A", Cut = Cut.Swept, Tail = Tail.Braids, Freckles = true, Hat = Hat.Straw,
            Suit = Suit.Dungarees, Cloth = "#6CC04A", Trim = "#4F7FD0", Sleeve = Sleeve.Short, Legs = "#4F7FD0", Boots = "#9A5A36", Hand = Gear.Pitchfork,
            Idle = "idle_sway", Attack = "thrust", Skill = "smash_big", Win = "win",
        },
        new(25, "Wick", Element.Purple, Role.Supporter, 6)
        {
            Frame = new(.92f, .86f, .84f, 1), Stance = new(82, 8, 6, -70, -36, Tilt: 3),
            Skin = "#EBDCFF", Skull = Skull.Soft, Eye = EyeKind.Wide, Hair = "#D9BEFF", Eyes = "#FF9A2E", Cut = Cut.Drips, Tail = Tail.None, Mood = Mood.Happy, Hat = Hat.Flame,
            Suit = Suit.Wax, Cloth = "#CDA8FF", Trim = "#FFE7A0", Hand = Gear.Flame,
            Idle = "idle_float", Attack = "cast", Skill = "cast_big", Win = "win_dance",
        },
        new(26, "Poppy", Element.Red, Role.Attacker, 3)
        {
            Stance = new(88, 30, 18, -62, -34, Off: -6, Tilt: -4, Lean: -2, Apart: 4),
            Skin = "#B87850", Skull = Skull.Round, Eye = EyeKind.Wide, Lashes = true, Hair = "#FFF2D0", Eyes = "#C8642E", Cut = Cut.Curly, Tail = Tail.Afro, Mood = Mood.Merry, Freckles = true, Hat = Hat.PillBox, HatColor = "#F04A44",
            Suit = Suit.Livery, Cloth = "#F04A44", Trim = "#FFF4DC", Legs = "#FFF4DC", Boots = "#C8303E", Hand = Gear.Popper, Off = Gear.PopcornBag,
            Idle = "idle_bounce", Attack = "shoot", Skill = "shoot_big", Win = "win_dance", Pace = 1.1f,
        },
        new(27, "Rollo", Element.Yellow, Role.Puzzler, 5)
        {
            Frame = Frame.Small, Stance = new(112, 24, 22, -34, 74, Tilt: 4, Lean: -3, Apart: 2),
            Skull = Skull.Soft, Eye = EyeKind.Wide, Hair = "#5A3E56", Eyes = "#3F74D8", Cut = Cut.Fringe, Mood = Mood.Brave, Freckles = true, Hat = Hat.Shako, HatColor = "#3F74D8",
            Suit = Suit.Livery, Cloth = "#FFC22E", Trim = "#3F74D8", Legs = "#FFFFFF", Boots = "#3E4A8E", Hand = Gear.Drumstick, Off = Gear.Drum,
            Idle = "idle_bounce", Attack = "charm", Skill = "charm_big", Pace = 1.1f,
        },
        new(28, "Flurry", Element.Blue, Role.Attacker, 4)
        {
            Frame = new(1.2f, .82f, .96f, 1.05f), Stance = new(76, 34, 26, -100, -24, Tilt: -5, Lean: -2, Apart: 3),
            Skin = "#B4DBFA", Skull = Skull.Broad, Eye = EyeKind.Wide, Hair = "#F0F8FF", Eyes = "#2F6FD0", Cut = Cut.Tousled, Tail = Tail.Mane, Mood = Mood.Merry, Hat = Hat.Muffs, HatColor = "#FF8A3A",
            Suit = Suit.Fur, Cloth = "#F6FBFF", Trim = "#CFEBFF", Legs = "#F6FBFF", Shoe = Shoe.Bare, Hand = Gear.Cone,
            Idle = "idle_bounce", Attack = "throw", Skill = "throw_big", Win = "win_dance",
        },
        new(29, "Ray", Element.Yellow, Role.Attacker, 4)
        {
            Frame = new(.94f, .96f, .98f, 1), Stance = new(96, 30, 16, -26, 24, Tilt: 3, Lean: -2),
            Skin = "#8E5A3C", Skull = Skull.Long, Eye = EyeKind.Round, Hair = "#4A3446", Eyes = "#2FA8D8", Cut = Cut.Tousled, Mood = Mood.Happy, Hat = Hat.LampRoom,
            Suit = Suit.Tower, Cloth = "#FFFDF4", Trim = "#FFC42E", Boots = "#3A5FA8", Hand = Gear.Lens,
            Idle = "idle_proud", Attack = "cast", Skill = "cast_big", Win = "win_calm",
        },
        new(30, "Pastel", Element.Green, Role.Puzzler, 3)
        {
            Stance = new(98, 28, 12, -40, 46, Off: -8, Tilt: 6, Lean: -3, Apart: 4),
            Skin = "#FFDCC4", Skull = Skull.Soft, Eye = EyeKind.Wide, Lashes = true, Hair = "#FF9EC4", Eyes = "#C04F9A", Cut = Cut.Fringe, Tail = Tail.Bob, Mood = Mood.Cheeky, Hat = Hat.Paper,
            Suit = Suit.Smock, Cloth = "#5CC86A", Trim = "#FFF4DC", Sleeve = Sleeve.Short, Legs = null, Socks = "#FFC46A", Shoe = Shoe.Slipper, Boots = "#E8687A", Hand = Gear.Brush, Off = Gear.Palette,
            Idle = "idle_sway", Attack = "smash", Skill = "smash_big", Win = "win_dance", Pace = 1.1f,
        },
        new(31, "Agnes", Element.Purple, Role.Defender, 2)
        {
            Frame = Frame.Small, Stance = new(78, 36, 26, -28, 56, Tilt: -5, Lean: 5),
            Skin = "#FFD8BE", Skull = Skull.Soft, Eye = EyeKind.Kind, Hair = "#E4D8F4", Eyes = "#7A4FB8", Cut = Cut.Parted, Tail = Tail.None, Mood = Mood.Sly, Eyewear = Eyewear.Glasses, Hat = Hat.Bun, HatColor = "#E4D8F4",
            Suit = Suit.Shawl, Cloth = "#8A55C8", Trim = "#F0D4FF", Boots = "#E86AB0", Shoe = Shoe.Slipper, Hand = Gear.Wool,
            Idle = "idle_sway", Attack = "throw", Skill = "throw_big", Win = "win_calm", Pace = .8f, Vigour = .8f,
        },
        new(32, "Dozer", Element.Green, Role.Defender, 4)
        {
            Frame = Frame.Huge, Stance = new(104, 34, 16, -38, 70, Tilt: -4, Apart: 3),
            Skin = "#D9996A", Skull = Skull.Square, Eye = EyeKind.Kind, Hair = "#4E4266", Eyes = "#3F9E5A", Cut = Cut.Spiky, Mood = Mood.Happy, Hat = Hat.SleepMask,
            Suit = Suit.Pyjamas, Cloth = "#5CBE5A", Trim = "#F4FFE0", Legs = "#5CBE5A", Shoe = Shoe.Bunny, Boots = "#FF9AB8", Hand = Gear.Pillow,
            Idle = "idle_proud", Attack = "smash", Skill = "smash_big", Win = "win_calm", Pace = .85f,
        },
        new(33, "Belle", Element.Blue, Role.Supporter, 5)
        {
            Frame = Frame.Slim, Stance = new(72, 40, 34, -84, -8, Tilt: 5, Lean: -2, Apart: 3),
            Skin = "#FFDCC0", Skull = Skull.Heart, Eye = EyeKind.Tall, Lashes = true, Hair = "#C8623A", Eyes = "#3FA07A", Cut = Cut.Fringe, Tail = Tail.Long, Mood = Mood.Merry, Freckles = true, Hat = Hat.Bluebell,
            Suit = Suit.Petals, Cloth = "#5A94F8", Trim = "#FFFFFF", Sleeve = Sleeve.Puff, SleeveColor = "#FFFFFF", Legs = "#FFFFFF", Shoe = Shoe.Slipper, Boots = "#3F5FC0", Hand = Gear.Bell,
            Idle = "idle_sway", Attack = "charm", Skill = "charm_big", Win = "win_dance",
        },
    ];

    /// <summary>Who looks like a hero but is none.</summary>
    public static readonly Hero[] Foes =
    [
        new(155, "Old Hush", Element.Purple, Role.Puzzler)
        {
            Grow = 1.55f, Frame = new(1.34f, 1.14f, 1.24f, 1.06f), Stance = new(68, 12, 6, -30, 60, Tilt: 5, Lean: 6),
            Skin = "#E8CDD8", Skull = Skull.Long, Eye = EyeKind.Kind, Hair = "#D9DCF4", Eyes = "#5A6AC0", Cut = Cut.Slick, Mood = Mood.Calm, Beard = Beard.Full,
            Hat = Hat.Nightcap, HatColor = "#5F6FD0", Suit = Suit.Gown, Cloth = "#4A54A8", Trim = "#B48AE0", Sleeve = Sleeve.Wide, Shoe = Shoe.Bunny, Boots = "#F4B8D0", Hand = Gear.Snuffer, Off = Gear.Candle,
            Idle = "idle_proud", Attack = "smash", Skill = "cast_big", Win = "win_calm", Pace = .75f,
        },
    ];
}
