using ContentBuilder.Art;
using ContentBuilder.Board;
using ContentBuilder.Icons;
using ContentBuilder.Kit;
using ContentBuilder.Scenes;
using SkiaSharp;

namespace ContentBuilder.Atlases;

/// <summary>Pictures of single modes (leagues, guilds, shops, tavern, seasons), under the names that the game builds for them.</summary>
internal static class ModeSprites
{
    private static readonly Element[] Elements = Enum.GetValues<Element>();

    public static IEnumerable<Sprite> All() => [.. Leagues(), .. Guilds(), .. Shops(), .. Tags.All, .. LanternNight.Lanterns, .. Tavern(), .. Seasons(), .. Common()];

    private static IEnumerable<Sprite> Leagues()
    {
        for (int i = 0; i < Emblems.Leagues.Length; i++)
        {
            int step = i;
            var (name, tone) = Emblems.Leagues[i];
            yield return Sprite.Icon($"league_rank_{name}", 240, c => Emblems.League(c, tone, step));
            yield return Sprite.Icon($"league_box_{name}", 100, c => TreasureIcons.Chest(c, tone, tone, step == 2 ? Palette.Cream : Palette.Gold));
            yield return Sprite.Icon($"league_reward_box_open_{name}", 140, c => TreasureIcons.ChestOpen(c, tone));
            yield return Sprite.Icon($"advent_tier_type_{(name == "champion" ? "challenger" : name)}", 90, c => Emblems.League(c, tone, step));
        }
        for (int wins = 0; wins <= 10; wins++)
        {
            string number = wins.ToString();
            yield return new Sprite($"league_score{number}", 90, 80, c => c.Title(number, 45, 40, 62, SKColors.White, Palette.Red.Line, 7, maxWidth: 86, fillLow: Palette.Yellow.Base));
        }
        foreach (var (name, tone) in new[] { ("p", Palette.Purple), ("r", Palette.Red), ("g", Palette.Green), ("b", Palette.Blue) })
            yield return UiSprites.Sliced($"league_tournament_bg_{name}", 84, 84, new Border(36, 36, 36, 42), (c, r) => Frames.Item(c, r, tone, 20));
        foreach (var (name, tone) in new[] { ("off", Palette.Navy), ("won", Palette.Gold) })
        {
            yield return new Sprite($"league_bracket_{name}", 64, 64, c => Pipe(c, "M10,10 L34,10 Q54,10 54,30 L54,54", tone)) { Border = new(20, 32, 32, 20) };
            yield return new Sprite($"league_bracket_{name}_out", 44, 20, c => Pipe(c, "M10,10 L34,10", tone)) { Border = new(20, 0, 20, 0) };
        }
        yield return Sprite.Icon("ingame_i_battletype_win", 60, c => Emblems.Result(c, true, 0));
        yield return Sprite.Icon("ingame_i_battletype_lose", 60, c => Emblems.Result(c, false, 0));
        foreach (var (name, stars) in new[] { ("narrow", 1), ("normal", 2), ("perfect", 3), ("annihilate", 5) })
            yield return Sprite.Icon($"ingame_result_win_{name}", 260, c => Emblems.Result(c, true, stars));
        yield return Sprite.Icon("ingame_result_lose", 260, c => Emblems.Result(c, false, 0));
        yield return Sprite.Icon("ingame_result_battle_over", 260, c => Emblems.Result(c, true, 0));
    }

    /// <summary>Joins two players of a tournament with whoever wins.</summary>
    private static void Pipe(SKCanvas c, string way, Tone t)
    {
        c.Line(way, t.Line, 16);
        c.Line(way, t.Base, 10);
        c.At(-1.5f, -1.5f, 1, () => c.Line(way, t.Light.Fade(.8f), 3));
    }

