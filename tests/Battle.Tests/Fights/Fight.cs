using System.Collections;
using Game.Battle.Effects;
using Game.Battle.Flow;
using Game.Battle.Hud;
using Game.Battle.Skills;
using Game.Battle.Skills.Functions;
using Game.Battle.Units;
using Game.MetaTable;
using Game.Services;
using QvApiModels.Hero;
using QvCore.Puzzle.Common;
using QvEngine;
using QvMetaTable.Custom;
using QvMetaTable.Defines;

namespace Battle.Tests.Fights;

/// <summary>A battle without a scene, a board or a picture: red and blue heroes against three monsters, unless a test asks for others.</summary>
internal sealed class Fight : IBattle
{
    private readonly Dictionary<(LogValue, long), long> _log = [];

    public Fight(MetaTableManager tables, ColorType[]? heroes = null, ColorType[]? enemies = null)
        : this(
            tables,
            Array.ConvertAll(heroes ?? [ColorType.Red, ColorType.Blue], static color => (int)color),
            Array.ConvertAll(enemies ?? [ColorType.Green, ColorType.Red, ColorType.Yellow], static color => (int)color))
    {
    }

    /// <param name="level">Above 0, all have the values of their rows at that level. Otherwise heroes have simple ones.</param>
    public Fight(MetaTableManager tables, int[] heroes, int[] enemies, int level = 0)
    {
        FrameLoop.Reset();
        Tables = tables;
        Mode = level > 0 ? GameMode.Prologue : GameMode.Campaign;
        level = Math.Max(level, 1);
        Runner = new GameObject("Fight").Add<UIUnitBase>();
        TeamManager = new TeamManager(this);
        States = new StateController(Runner);
        States.AddObserver(TeamManager);
        var cards = new CardTeam(this);
        cards.SetUnits([.. heroes.Select((id, i) => MakeHero(id, i, level))], GetUnitStat);
        TeamManager.AddTeam(cards);
        TeamManager.AddTeam(new FieldTeam(this));
        SetWave(1, [.. enemies.Select(id => new MonsterAwayData(id, level, 2, []))]);
    }

    public MetaTableManager Tables { get; }

    public GameMode Mode { get; }

    public TeamManager TeamManager { get; }

    public StateController States { get; }

    public BattleShow Show { get; } = new();

    public Component Runner { get; }

    public Random Dice { get; init; } = new LowDice();

    public EventManager EventManager { get; } = new();

    public float StrongBlockBonus => 0;

    public UnitBase Hero => Heroes[0];

    /// <summary>The first enemy, whom all skills mean that mean one enemy.</summary>
    public UnitBase Enemy => Enemies[0];

    public UnitBase[] Heroes => TeamManager.GetUnits(TeamType.Card);

    public UnitBase[] Enemies => TeamManager.GetUnits(TeamType.Field);

    /// <summary>The skills that enemies have used, by unit.</summary>
    public List<(long UId, ActiveSkillType Type)> Used { get; } = [];

    public List<(HitRecord Type, HitInfo Hit)> Recorded { get; } = [];

    /// <summary>What all hits together have changed of each unit's health.</summary>
    public Dictionary<UnitBase, long> Books { get; } = [];

    public float LevelGap { get; set; }

    public float TieBreaker { get; set; }

    /// <param name="formation">Without one, the first in which all have room.</param>
    public void SetWave(int wave, AwayData[] enemies, int? formation = null) => TeamManager.SetAwayTeam(
        new WaveData(formation ?? Tables.UnitFormationRepository.GetValues().First(row => row.Count >= enemies.Length).Id, null, enemies, HasBossEffect: false), wave);

    /// <summary>Lets a hero use a function on the first enemy, or an enemy on the first hero.</summary>
    public List<HitInfo> Use(string function, UnitBase? caster = null, params float[] values)
    {
        var row = Tables.SkillFunctionCustomRepository.Get(function);
        for (int i = 0; i < values.Length; i++) row.SetValue(i, values[i]);
        return IngameUtil.ApplyFunction(GetTargetInfo((caster ?? Hero).UId, 0), HitRecord.UnitSkill, row);
    }

