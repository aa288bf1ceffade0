using ContentBuilder.Art;
using ContentBuilder.Kit;

namespace ContentBuilder.Figures.Heroes;

/// <summary>All heroes. To add one, copy an entry and change its lines.</summary>
internal static class Roster
{
    public static readonly Hero[] All =
    [
        new(1, "Pip", Element.Red, Role.Attacker)
        {
            Stance = new(50, 20, 34, -58, 74, Tilt: 3, Lean: 2, Apart: 4),
            Hair = "#E8552B", Eyes = "#2FA36B", Cut = Cut.Flame, Freckles = true,
            Suit = Suit.Vest, Cloth = "#FF5A4A", Trim = "#FFDE8A", Legs = "#3F7FC8", Cape = "#FFC233", Hand = Gear.Sword,
        },
        new(2, "Marla", Element.Blue, Role.Puzzler)
        {
            Frame = Frame.Tall, Stance = new(62, 10, 8, -20, -8, Tilt: -4),
            Skull = Skull.Heart, Eye = EyeKind.Tall, Lashes = true, Hair = "#FF9CC4", Eyes = "#3F7BF0", Cut = Cut.Swept, Tail = Tail.Long, Mood = Mood.Calm,
            Hat = Hat.Wizard, HatColor = "#3F7BF0", Suit = Suit.Robe, Cloth = "#4B8DF5", Trim = "#FFF0C4", Sleeve = Sleeve.Wide, Hand = Gear.Staff, Pace = .85f,
        },
        new(3, "Bram", Element.Yellow, Role.Defender)
        {
            Frame = Frame.Stout, Stance = new(56, 26, 30, -22, 42, Lean: -2, Apart: 3),
            Skin = "#F6BE94", Skull = Skull.Square, Eye = EyeKind.Sharp, Hair = "#C9702C", Eyes = "#8A5A2A", Cut = Cut.Slick, Mood = Mood.Brave, Beard = Beard.Full,
            Hat = Hat.Horns, HatColor = "#C9D8EE", Suit = Suit.Armour, Cloth = "#FFB92E", Trim = "#C9D8EE", Sleeve = Sleeve.Plate, Gloves = "#8A5636", Shoe = Shoe.Plate,
            Hand = Gear.Hammer, Off = Gear.Shield, Pace = .85f,
        },
        new(4, "Fern", Element.Green, Role.Supporter)
        {
            Stance = new(40, 50, 0, -70, 40, Tilt: 6),
            Skin = "#C98A5E", Skull = Skull.Soft, Eye = EyeKind.Wide, Lashes = true, Hair = "#6E3B50", Eyes = "#58B838", Cut = Cut.Swept, Tail = Tail.Braid, Mood = Mood.Merry,
            Hat = Hat.Wreath, Elf = true, Suit = Suit.Apron, Cloth = "#6CCB46", Trim = "#FFF6D8", Sleeve = Sleeve.Puff, Legs = null, Shoe = Shoe.Slipper, Hand = Gear.WateringCan,
        },
        new(5, "Nyx", Element.Purple, Role.Attacker)
        {
            Frame = Frame.Slim, Stance = new(64, 40, 52, -46, -30, Tilt: -6, Lean: 6, Apart: 7),
            Skin = "#FFDCC4", Skull = Skull.Heart, Eye = EyeKind.Sharp, Lashes = true, Hair = "#8C5BE8", Eyes = "#F0509A", Cut = Cut.Fringe, Tail = Tail.Twin, Mood = Mood.Cheeky,
            Hat = Hat.Ears, HatColor = "#8C5BE8", Suit = Suit.Tunic, Cloth = "#5B3FA8", Trim = "#FFB6E6", Legs = "#43306E", Cape = "#B45CF5", Hand = Gear.Dagger, Pace = 1.15f,
        },
        new(6, "Otto", Element.Red, Role.Puzzler)
        {
            Frame = Frame.Small, Stance = new(96, 30, -10, -30, 60, Tilt: 4, Apart: 2),
            Skin = "#8E5A3C", Skull = Skull.Round, Eye = EyeKind.Wide, Hair = "#5A3446", Eyes = "#C9782A", Cut = Cut.Curly, Tail = Tail.Short, Mood = Mood.Merry,
            Hat = Hat.Goggles, Suit = Suit.Vest, Cloth = "#E0603A", Trim = "#FFD98A", Legs = "#7A5A9A", Hand = Gear.Bomb, Off = Gear.Wrench, Pace = 1.2f,
        },
        new(7, "Sela", Element.Blue, Role.Defender)
        {
            Frame = Frame.Strong, Stance = new(70, 4, 4, -30, 50, Tilt: 2, Lean: -2, Apart: 3),
            Skull = Skull.Long, Lashes = true, Hair = "#FFB25A", Eyes = "#2F8FE8", Cut = Cut.Swept, Tail = Tail.Pony, Mood = Mood.Brave,
            Hat = Hat.Helmet, HatColor = "#C9DCF5", Suit = Suit.Armour, Cloth = "#3F8CF0", Trim = "#D6E4F8", Sleeve = Sleeve.Plate, Gloves = "#8A5636", Shoe = Shoe.Plate, Cape = "#FF6A6A",
            Hand = Gear.Spear, Off = Gear.Shield,
        },
        new(8, "Toby", Element.Green, Role.Attacker)
        {
            Frame = Frame.Slim, Stance = new(78, 8, 4, -14, 96, Tilt: -3, Lean: -3, Apart: 5),
            Skull = Skull.Heart, Eye = EyeKind.Sharp, Hair = "#F2B84A", Eyes = "#3F9E4C", Cut = Cut.Tousled, Mood = Mood.Sly, Hat = Hat.Hood, HatColor = "#4FB044", Elf = true,
            Suit = Suit.Tunic, Cloth = "#5DBB4A", Trim = "#F7DFA6", Legs = "#8A6A4A", Hand = Gear.Bow,
        },
    ];
}
