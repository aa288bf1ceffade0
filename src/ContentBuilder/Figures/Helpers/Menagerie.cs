using ContentBuilder.Art;
using ContentBuilder.Figures.Monsters;
using ContentBuilder.Kit;

namespace ContentBuilder.Figures.Helpers;

/// <summary>All helpers. To add one, write a line and a painter.</summary>
internal static class Menagerie
{
    private const float Grow = 1.3f;

    public static readonly Helper[] All =
    [
        new(Body(1, "Button", "#E0A258", "#3F7BF0", "#B0661E", "pet", Winged.Owl) with { Jaw = Jaw.Beak, Size = (110, 140) }, Element.Blue, (4, -92, 132)),
        new(Body(2, "Tansy", "#FFF1DC", "#FF5A5A", "#3FA04A", "pet", Grazers.Goat) with { Size = (120, 140), Pace = 1.15f }, Element.Green, (16, -92, 140)),
        new(Body(3, "Marzipan", "#FFE2B8", "#FF8FB8", "#8A4A2A", "pet", Furry.Hedgehog) with { Size = (120, 150) }, Element.Red, (2, -98, 140)),
        new(Body(4, "Tock", "#9ADB6A", "#E8843A", "#2F8FE8", "pet", Grazers.Tortoise) with { Size = (150, 115), Pace = .8f }, Element.Yellow, (22, -70, 140)),
        new(Body(5, "Zip", "#4A68D8", "#FF6A4A", "#2AA6C8", "fly", Winged.Swallow) with { Jaw = Jaw.Beak, Size = (120, 135), Pace = 1.3f }, Element.Yellow, (6, -96, 124)),
        new(Body(6, "Brisket", "#D08440", "#FF5A5A", "#7A4A2A", "pet", Furry.Dog) with { Size = (150, 160), Pace = .8f }, Element.Blue, (6, -106, 144)),
        new(Body(7, "Fizz", "#F8E4C4", "#FF4D4F", "#E8902E", "pet", Furry.Ferret) with { Size = (100, 145), Pace = 1.25f }, Element.Purple, (4, -112, 140)),
        new(Body(8, "Duchess", "#F6F4FF", "#B45CF5", "#8A3BDD", "pet", Winged.Goose) with { Gaze = Gaze.Sleepy, Jaw = Jaw.Bill, Size = (120, 165), Pace = .9f }, Element.Red, (20, -124, 112)),
        new(Body(9, "Fluke", "#E6D4F4", "#4FC24A", "#D84A8A", "pet", Furry.Rabbit) with { Jaw = Jaw.Buck, Size = (100, 150), Pace = 1.15f }, Element.Green, (4, -104, 140)),
        new(Body(10, "Nightcap", "#8FCBFF", "#8A5BE0", "#3A58C8", "fly", Winged.Whale) with { Size = (150, 135), Pace = .7f }, Element.Purple, (8, -92, 144)),
    ];

    private static Monster Body(int number, string name, string skin, string accent, string eyes, string gait, Action<Critter> build) =>
        new(number, name, Role.Supporter, skin, accent, eyes, gait, build) { Jaw = Jaw.Smile, Grow = Grow };
}