    /// <summary>Plays a routine to its end. What the battle logs as an error meanwhile fails the test.</summary>
    public void Run(IEnumerator routine)
    {
        List<string> errors = [];
        Log.Written += Note;
        var running = Runner.StartRoutine(routine);
        for (int i = 0; i < 100 && running.IsRunning; i++) FrameLoop.Step();
        Log.Written -= Note;
        Assert.Equal("", string.Join('\n', errors));
        Assert.False(running.IsRunning, "The battle hangs.");

        void Note(LogLevel level, string message)
        {
            if (level == LogLevel.Error) errors.Add(message);
        }
    }

    /// <summary>A whole turn, in which the player may make his move.</summary>
    public void PlayTurn(Action? move = null)
    {
        Run(States.ChangeState(eBattleState.StartTurn));
        Run(States.ChangeState(eBattleState.CardTeamPhaseStart));
        States.SetState(eBattleState.Matching);
        move?.Invoke();
        Run(States.ChangeState(eBattleState.CardTeamPhaseEnd));
        Run(States.ChangeState(eBattleState.FieldTeamPhaseStart));
        Run(States.ChangeState(eBattleState.FieldTeamPhaseEnd));
        Run(States.ChangeState(eBattleState.EndTurn));
    }

    public long GetLog(LogValue type, UnitBase unit) => _log.GetValueOrDefault((type, unit.UId));

    public float CorrectLevelGap() => LevelGap;

    public float AdjustTieBreaker() => TieBreaker;

    public TargetInfo GetTargetInfo(long casterId, long selectedId) => TeamManager.GetTargetInfo(casterId, selectedId, currentTargetId: 0);

    public void SetMapAsset(string? mapAsset) { }

    public bool CanUsePuzzleSkill(FunctionType functionType, BlockType blockType) => true;

    public IEnumerator UseEnemySkill(FieldUnit caster, ActiveSkillType skillType)
    {
        Used.Add((caster.UId, skillType));
        UseSkill(caster, skillType);
        yield return null;
    }

    public void UseSkill(UnitBase caster, ActiveSkillType skillType)
    {
        Assert.True(caster.HasSkill(skillType, out var skill));
        var record = skillType == ActiveSkillType.Mana ? HitRecord.UnitSkill : HitRecord.UnitNormal;
        var info = GetTargetInfo(caster.UId, 0);
        FxHits[] hits = Array.ConvertAll(skill.Functions, function => new FxHits(function.GetFxPath(0), IngameUtil.ApplyFunction(info, record, function)));
        Runner.StartRoutine(caster.StartFx(skillType, hits));
        caster.HasFunction<IFunctionPostUse>(out var functions);
        foreach (var function in functions) function.Post(caster, skillType);
    }

    public void InvokeStageEffect(FunctionTiming timing, List<FunctionHits> results) { }

    public void RunDeadFx() => Runner.StartRoutine(TeamManager.DeadFx());

    public void AddLog(LogValue type, long uId, long value) => _log[(type, uId)] = _log.GetValueOrDefault((type, uId)) + value;

    public void Record(HitRecord type, HitInfo hit)
    {
        Recorded.Add((type, hit));
        Books[hit.Target] = Books.GetValueOrDefault(hit.Target)
            + hit.FunctionOutputs.Sum(static output => output switch { FunctionDamage damage => damage.DeltaHp, FunctionHeal heal => heal.DeltaHp, _ => 0 });
    }

    /// <summary>Nobody dodges, nobody hits critically, and who is drawn is the first.</summary>
    private sealed class LowDice : Random
    {
        public override float NextSingle() => 0;

        public override int Next(int maxValue) => 0;
    }

    private static HeroInventoryUnitWithCostume MakeHero(int metaId, int index, int level) =>
        new() { Id = index, UnitMetaId = metaId, Level = level, SkillLevels = [1, 1, 1], IsAwaken = level > 1 };

    private static long GetUnitStat(long id, StatType type) => type switch
    {
        StatType.Hp or StatType.Accuracy => 1000,
        StatType.CriDamage => 2000,
        StatType.CriChance or StatType.Dodge => 0,
        _ => 100,
    };
}
