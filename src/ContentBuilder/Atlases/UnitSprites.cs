using ContentBuilder.Art;
using ContentBuilder.Board;
using ContentBuilder.Icons;
using ContentBuilder.Kit;
using SkiaSharp;

namespace ContentBuilder.Atlases;

/// <summary>Frames, slots and marks of heroes, helpers, items and players, under the names that the game builds for them.</summary>
internal static class UnitSprites
{
    private static readonly (string Name, Tone Tone)[] Colors =
    [
        ("red", Palette.Red), ("yellow", Palette.Yellow), ("green", Palette.Green), ("blue", Palette.Blue), ("purple", Palette.Purple),
        ("neutral", Palette.Stone), ("gray", Palette.Off),
    ];

    private static readonly (string Name, Tone Tone)[] Grades =
    [
        ("common", Palette.Cream), ("uncommon", Palette.Green), ("rare", Palette.Blue), ("unique", Palette.Purple), ("epic", Palette.Gold), ("legend", Palette.Red),
    ];

    private static readonly (string Name, Role Role)[] Classes =
        [("attack", Role.Attacker), ("defence", Role.Defender), ("puzzle", Role.Puzzler), ("support", Role.Supporter)];

    public static IEnumerable<Sprite> All() => [.. HeroFrames(), .. Slots(), .. Marks(), .. Ranks(), .. Scenes.LegendRooms.Floors, .. CostumeWindows.All];

    private static IEnumerable<Sprite> HeroFrames()
    {
        foreach (var (name, tone) in Colors)
        {
            foreach (string size in new[] { "", "small_", "large_", "deck_list_" })
                yield return Frame($"unit_frame_{size}{name}", (c, r) => Frames.Hero(c, r, tone, Palette.Steel));
            if (tone == Palette.Off) continue;
            foreach (var grade in CardGrade.All)
            {
                yield return Frame($"card_frame_{name}_{grade.Name}", (c, r) => grade.Frame(c, r, tone));
                yield return UiSprites.Sliced($"card_plate_{name}_{grade.Name}", 64, 50, new Border(26, 24, 26, 30), (c, r) => grade.Plate(c, r, tone));
            }
            foreach (string size in new[] { "", "small_", "large_" })
                yield return Frame($"unit_frame_{size}{name}_star6", (c, r) => Frames.Noble(c, r, tone));
            yield return Frame($"ingame_frame_{name}", (c, r) => Frames.Hero(c, r, tone, tone with { Base = tone.Light }));
            yield return Frame($"ingame_frame_{name}_star6", (c, r) => Frames.Noble(c, r, tone));
            yield return new Sprite($"unit_info_{name}_floor", 520, 130, c => c.At(260, 56, 1, () => Scenes.Wallpaper.Floor(c, tone)));
            yield return UiSprites.Sliced($"unit_costume_list_frame_bg_{name}", 72, 64, new Border(28, 28, 28, 34), (c, r) => Frames.Item(c, r, tone, 20));
        }
        foreach (var grade in CardGrade.All) yield return Sprite.Icon($"card_crest_{grade.Name}", grade.Name == "light" ? 80 : 64, grade.Crest);
        foreach (var (name, tone) in Colors.Where(color => color.Name != "neutral"))
        {
            yield return Frame($"unit_frame_soul_stone_{name}", (c, r) => Frames.Hero(c, r, tone, Palette.Purple, 30));
            yield return UiSprites.Plain($"unit_info_class_bg_{(name == "gray" ? "none" : name)}", 56, 56, (c, r) => Disc(c, r, tone));
        }
        for (int grade = 1; grade <= 3; grade++)
        {
            var metal = grade switch { 1 => Frames.Bronze, 2 => Palette.Steel, _ => Palette.Gold };
            yield return Frame($"helper_frame_small_0{grade}", (c, r) => Frames.Hero(c, r, Palette.Green, metal, 24));
        }
    }

    private static void Disc(SKCanvas c, SKRect r, Tone t)
    {
        using var disc = Shape.Oval(r.MidX, r.MidY, r.Width / 2, r.Height / 2);
        c.Drop(disc, 3, .35f);
        c.Toy(disc, t, 3, 7);
        c.Rim(Shape.Oval(r.MidX, r.MidY, r.Width * .4f, r.Height * .4f), t.Light.Fade(.7f), 2);
    }

