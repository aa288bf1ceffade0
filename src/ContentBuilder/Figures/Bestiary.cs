namespace ContentBuilder.Figures;

internal static class Bestiary
{
    public static readonly Monster Jelly = new("Jelly", Build.Slime, "#5ED6A8", "#FFC640", "#3A8A6A");
    public static readonly Monster Plum = new("Plum", Build.Slime, "#C07BF2", "#FF7A9A", "#7A3AB8");
    public static readonly Monster Cap = new("Grumblecap", Build.Mushroom, "#FFE9CC", "#FF5A5A", "#B0402E");
    public static readonly Monster Imp = new("Flitter", Build.Imp, "#7C6BEA", "#FF9ACB", "#FFB52E");
    public static readonly Monster Golem = new("Boulder King", Build.Golem, "#98A6E2", "#7BD650", "#FF8A1E", true);
    public static readonly Monster Wisp = new("Sheetling", Build.Ghost, "#DCEBFF", "#7BB8FF", "#4B6BD8");
    public static readonly Monster Prick = new("Pricklet", Build.Cactus, "#6CC756", "#FF8FB8", "#2E7A3A");
}
