using System.Globalization;
using System.Numerics;
using Game.Battle.Effects;
using Game.Battle.Hud;
using Game.Battle.Skills;
using Game.Battle.Skills.Functions;
using Game.Battle.Skills.Functions.Shapes;
using Game.Shell;
using QvCore.Puzzle.Common;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Battle.Tests.Fights;

/// <summary>The effects that the tables name, and what is seen of a hit whatever its effect does.</summary>
public sealed class EffectTests : IClassFixture<PackagedTables>
{
    private readonly PackagedTables _tables;

    public EffectTests(PackagedTables tables)
    {
        _tables = tables;
        LayoutLibrary.Register(typeof(ContentPackage).Assembly);
        LayoutLibrary.Open(Path.Combine(Checkout.Root, "content", "Layouts"));
    }

    [Fact]
    public void Every_effect_that_a_table_names_can_be_played()
    {
        var tables = _tables.Manager;
        IEnumerable<string?> effects =
        [
            .. tables.FunctionFxRepository.GetValues().SelectMany(static row => new[] { row.Normal, row.Costume1, row.Costume2, row.Costume3, row.Awaken }),
            .. tables.SkillFunctionRepository.GetValues().SelectMany(static row => new[] { row.OptionFx1, row.OptionFx2, row.OptionFx3 }),
            .. tables.StatusEffectFunctionRepository.GetValues().SelectMany(static row => new[] { row.OptionFx1, row.OptionFx2, row.OptionFx3 }),
        ];
        IEnumerable<string> comings =
        [
            .. tables.MonsterRepository.GetValues().Where(static row => !string.IsNullOrEmpty(row.SummonFx)).Select(static row => "Fx/fx_ingame/fx_summon/" + row.SummonFx),
            .. tables.MonsterRepository.GetValues().Where(static row => !string.IsNullOrEmpty(row.DeathFx)).Select(static row => "Fx/fx_ingame/fx_death/" + row.DeathFx),
        ];
        Assert.DoesNotContain(effects.Distinct(), static name => !string.IsNullOrEmpty(name) && !CanPlay("FX/" + name));
        Assert.DoesNotContain(comings.Distinct(), static path => !LayoutLibrary.Has(path));
    }

    /// <summary>The numbers of a blow account for all of it, whether the effect strikes once, in parts, not at all, or does not exist.</summary>
    [Theory]
    [InlineData("", 1)]
    [InlineData("""<Event time="0.3" call="CallHit" with="hit" />""", 1)]
    [InlineData("""<Event time="0.1" call="CallHit" with="part" /><Event time="0.2" call="CallHit" with="part" /><Event time="0.3" call="CallHit" with="part" />""", 3)]
    [InlineData("""<Event time="0.1" call="CallCast" with="nobody" />""", 1)]
    public void Whatever_an_effect_does_all_of_a_hit_is_seen(string events, int numbers)
    {
        var fight = new Fight(_tables.Manager, [1001], [_tables.Manager.MonsterRepository.GetValues()[0].Id]);
        var canvases = LayoutLibrary.Load("UI/Ingame/UICanvas").Create<UICanvas>();
        var skills = new FxUtils(canvases);
        var layout = LayoutLibrary.Read($"""
            <FxFunction size="0" also="ClipPlayer" playsOnShow="false">
              <Clip name="play" length="0.5">{events}</Clip>
              <FxHitData name="hit" dockerType="target_alives" size="0" /><FxHitData name="part" dockerType="target_alives" applyAmount="0.4" size="0" />
            </FxFunction>
            """);
        var hit = new SkillHitInfo(QvMetaTable.Defines.FunctionType.None, fight.Enemy, fight.Hero);
        hit.FunctionOutputs.Add(new FunctionDamage { Damage = -100 });
        hit.ApplyFunction();
        var timeline = new FxTimeline(skills.Fx, new HitShow(skills.Numbers, static (_, _, _) => Array.Empty<object>().GetEnumerator()), layout.Template.Get<FxFunction>()!,
            new FxCaster(fight.Hero), fight.Hero, [hit]);
        fight.Run(timeline.Run());
        long[] amounts = [.. ReadNumbers(canvases).Select(static number => long.Parse(number, CultureInfo.InvariantCulture))];
        Assert.Equal((numbers, 100), (amounts.Length, amounts.Sum()));
    }

