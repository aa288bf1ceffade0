using ContentBuilder.Kit;

namespace ContentBuilder.Figures.Monsters;

/// <summary>All monsters. To add one, write a line; a new body is one method beside the others.</summary>
internal static class Bestiary
{
    public static readonly Monster[] All =
    [
        new(1, "Jelly", Role.Supporter, "#5ED6A8", "#FFC640", "#3A8A6A", "hop", Blobs.Slime) { Jaw = Jaw.Fang, Size = (122, 116) },
        new(2, "Plum", Role.Supporter, "#B46AF0", "#7BD650", "#7A3AB8", "hop", Blobs.Plum) { Jaw = Jaw.Grin, Size = (118, 108), Pace = 1.1f },
        new(3, "Grumblecap", Role.Puzzler, "#FFE9CC", "#FF5A5A", "#B0402E", "walk", Growths.Mushroom) { Dyed = Dyed.Accent, Gaze = Gaze.Angry, Jaw = Jaw.Frown, Size = (120, 138), Pace = .95f },
        new(4, "Flitter", Role.Attacker, "#7C6BEA", "#FF9ACB", "#FFB52E", "fly", Flyers.Imp) { Gaze = Gaze.Angry, Jaw = Jaw.Fang, Size = (110, 130), Pace = 1.15f },
        new(5, "Sheetling", Role.Puzzler, "#E6F0FF", "#7BB8FF", "#4B6BD8", "hop", Blobs.Ghost) { Jaw = Jaw.Small, Size = (100, 126), Pace = .85f },
        new(6, "Pricklet", Role.Defender, "#6CC756", "#FF8FB8", "#2E7A3A", "walk", Growths.Cactus) { Gaze = Gaze.Angry, Jaw = Jaw.Wave, Size = (110, 130) },
        new(7, "Snorefox", Role.Supporter, "#FF9A4A", "#6C7CE0", "#8A4A2A", "walk", Beasts.Fox) { Gaze = Gaze.Sleepy, Jaw = Jaw.Wave, Size = (130, 120), Pace = .8f },
        new(8, "Pebbling", Role.Defender, "#A9B4DC", "#7BD650", "#5A6AB8", "walk", Growths.Pebble) { Jaw = Jaw.Slot, Size = (112, 104), Pace = .9f },
        new(9, "Inkblot", Role.Puzzler, "#4A5AC0", "#FFD02E", "#8AD8FF", "hop", Blobs.InkDrop) { Gaze = Gaze.Sleepy, Jaw = Jaw.Grin, Size = (120, 118) },
        new(10, "Nutkin", Role.Attacker, "#D87A3A", "#E0A04A", "#6A3A1E", "walk", Beasts.Squirrel) { Gaze = Gaze.Angry, Jaw = Jaw.Buck, Size = (104, 118), Pace = 1.25f },
        new(11, "Soapling", Role.Supporter, "#BFEFFF", "#E7A8FF", "#3F8BE8", "hop", Blobs.Bubble) { Dyed = Dyed.Both, Jaw = Jaw.Small, Size = (110, 112), Pace = .9f },
        new(12, "Cogmouse", Role.Attacker, "#C9D8EE", "#FF9AB0", "#D84A6A", "walk", Beasts.Mouse) { Jaw = Jaw.Buck, Size = (128, 96), Pace = 1.2f },
        new(13, "Lanternfly", Role.Supporter, "#E8524A", "#4A3A6A", "#B06A1E", "fly", Flyers.Firefly) { Jaw = Jaw.Grin, Size = (120, 112), Pace = 1.2f },
        new(14, "Puddle", Role.Puzzler, "#4FC3F7", "#FFFFFF", "#2257C8", "hop", Blobs.Puddle) { Jaw = Jaw.Wave, Size = (140, 84) },
        new(15, "Thistle", Role.Attacker, "#6FBF6A", "#C06AE8", "#4A7A2E", "fly", Flyers.Bird) { Gaze = Gaze.Angry, Jaw = Jaw.Small, Size = (106, 124), Pace = 1.1f },
        new(16, "Crumbler", Role.Defender, "#F0B46A", "#FF9AC0", "#8A4A1E", "walk", Growths.Biscuit) { Dyed = Dyed.Accent, Jaw = Jaw.Grin, Size = (126, 132), Pace = .85f },
        new(17, "Sootling", Role.Attacker, "#5A4A78", "#FF8A3A", "#FFB52E", "walk", Blobs.Soot) { Jaw = Jaw.Fang, Size = (118, 112), Pace = 1.2f },
        new(18, "Bellhop", Role.Supporter, "#FFCB3C", "#E0485A", "#9A5A1E", "walk", Beasts.Bell) { Jaw = Jaw.Small, Size = (112, 130) },
        new(19, "Mothling", Role.Puzzler, "#B9A2E8", "#F0A85A", "#7A4AC8", "fly", Flyers.Moth) { Dyed = Dyed.Accent, Jaw = Jaw.Small, Size = (110, 118), Pace = .95f },
        new(20, "Yawnbat", Role.Attacker, "#8A6AD8", "#C88AF0", "#5A3AA8", "fly", Flyers.Bat) { Dyed = Dyed.Both, Gaze = Gaze.Sleepy, Jaw = Jaw.Fang, Size = (110, 120), Pace = .85f },
        new(21, "Nipper", Role.Defender, "#FF7A5A", "#EAF2FF", "#5A3A6A", "walk", Lodgers.Teapot) { Gaze = Gaze.Angry, Jaw = Jaw.Frown, Size = (130, 124), Pace = 1.1f },
        new(22, "Downling", Role.Supporter, "#F4F6FF", "#7BB8FF", "#4B6BD8", "walk", Lodgers.Pillow) { Dyed = Dyed.Accent, Gaze = Gaze.Sleepy, Jaw = Jaw.Beak, Size = (126, 120), Pace = .85f },
        new(23, "Ringaling", Role.Attacker, "#FF6A6A", "#FFCB3C", "#5A3A6A", "walk", Lodgers.Clock) { Gaze = Gaze.Angry, Jaw = Jaw.Fang, Size = (118, 130), Pace = 1.3f },
        new(51, "Boulder King", Role.Defender, "#98A6E2", "#7BD650", "#FF8A1E", "heavy", Bosses.Golem) { Gaze = Gaze.Glow, Jaw = Jaw.Slot, Size = (210, 210), Grow = 1.5f },
        new(52, "Madame Moth", Role.Puzzler, "#C9B0F0", "#C8489A", "#8A3BDD", "heavy", Bosses.MothLady) { Dyed = Dyed.Accent, Jaw = Jaw.Wave, Size = (150, 200), Grow = 1.5f, Pace = 1.1f },
        new(53, "The Clockwork Toad", Role.Attacker, "#6FBF5A", "#C8483E", "#E8A02E", "heavy", Bosses.Toad) { Jaw = Jaw.Small, Size = (200, 180), Grow = 1.5f },
        new(54, "Captain Gloomfin", Role.Defender, "#E8D8B0", "#5A7AD8", "#FFD02E", "heavy", Bosses.Diver) { Dyed = Dyed.Both, Gaze = Gaze.Angry, Jaw = Jaw.Fang, Size = (170, 230), Grow = 1.45f },
        new(56, "The Great Yawn", Role.Supporter, "#DCE8FF", "#8FA0F0", "#5A6AC0", "heavy", GreatYawn.Build) { Dyed = Dyed.Accent, Gaze = Gaze.Sleepy, Jaw = Jaw.Small, Size = (200, 210), Grow = 1.5f, Pace = .75f },
    ];
}
