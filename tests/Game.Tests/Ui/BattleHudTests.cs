using Game.Battle.Hud;
using Game.Services;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using QvValues;
using Showings.Interface;

namespace Game.Tests.Ui;

public sealed class BattleHudTests : InterfaceTest
{
    [Fact]
    public void Each_canvas_has_its_order_and_the_cover_waits_unseen()
    {
        var canvases = Open("Battle");
        foreach (var layer in Enum.GetValues<CanvasLayer>()) Assert.Equal((int)layer, canvases[layer].SortingOrder);
        Assert.False(canvases[CanvasLayer.UpperCover].GameObject.ActiveSelf);

        int closed = 0;
        Game.EventManager.AddEvent(EventClassType.InGame, HudEvents.CloseCover, (_, _, _, _, _) => closed++);
        canvases.SetEnableCanvas(CanvasLayer.UpperCover, true);
        Tap(new System.Numerics.Vector2(0, -100));
        Assert.Equal(1, closed);
    }

    [Fact]
    public void Touches_open_for_all_enemies_but_the_fallen()
    {
        var canvases = Open("Battle");
        var foes = new List<UIFieldUnit>();
        canvases.GameObject.GetAllInChildren(foes);
        foes[0].StartRoutine(foes[0].Dead(null!));
        canvases.SetEnableTouchAll(false, CanvasLayer.Puzzle);
        Assert.True(canvases[CanvasLayer.Puzzle].TakesTouches);
        canvases.SetEnableTouchAll(true);
        Assert.Equal([false, true, true, true, true], foes.Select(static foe => foe.Raycaster.TakesTouches));
        Assert.Throws<KeyNotFoundException>(() => canvases.SetEnableTouch(CanvasLayer.Fx, true));
    }

    /// <summary>However fast the blows come, and the battle goes.</summary>
    [Fact]
    public void A_raids_boss_lights_up_three_times_a_second_at_most()
    {
        var boss = LayoutLibrary.Load("UI/Ingame/UIFieldRaidBoss").Create<UIFieldRaidBoss>();
        var figure = boss.GameObject.GetInChildren<SkeletonGraphic>()!;
        int lights = 0;
        Time.Scale = 2;
        for (int frame = 0; frame < 60; frame++)
        {
            figure.SetDark(new Color(0, 0, 0));
            boss.Negative();
            if (figure.Dark == Color.White) lights++;
            Step(1);
        }

        Assert.InRange(lights, 1, 3);
    }

    [Fact]
    public void What_is_lost_goes_from_the_front_at_once_and_from_behind_a_moment_later()
    {
        var bar = LayoutLibrary.Load("UI/Ingame/UICardUnitStatusBar").Create<UICardUnitStatusBar>().Mana;
        bar.Init(0.7f);
        bar.SetBackValue(0.7005f);
        Assert.Equal(0.7f, bar.Value);

        bar.SetBackValue(0.4f);
        Step(1);
        Assert.Equal([0.7f, 0.67f], Shown(bar));
        Step(120);
        Assert.Equal([0.4f, 0.4f], Shown(bar));

        bar.GameObject.SetActive(false);
        bar.AddValue(0.9f);
        Assert.Equal([1, 1], Shown(bar));
    }

    [Fact]
    public void A_shield_goes_before_the_health_and_leaves_it_right()
    {
        var bar = LayoutLibrary.Load("UI/Ingame/UICardUnitStatusBar").Create<UICardUnitStatusBar>();
        bar.Initialize(60, 100, true);
        bar.Health.SetSp(0.6f, 50, 100);
        Step(2);
        Assert.Equal([0.5f, 0.6f], Gauges(bar));

        bar.Health.AddValue(0, 60, 100, -30, 20, 100);
        Step(120);
        Assert.Equal([0.2f, 0.6f], Gauges(bar));

        // The blow breaks the shield and goes on.
        bar.Health.AddValue(-10, 50, 100, -20, 0, 100);
        Step(120);
        Assert.Equal([0, 0.5f], Gauges(bar));
        bar.Health.AddValue(-10, 0, 0, 0, 0, 0);
        Step(1);
        Assert.Equal(0.5f, Gauges(bar)[1]);
    }

    [Theory]
    [InlineData(21, 4, "00:21", "4")]
    [InlineData(20, 3, "<color=#ff4646>00:20</color>", "<color=#ff4646>3</color>")]
    public void The_limit_turns_red_before_the_end(int seconds, int turns, string time, string moves)
    {
        var view = LayoutLibrary.Load("UI/Ingame/UILimitView").Create<UILimitView>();
        view.ShowLeftTime(seconds);
        Assert.Equal(time, view.GameObject.GetInChildren<Text>()!.Value);
        view.ShowLeftTurn(turns);
        Assert.Equal(moves, view.GameObject.GetInChildren<Text>()!.Value);
    }