    /// <summary>Three blows of damage that also takes the target's buffs away.</summary>
    [Fact]
    public void What_cannot_be_shared_is_seen_with_the_first_blow()
    {
        List<IFunctionBase> outputs = [new FunctionDamageRemoveSEs([]) { Damage = -100 }, new FunctionManaDamage(-10)];
        (float From, float To)[] blows = [(0, 0.4f), (0.4f, 0.8f), (0.8f, 1)];
        var seen = blows.Select(blow => HitShow.Slice(outputs, blow.From, blow.To)).ToList();
        Assert.Equal([3, 2, 2], seen.Select(static parts => parts.Count));
        Assert.IsType<FunctionRemoveSEs>(seen[0][1]);
        Assert.Equal((-100, -10), (seen.Sum(static parts => parts.OfType<FunctionDamage>().Sum(static part => part.Damage)), seen.Sum(static parts => parts.OfType<FunctionManaDamage>().Sum(static part => part.ManaDamage))));
    }

    /// <summary>However much of it the shield has taken. Some come too late, when their target has fallen.</summary>
    [Theory]
    [InlineData(-100, "100")]
    [InlineData(0)]
    public void The_number_of_a_block_says_what_its_blow_was_worth(long damage, params string[] numbers)
    {
        var fight = new Fight(_tables.Manager, [1001], [_tables.Manager.MonsterRepository.GetValues()[0].Id]);
        var canvases = LayoutLibrary.Load("UI/Ingame/UICanvas").Create<UICanvas>();
        fight.Enemy.AddFunction(new FunctionBarrier(30, null, null));
        var hit = new BlockHitInfo(new BlockAttack(BlockType.Red, BlockTypeExt.Normal, BlockCategory.Normal, EBlockDestroyReason.NormalMatch, 0, [fight.Hero]), fight.Enemy);
        hit.FunctionOutputs.Add(new FunctionDamage { Damage = damage });
        hit.ApplyFunction();
        new FxUtils(canvases).Numbers.Show(hit);
        Assert.Equal(numbers, ReadNumbers(canvases));
    }

    [Fact]
    public void What_lasts_on_a_unit_goes_with_its_own_status_effect()
    {
        var fx = new IngameFx(LayoutLibrary.Load("UI/Ingame/UICanvas").Create<UICanvas>());
        var template = LayoutLibrary.Load("FX/Lasting/stun").Template.Get<FxFunction>()!.Moments[0].Data.FxTemplate!;
        var view = new GameObject("unit").Add<Somebody>();
        foreach (var (effect, unit) in new[] { (12, 7), (123, 17), (12, 8) }) fx.Attach(template, view, effect, unit);
        fx.CancelStatusEffect(12, 7);
        List<(int, long)> left = [];
        foreach (var child in view.GameObject.Children)
            if (child.ActiveSelf) left.Add(child.Get<FxLinker>()!.Derived);
        Assert.Equal([(12, 8), (123, 17)], left.Order());
    }

    [Fact]
    public void An_effect_that_ended_early_does_not_end_the_next_one_with_its_object()
    {
        var fx = new IngameFx(LayoutLibrary.Load("UI/Ingame/UICanvas").Create<UICanvas>());
        var template = new GameObject("spark");
        var first = fx.Create(template, default, CanvasLayer.Fx, ReqType.New)!;
        var end = fx.ReleaseLater(first, 1);
        Assert.True(end.MoveNext());
        fx.Release(first);
        Assert.Same(first, fx.Create(template, default, CanvasLayer.Fx, ReqType.New));
        Assert.False(end.MoveNext());
        Assert.True(first.ActiveSelf);
    }

    [Theory]
    [InlineData("team_caster", -534)]
    [InlineData("team_target", 346)]
    public void A_team_has_a_place_of_its_own(string docker, float y)
    {
        var fight = new Fight(_tables.Manager, [1001], [_tables.Manager.MonsterRepository.GetValues()[0].Id]);
        var canvases = LayoutLibrary.Load("UI/Ingame/UICanvas").Create<UICanvas>();
        var skills = new FxUtils(canvases);
        var layout = LayoutLibrary.Read($"""
            <FxFunction size="0" setMode="manual">
              <FxCastData name="cast" times="0.1" dockerType="{docker}" teamXPos="0.75" size="0"><Group id="_fxTemplate" name="here" active="false" /></FxCastData>
            </FxFunction>
            """);
        fight.Run(new FxTimeline(skills.Fx, new HitShow(skills.Numbers, static (_, _, _) => Array.Empty<object>().GetEnumerator()), layout.Template.Get<FxFunction>()!,
            new FxCaster(fight.Hero), fight.Hero, []).Run());
        Assert.Equal(new System.Numerics.Vector2(180, y), canvases[CanvasLayer.Fx].GameObject.Find("here")!.Transform.Position);
    }