    private static IEnumerable<Sprite> Guilds()
    {
        yield return Sprite.Icon("guild_mark_gold", 96, Emblems.GuildFrame);
        var tones = new[] { Palette.Red, Palette.Blue, Palette.Green, Palette.Purple, Palette.Yellow, Palette.Navy };
        var devices = new[] { Icons.Marks.Crown, Icons.Marks.Paw, Icons.Marks.Flame, Icons.Marks.Leaf, Icons.Marks.Moon, Icons.Marks.Sword, Icons.Marks.Heart, Icons.Marks.Bolt, Icons.Marks.Wing, Icons.Marks.Cup, Icons.Marks.Drop, Icons.Marks.Eye };
        for (int i = 0; i < 24; i++)
        {
            var (tone, device) = (tones[(i + i / 6) % tones.Length], devices[i % devices.Length]);
            yield return Sprite.Icon($"guild_mark_{i + 1:00}", 64, c => Emblems.GuildMark(c, tone, k =>
            {
                using var sign = Shape.Svg(device);
                k.At(0, 0, 1.1f, () => Icons.Marks.Emboss(k, sign, tone, Palette.Cream.Light));
            }));
        }
        foreach (var (name, tone) in new[] { ("player", Palette.Blue), ("opponent", Palette.Red) })
        {
            yield return UiSprites.Sliced($"guild_war_field_{name}_team_bg", 84, 84, new Border(36, 36, 36, 42), (c, r) => Frames.Item(c, r, tone, 20));
            yield return UiSprites.Sliced($"guild_war_field_{name}_team_frame", 88, 88, new Border(40, 40, 40, 46), (c, r) => Frames.Hero(c, r, tone, Palette.Gold));
        }
        foreach (var (castle, draw) in new (string, Action<SKCanvas, Tone, int>)[] { ("keep", CastleIcons.Keep), ("castle", CastleIcons.Castle), ("citadel", CastleIcons.Citadel) })
            foreach (var (name, tone) in new[] { ("left", Palette.Blue), ("right", Palette.Red) })
                for (int damage = 0; damage < 3; damage++)
                {
                    int broken = damage;
                    yield return Sprite.Icon($"guild_{castle}_{name}_{damage}", 120, c => draw(c, tone, broken));
                }
        yield return Sprite.Icon("guild_war_search", 130, SocialIcons.Lens);
        yield return Sprite.Icon("common_i_guild_manager", 44, SocialIcons.Crown);
        yield return Sprite.Icon("common_i_guild_commander", 44, SocialIcons.Medal);
        yield return Sprite.Icon("common_i_guild_crew", 44, c => SocialIcons.Person(c, Palette.Blue));
    }

    private static IEnumerable<Sprite> Shops()
    {
        foreach (var (name, tone, picture) in new (string, Tone, Action<SKCanvas>)[]
        {
            ("shop", Palette.Red, c => MoneyIcons.Coin(c, Palette.Gold, Icons.Marks.Star)), ("guild", Palette.Blue, PlaceIcons.Guild),
            ("league", Palette.Purple, PlaceIcons.Trophy), ("mileage", Palette.Green, SocialIcons.Crown),
        })
            yield return new Sprite($"shop_sign_{name}", 170, 110, c =>
            {
                c.Line("M52,6 L52,24 M118,6 L118,24", Palette.Wood.Line, 6);
                Panels.Card(c, new SKRect(10, 20, 160, 96), Palette.Wood, 16, 3.4f);
                Panels.Card(c, new SKRect(20, 28, 150, 86), tone, 12, 2.4f);
                c.At(85, 57, .62f, () => picture(c));
            });
        foreach (var (name, icon) in new (string, Action<SKCanvas>)[]
        {
            ("starter", c => TreasureIcons.Gift(c, Palette.Blue, Palette.Yellow)), ("relay", c => IconBook.Paint(c, "boots")), ("custom", c => IconBook.Paint(c, "choice_box")),
            ("deal", c => IconBook.Paint(c, "bell")), ("daily", PlaceIcons.Calendar), ("weekly", GearIcons.Anvil), ("growth", c => BoostIcons.Potion(c, Palette.Purple, 1)),
            ("dia", MoneyIcons.Crystal), ("gold", c => IconBook.Paint(c, "gold_pile")), ("season_pass", PlaceIcons.SeasonPass), ("monthly", c => IconBook.Paint(c, "mail")),
            ("event_pass", c => IconBook.Paint(c, "boost_feather")),
        })
            foreach (bool on in new[] { true, false })
                yield return new Sprite($"packageshop_sub_category_{name}_{(on ? "selected" : "deselected")}", 96, 96, c =>
                {
                    Panels.Card(c, new SKRect(6, 6, 90, 84), on ? Palette.Yellow : Palette.Cream, 18);
                    c.At(48, 45, on ? .68f : .58f, () => icon(c));
                });
    }

    private static IEnumerable<Sprite> Tavern()
    {
        foreach (var e in Elements)
        {
            string color = e.ToString().ToLowerInvariant();
            yield return new Sprite($"tavern_bg_pickup_{color}", 200, 260, c => Frames.Ground(c, new SKRect(0, 0, 200, 260), Palette.Of(e)));
            yield return Pack($"pickup_{color}", Palette.Of(e));
            yield return Sprite.Icon($"tavern_pack_pickup_attribute_{color}", 60, c => Blocks.Draw(c, e));
            yield return Sprite.Icon($"advent_frame_block_{color}", 60, c => PowerBlocks.Reinforced(c, e));
        }
        yield return Pack("pickup_Rest", Palette.Steel);
        yield return Pack("hero", Palette.Blue);
    }

