using Battle.Tests.Fights;
using Game.Battle.Effects;
using Game.Battle.Flow;
using Game.Battle.Hud;
using Game.Battle.Units;
using Game.Services;
using Game.Settings;
using QvApiModels.Hero;
using QvEngine;
using QvMetaTable.Defines;

namespace Battle.Tests.Flow;

/// <summary>Battles that play by themselves, and whom one can choose.</summary>
public sealed class AutoPlayTest(SmallTables tables) : PackageTest, IClassFixture<SmallTables>
{
    private readonly Offers _offers = new();
    private readonly HeadlessPuzzle _puzzle = new();
    private Arena _battle = null!;

    private UnitBase[] Heroes => _battle.TeamManager.GetUnits(TeamType.Card);

    [Theory]
    [InlineData(AutoPlayMode.Off, 0, 0, true)]
    [InlineData(AutoPlayMode.Skill, 2, 0, true)]
    [InlineData(AutoPlayMode.Full, 2, 3, false)]
    public void It_uses_what_is_ready_and_moves_only_when_it_shall(AutoPlayMode mode, int skills, int leastMoves, bool isOpen)
    {
        Begin();
        foreach (var hero in Heroes) hero.AddMp(hero.MaxMp, out _);
        _battle.EventManager.FireEvent(HudEvents.ToggleAutoPlay, (long)mode);
        Step(400);
        Assert.Equal(skills, Heroes.Sum(hero => Math.Min(1, _battle.BattleLog.Get(ExtractType.Total, hero.UId, LogValue.UseManaSkillCount))));
        Assert.True(_battle.Steps.Count >= leastMoves && (leastMoves > 0 || _battle.Steps.Count == 0), $"{_battle.Steps.Count} moves");
        if (isOpen) Assert.True(_battle.Touchable);
        _battle.EventManager.FireEvent(HudEvents.ToggleAutoPlay, (long)AutoPlayMode.Off);
        Step(200);
        int moves = _battle.Steps.Count;
        Step(200);
        Assert.Equal((moves, true), (_battle.Steps.Count, _battle.Touchable));
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData("ToAll", 3)]
    [InlineData("ToEnemySelected", 1)]
    [InlineData("ToOwnSelected", 2)]
    [InlineData("ToOwnSelectedDead", 0)]
    [InlineData("ToBoard", 0)]
    [InlineData(nameof(FunctionType.HealNormal), 0)]
    [InlineData(nameof(FunctionType.HealNormalPct), 0)]
    [InlineData(nameof(FunctionType.HealNormalPctMaxHP), 0)]
    public void Only_those_whom_it_helps_or_hurts_can_be_chosen(string function, int count)
    {
        Begin();
        Assert.Equal(count, _battle.ShowFunctionTarget(UseFunctionCategory.StageEffect, 0, tables.Manager.SkillFunctionCustomRepository.Get(function)));
        Assert.Equal(count, _offers.Units.Count);
        _battle.EventManager.FireEvent(HudEvents.CloseCover, 0);
        Assert.Empty(_offers.Units);
    }

    [Fact]
    public void A_battle_against_the_clock_is_lost_when_it_has_run_down_but_not_while_the_server_is_waited_for()
    {
        Begin();
        _battle.BeginTimeAttack(3);
        Step(170);
        _battle.Networking = true;
        Step(60);
        Assert.False(_battle.Ended);
        _battle.Networking = false;
        Step(60);
        Assert.Equal((true, true), (_battle.Ended, _battle.Failed));
        Assert.InRange(_offers.LeastSeconds, 0, 0.1f);
    }

    private void Begin()
    {
        _battle = new GameObject("Battle").Add<Arena>();
        _battle.Setting = new BattleSetting(tables.Manager, new EventManager(), _puzzle, _offers)
        {
            GetUnitStat = static (_, type) => type is StatType.CriChance or StatType.Dodge ? 0 : 100_000,
            Dice = new Random(1),
            Seed = 7,
            IsOffline = true,
        };
        _battle.Begin([.. new[] { 1, 2 }.Select(static id => new HeroInventoryUnitWithCostume { Id = id, UnitMetaId = id, Level = 1, SkillLevels = [1, 1, 1] })]);
        Step(60);
    }

    private sealed class Offers : BattleShow
    {
        public List<UnitBase> Units { get; } = [];

        public float LeastSeconds { get; private set; } = float.MaxValue;

        public override void OfferTargets(IReadOnlyList<UnitBase> units, SelectTargetContainer choice, Action<SelectTargetContainer> chosen) => Units.AddRange(units);

        public override void CloseTargets() => Units.Clear();

        public override void ShowLeftTime(float seconds, bool isCounted) => LeastSeconds = seconds;
    }
}
