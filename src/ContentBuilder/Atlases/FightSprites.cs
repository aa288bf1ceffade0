using ContentBuilder.Art;
using ContentBuilder.Icons;
using ContentBuilder.Kit;

namespace ContentBuilder.Atlases;

/// <summary>What only battles show: white light to tint, small signs, the pictures of the signature moves, marks.</summary>
internal static class FightSprites
{
    public static IEnumerable<Sprite> All() =>
    [
        Sprite.Icon("fx_cut", 200, BattleLights.Cut),
        new Sprite("fx_gash", 200, 28, c => BattleLights.Gash(c, 200, 28)),
        new Sprite("fx_pillar", 72, 180, c => BattleLights.Pillar(c, 72, 180)) { Pivot = new(.5f, 1) },
        Sprite.Icon("fx_dome", 190, BattleLights.Dome),
        Sprite.Icon("fx_circle", 190, BattleLights.Circle),
        Sprite.Icon("fx_quake", 190, BattleLights.Quake),
        Sprite.Icon("fx_shard_1", 44, c => BattleLights.Shard(c, 0)),
        Sprite.Icon("fx_shard_2", 44, c => BattleLights.Shard(c, 1)),
        Sprite.Icon("fx_shard_3", 44, c => BattleLights.Shard(c, 2)),
        Sign("plus", BattleSigns.Plus),
        Sign("drop", BattleSigns.Drop),
        Sign("up", c => BattleSigns.Up(c, Palette.Yellow)),
        Sign("up_red", c => BattleSigns.Up(c, Palette.Red)),
        Sign("down", BattleSigns.Down),
        Sign("guard", BattleSigns.Guard),
        Sign("note", BattleSigns.Note),
        Sign("gloom", BattleSigns.Gloom),
        Sign("thorn", BattleSigns.Thorn),
        Sign("flame", BattleSigns.Flame),
        Sign("link", BattleSigns.Link),
        Sign("book", BattleSigns.Book),
        Sign("wheat", BattleSigns.Wheat),
        Sign("snore", BattleSigns.Snore),
        Sign("mute", StatusSigns.Mute),
        Status("attack_up", Palette.Red, Marks.Sword, 1), Status("attack_down", Palette.Red, Marks.Sword, -1),
        Status("defense_up", Palette.Blue, Marks.Shield, 1), Status("defense_down", Palette.Blue, Marks.Shield, -1),
        Status("mana_up", Palette.Blue, Marks.Drop, 1), Status("mana_down", Palette.Purple, Marks.Drop, -1),
        Status("critical_up", Palette.Yellow, Marks.StarOutline, 1), Status("dodge_up", Palette.Green, Marks.Wing, 1),
        Status("skill_up", Palette.Yellow, Marks.Bolt, 1), Status("heal_down", Palette.Green, Marks.Heart, -1),
        Status("taunt", Palette.Red, StatusIcons.Fist), Status("blind", Palette.Navy, Marks.Eye),
        Status("shelter", Palette.Green, StatusIcons.Umbrella), Status("exposed", Palette.Red, StatusIcons.Broken),
        Status("curse", Palette.Purple, Marks.Moon),
        Sprite.Icon("fx_mark_corner", 56, BattleSigns.Corner),
        Sprite.Icon("fx_mark_pointer", 64, BattleSigns.Pointer),
        Sprite.Icon("fx_mark_weak", 110, c => BattleSigns.Weak(c, Palette.Yellow)),
        Sprite.Icon("fx_mark_weak_last", 110, c => BattleSigns.Weak(c, Palette.Red)),
        new Sprite("fx_curtain", 380, 24, c => Curtains.Draw(c, 380, 24)),
        Sprite.Icon("fx_crest_lion", 300, Crests.Lion),
        Sprite.Icon("fx_crest_wave", 300, static c => c.At(0, 0, .8f, () => Crests.Wave(c))),
        Sprite.Icon("fx_crest_lantern", 300, Crests.Lantern),
        Sprite.Icon("fx_pop_white", 170, c => Debris.Pop(c, Palette.Steel)),
        .. Enum.GetValues<Element>().SelectMany(Colored),
    ];

    private static IEnumerable<Sprite> Colored(Element element)
    {
        string name = element.ToString().ToLowerInvariant();
        var tone = Palette.Of(element);
        yield return Sprite.Icon($"fx_pop_{name}", 170, c => Debris.Pop(c, tone));
        for (int i = 0; i < 2; i++)
        {
            int kind = i;
            yield return Sprite.Icon($"fx_mist_{name}_{i + 1}", 64, c => Debris.Mist(c, kind, tone with { Line = tone.Shade }));
        }
    }

    private static Sprite Status(string name, Tone tone, string mark, int arrow = 0) => Sign(name, c => StatusSigns.Draw(c, mark, tone, arrow));

    private static Sprite Sign(string name, Action<SkiaSharp.SKCanvas> paint) => Sprite.Icon($"fx_sign_{name}", 60, c => c.At(0, 0, .94f, () => paint(c)));
}