    private static IEnumerable<Sprite> Slots()
    {
        foreach (var (name, tone) in Grades)
        {
            yield return Slot($"itemslot_{name}", (c, r) => Frames.Item(c, r, tone));
            yield return Slot($"itemslot_li_{name}", (c, r) => Frames.Item(c, r, tone, 24));
            yield return Slot($"ingame_helper_boost_slot_{name}", (c, r) => Frames.Item(c, r, tone, 26));
            yield return Slot($"boost_item_slot_{name}", (c, r) => Frames.Item(c, r, tone, 26));
            if (name == "legend") continue;
            yield return Slot($"equip_slot_{name}", (c, r) => Frames.Item(c, r, tone, 22));
            foreach (var (category, mark) in new[] { ("weapon", Icons.Marks.Sword), ("armor", Icons.Marks.Shield), ("acc", Icons.Marks.Crown) })
                yield return UiSprites.Plain($"equip_slot_{name}_{category}", 84, 84, (c, r) =>
                {
                    Frames.Item(c, r, tone, 22);
                    c.At(r.MidX, r.MidY, 1.15f, () => c.Flat(Shape.Svg(mark), tone.Deep.Fade(.45f)));
                });
        }
        yield return Slot("itemslot_user_info", (c, r) => Frames.Item(c, r, Palette.Steel));
    }

    private static IEnumerable<Sprite> Marks()
    {
        foreach (var (name, role) in Classes)
        {
            yield return Sprite.Icon($"unit_class_{name}", 42, c => ClassMark.Draw(c, role));
            yield return Sprite.Icon($"unit_class_{name}_02", 34, c => c.At(0, 0, 1.5f, () => ClassMark.Sign(c, role, ClassMark.ToneOf(role).Line)));
            yield return Sprite.Icon($"unit_class_{name}_03", 30, c => ClassMark.Draw(c, role));
            yield return Sprite.Icon($"unit_info_class_{name}", 60, c => ClassMark.Draw(c, role));
            yield return Sprite.Icon($"ingame_unit_class_{name}", 32, c => ClassMark.Draw(c, role));
        }
        foreach (var e in Enum.GetValues<Element>())
        {
            string color = e.ToString().ToLowerInvariant();
            foreach (var (prefix, size) in new[] { ("unit_frame_attribute_", 34f), ("unit_info_attribute_", 46f), ("ingame_enemy_attribute_", 28f), ("common_block_", 40f) })
                yield return Sprite.Icon(prefix + color, size, c => Blocks.Draw(c, e));

            // It lies on the glim itself, and so is the sign alone.
            yield return Sprite.Icon("common_enemy_attribute_" + color, 34, c => PowerBlocks.Symbol(c, e));
        }
        foreach (var (name, tone) in new[] { ("gold", Palette.Yellow), ("promote", Palette.Red), ("awaken", Palette.Purple), ("off", Palette.Off) })
        {
            yield return Sprite.Icon($"star_{name}", 28, c => Stars.Star(c, tone));
            yield return Sprite.Icon($"star_{name}_big", 64, c => Stars.Star(c, tone));
        }
        yield return Sprite.Icon("star_socket", 28, Stars.Socket);
        yield return Sprite.Icon("star_socket_big", 64, Stars.Socket);
    }

    private static IEnumerable<Sprite> Ranks()
    {
        var plain = new Border(28, 28, 28, 34);
        yield return UiSprites.Sliced("common_list_bg", 72, 64, plain, (c, r) => Panels.Card(c, r, Palette.Cream));
        yield return UiSprites.Sliced("common_list_rank_mine", 72, 64, plain, (c, r) => Panels.Card(c, r, Palette.Green with { Light = SKColor.Parse("#F2FFD0"), Base = SKColor.Parse("#D9F7A0"), Shade = SKColor.Parse("#B6E576"), Deep = Palette.Green.Base }));
        for (int i = 1; i <= 4; i++)
        {
            int place = i;
            if (place <= 3) yield return UiSprites.Sliced($"common_list_rank_{place}", 72, 64, plain, (c, r) => Panels.Card(c, r, RankTone(place)));
            if (place <= 3) yield return Sprite.Icon($"common_rank_mark_{place}_big", 92, c => Stars.Rank(c, place));
            yield return Sprite.Icon($"common_rank_mark_{place}", 60, c => Stars.Rank(c, place));
            yield return Sprite.Icon($"common_rank_mark_{place}_s", 40, c => Stars.Rank(c, place));
        }
        yield return Sprite.Icon("common_rank_mark_mine", 60, c => c.At(0, 0, .8f, () => MoneyIcons.Coin(c, Palette.Green, Icons.Marks.Star)));
    }

    /// <summary>The metal as a pale wash, so that texts on the row stay readable.</summary>
    private static Tone RankTone(int place)
    {
        var t = place switch { 1 => Palette.Gold, 2 => Palette.Steel, _ => Frames.Bronze };
        return t with { Light = SKColors.White, Base = Ink.Mix(t.Light, SKColors.White, .35f), Shade = t.Light, Deep = t.Base };
    }

    private static Sprite Frame(string name, Action<SKCanvas, SKRect> paint) => UiSprites.Sliced(name, 88, 88, new Border(40, 40, 40, 46), paint);

    private static Sprite Slot(string name, Action<SKCanvas, SKRect> paint) => UiSprites.Sliced(name, 84, 84, new Border(36, 36, 36, 42), paint);
}