    [Theory]
    [InlineData(FunctionTarget.OwnSelected, 2, "_dimmCardTarget _transArrowCardTarget")]
    [InlineData(FunctionTarget.EnemyAll, 1, "_dimmFieldTarget _transArrowFieldTarget")]
    [InlineData(FunctionTarget.All, 7, "_txtNoTargetOrAllTarget")]
    [InlineData(FunctionTarget.Board, 1, "")]
    [InlineData(FunctionTarget.OwnSelected, 0, "_txtNoTargetOrAllTarget _dimmFull")]
    public void A_boost_leaves_in_the_light_whom_it_can_help(FunctionTarget target, int count, string shown)
    {
        var panel = LayoutLibrary.Load("UI/Ingame/UISelectBoost").Create<UISelectBoost>(Stage.GetPageView()!.GameObject);
        panel.Set(Game.MetaTableManager.BoostRepository.GetValues()[0].Id, target, count);
        string[] changing = ["_txtNoTargetOrAllTarget", "_dimmFull", "_dimmFieldTarget", "_transArrowFieldTarget", "_dimmCardTarget", "_transArrowCardTarget"];
        Assert.Equal(shown, string.Join(' ', changing.Where(name => IsShown(panel, name))));
    }

    /// <summary>Whoever wears it does not shine, however full the mana is.</summary>
    [Fact]
    public void A_chain_stays_until_the_last_lock_is_gone()
    {
        var canvases = Open("Battle");
        var card = canvases.GameObject.GetInChildren<UICardUnit>()!;
        int[] locks = [.. new[] { FunctionType.OffSkillUse, FunctionType.PolymorphMonkey }.Select(type => Game.MetaTableManager.StatusEffectRepository.GetValues()
            .First(row => Game.MetaTableManager.StatusEffectCustomRepository.Get(row.Id).Functions.Any(function => function.Data.FunctionType == type)).Id)];
        foreach (int id in locks) card.ShowStatusEffect(id, 2);
        card.SetMp(1);
        card.RemoveStatusEffect(locks[0], null!);
        Assert.Equal((true, false), (IsShown(card, "_transChainSkillUseLock"), IsShown(card, "_usableSkill")));
        card.RemoveStatusEffect(locks[1], null!);
        Assert.Equal((false, true), (IsShown(card, "_transChainSkillUseLock"), IsShown(card, "_usableSkill")));
    }

    [Theory]
    [InlineData("FX/Skill/stack", true)]
    [InlineData("FX/Skill/guardian", false)] // a guardian who has stepped in once is nothing special
    public void A_skill_s_counter_stands_at_its_unit_until_it_is_back_at_none(string fx, bool showsOne)
    {
        var canvases = Open("Battle");
        var card = canvases.GameObject.GetInChildren<UICardUnit>()!;
        card.ShowStack(fx, 0);
        Assert.Null(canvases.GameObject.GetInChildren<UIStack>());
        card.ShowStack(fx, 1);
        var counter = canvases.GameObject.GetInChildren<UIStack>()!;
        Assert.Equal(showsOne, counter.Get<Canvas>() is not { } own || own.Enabled);
        card.ShowStack(fx, 2);
        Assert.Equal("x2", counter.GameObject.GetInChildren<Text>()!.Value);
        Assert.Equal(card.StackPos, counter.Transform.Position);
        card.ShowStack(fx, 0);
        Assert.False(counter.GameObject.ActiveSelf);
    }

    [Fact]
    public void A_battle_that_stands_still_allocates_nothing()
    {
        Open("Battle");
        Step(300);

        // A list may still grow once, and what is done each frame shows in every stretch.
        long least = long.MaxValue;
        for (int stretch = 0; stretch < 4; stretch++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            for (int i = 0; i < 150; i++) FrameLoop.Step();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }

        Assert.Equal(0, least);
    }

    private static UICanvas Open(string example)
    {
        PartExamples.All[example](Game);
        Step(3);
        return Stage.GetPageView()!.GameObject.GetInChildren<UICanvas>()!;
    }

    private static float[] Shown(Component bar)
    {
        var bars = new List<ProgressBar>();
        bar.GameObject.GetAllInChildren(bars);
        return [.. bars.Select(static one => MathF.Round(one.Value, 3))];
    }

    private static float[] Gauges(UICardUnitStatusBar bar)
    {
        var gauges = new List<UILayeredSlider>();
        bar.GameObject.GetAllInChildren(gauges);
        return [.. gauges.Select(static one => MathF.Round(one.Value, 3))];
    }

    /// <summary>Whether what a field holds is to be seen.</summary>
    private static bool IsShown(Component owner, string field) => owner.GetType().GetField(field, System.Reflection.BindingFlags.Instance | System.Reflection.BindingFlags.NonPublic)!.GetValue(owner) switch
    {
        GameObject shown => shown.ActiveSelf,
        Component shown => shown.GameObject.ActiveSelf,
        _ => false,
    };
}