    /// <summary>The ground of a call in the tavern: light behind whoever may come.</summary>
    private static Sprite Pack(string name, Tone t) => new($"tavern_pack_{name}", 226, 330, c =>
    {
        using var edge = Shape.Box(5, 5, 216, 314, 24);
        using var inside = Shape.Box(15, 15, 196, 292, 16);
        c.Drop(edge, 5, .4f);
        c.Toy(edge, Palette.Gold, 3.4f, 7, .3f);
        c.Toy(inside, t, 2.6f, 8);
        c.Inside(inside, () =>
        {
            for (int i = 0; i < 12; i++) c.At(113, 132, 1, () => c.Flat(Shape.Svg("M0,0 L-34,-260 L34,-260Z"), t.Light.Fade(.34f)), i * 30);
            c.Halo(113, 132, 130, SKColors.White, .75f);
        });
    });

    private static IEnumerable<Sprite> Seasons()
    {
        foreach (var (name, step) in new[] { ("easy", 1), ("normal", 2), ("hard", 3), ("extreme", 4), ("hell", 5) })
        {
            yield return Sprite.Icon($"advent_difficulty_{name}", 80, c => Emblems.Difficulty(c, step));
            if (step <= 3) yield return Sprite.Icon($"common_difficulty_stamp_{name}", 80, c => Emblems.Difficulty(c, step));
        }
        foreach (var (name, tone) in new[] { ("common", Palette.Green), ("normal", Palette.Blue), ("rare", Palette.Purple) })
            yield return Sprite.Icon($"expedition_grade_{name}", 60, c => MoneyIcons.Coin(c, tone, MoneyIcons.Compass()));
        foreach (int grade in Enumerable.Range(1, 5)) yield return Sprite.Icon($"expedition_condition_star{grade}", 60, c => Stars.Ring(c, grade));
    }

    private static IEnumerable<Sprite> Common()
    {
        foreach (var (name, paint) in new (string, Action<SKCanvas>)[]
        {
            ("campaign", PlaceIcons.Campaign), ("tower", PlaceIcons.Tower), ("skyisland", PlaceIcons.SkyIsland), ("league", PlaceIcons.Trophy), ("tophonor", PlaceIcons.Podium),
            ("war", c => CastleIcons.Castle(c, Palette.Red, 0)), ("raid", PlaceIcons.Dragon), ("duel", PlaceIcons.Arena), ("advent", PlaceIcons.Comet),
        })
            yield return Sprite.Icon($"common_i_battletype_{name}", 56, paint);
        yield return Sprite.Icon("common_i_hero", 56, GearIcons.Helmet);
        yield return Sprite.Icon("common_i_helper", 56, PlaceIcons.Cat);
        yield return Sprite.Icon("common_i_seasonpass", 56, PlaceIcons.SeasonPass);
        yield return UiSprites.Sliced("common_btn_m_basic_brown", 84, 70, new Border(32, 30, 32, 36), (c, r) => Keys.Box(c, r, Palette.Wood));
        yield return Sprite.Icon("common_btn_mission", 80, PlaceIcons.Quest);
        yield return Sprite.Icon("common_btn_mission_c", 80, PlaceIcons.SeasonPass);
        foreach (var (name, tone) in new[] { ("campaign", Palette.Red), ("growth", Palette.Green), ("league", Palette.Purple) }) yield return new Sprite($"ranking_curtain_{name}", 128, 324, c => Curtain.Paint(c, tone));
        // With and without the player's colour symbols: our sweets carry their mark anyway.
        foreach (int i in new[] { 1, 3 }) yield return Sprite.Icon($"common_btn_block_color_type{i}", 130, c => Emblems.Wheel(c, [Element.Red, Element.Green, Element.Blue]));
        foreach (int i in new[] { 2, 4 }) yield return Sprite.Icon($"common_btn_block_color_type{i}", 130, c => Emblems.Wheel(c, [Element.Yellow, Element.Purple]));
        foreach (var role in Enum.GetValues<Role>()) yield return Sprite.Icon($"sign_class_{role}", 40, c => ClassMark.Sign(c, role, Palette.Ink.Fade(.6f)));
    }
}