    [Theory]
    [InlineData(ReqType.Null, 10, false)]
    [InlineData(ReqType.New, 10, true)]
    [InlineData(ReqType.Reuse, 10, true)]
    [InlineData(ReqType.UnLimit, 11, true)]
    public void The_eleventh_effect_of_a_kind_is_what_its_user_asked_for(ReqType request, int playing, bool isGiven)
    {
        FrameLoop.Reset();
        var (template, layer) = (new GameObject("spark"), new GameObject("layer"));
        var pool = new IngameFxPool(new GameObject("battle"));
        for (int i = 0; i < 10; i++) pool.Take(template, layer, ReqType.New)!.SetActive(true);
        var last = pool.Take(template, layer, request);
        if (last != null) last.SetActive(true);
        int active = 0;
        foreach (var child in layer.Children) active += child.ActiveSelf ? 1 : 0;
        Assert.Equal((playing, isGiven), (active, last != null));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.3f)]
    [InlineData(1)]
    public void What_is_left_of_the_points_of_a_flight_lies_on_its_curve(float way)
    {
        List<Vector2> points = [new(0, 0), new(0, 8), new(8, 8), new(9, 1)];
        Vector2 place = ProjectileBase.CubicCurve(points[0], points[1], points[2], points[3], way);
        while (points.Count > 1) points = ProjectileBase.GetLerpPoint(points, way);
        Assert.Equal(place, points[0]);
    }

    /// <summary>Twice as fast as it was asked to be, and with something to be seen at its aim.</summary>
    [Fact]
    public void A_flight_is_over_when_its_explosion_has_been_seen()
    {
        FrameLoop.Reset();
        var flight = LayoutLibrary.Read("""<Comp_Bezier size="0" pace="2"><Group id="_explosion" active="false" /></Comp_Bezier>""").Create<Comp_Bezier>();
        int arrivals = 0;
        flight.Play(new Vector2(300, 0), 1, _ => arrivals++);
        List<(float, bool, int)> seen = [];
        for (int tenth = 0; tenth < 12; tenth++)
        {
            for (int frame = 0; frame < 6; frame++) FrameLoop.Step();
            if (tenth is 3 or 5 or 11) seen.Add((MathF.Round(flight.Transform.Position.X), flight.GameObject.Child(0).ActiveSelf, arrivals));
        }

        Assert.Equal([(240, false, 0), (300, true, 0), (300, true, 1)], seen);
    }

    /// <summary>Numbers and the sign of a cascade are used again and again.</summary>
    [Theory]
    [InlineData("UI/Ingame/UIHit")]
    [InlineData("UI/Ingame/UIComboNotice")]
    public void What_has_played_before_leaves_nothing_crooked(string path)
    {
        string[] clips = [.. Make().Clips.Select(static clip => clip.Name)];
        foreach (string before in clips)
        {
            foreach (string clip in clips)
            {
                var used = Make();
                End(used, before);
                Assert.Equal(End(Make(), clip), End(used, clip));
            }
        }

        ClipPlayer Make() => LayoutLibrary.Load(path).Create(null).GetInChildren<ClipPlayer>()!;

        static List<(Vector2 Place, Vector2 Scale, float Slant)> End(ClipPlayer player, string clip)
        {
            player.Play(clip);
            player.JumpToEnd();
            List<Transform> all = [];
            player.GameObject.GetAllInChildren(all);
            return all.ConvertAll(static part => (part.AnchoredPosition, part.Scale, part.Rotation));
        }
    }

    private sealed class Somebody : UIUnitBase
    {
        public override Transform Body => Transform;
    }

    private static IEnumerable<string> ReadNumbers(UICanvas canvases)
    {
        List<UIHit> made = [];
        canvases[CanvasLayer.UIValue].GameObject.GetAllInChildren(made);
        return made.Where(static number => number.GameObject.ActiveSelf).Select(static number => number.GameObject.GetInChildren<Text>()!.Value);
    }

    private static bool CanPlay(string path)
    {
        if (!LayoutLibrary.Has(path)) return false;
        var template = LayoutLibrary.Load(path).Template;
        if (template.Get<UIStack>() != null) return true;
        return IsComplete("Card") && IsComplete("Field");

        bool IsComplete(string part) => FxUtils.Find(path, part) is { Moments: var moments } && moments.Any(static moment => moment.Data is FxHitData or FxPuzzleData || Lasts(moment.Data));
        static bool Lasts(FxData data) => data.FxTemplate is { } template && template.Get<FxLinker>() != null;
    }
}
