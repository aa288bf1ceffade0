using Game.Battle.Effects;
using Game.Battle.Hud;
using Game.Battle.Skills;
using Game.Battle.Units;
using Game.MetaTable;
using Game.Services;
using QvApiModels.Hero;
using QvEngine;
using QvMetaTable.Custom;
using QvMetaTable.Defines;

namespace Game.Battle.Flow;

/// <summary>
/// Drives one battle: its board, its teams, its turns and waves, and its end. Each mode has its own, which says who fights and who hears of the
/// result. Everything is decided at once and shown afterwards, so a battle runs as well without a picture.
/// </summary>
public partial class IngameStageManager : SingletonComponent<IngameStageManager>, IBattle
{
    private readonly BattleLog _log = new();
    private BattleSetting? _setting;
    private TouchMask _touchMask;

    /// <summary>Given before the battle is initialised.</summary>
    public BattleSetting Setting
    {
        get => _setting ?? throw new InvalidOperationException("The battle has no setting yet.");
        set => _setting = value;
    }

    /// <summary>The scene in which the battle is seen, if it is.</summary>
    public IngameScene? IngameScene { get; set; }

    public virtual GameMode Mode => GameMode.Undefined;

    public MetaTableManager Tables => Setting.Tables;

    public EventManager EventManager => Setting.EventManager;

    public BattleShow Show => Setting.Show;

    public Random Dice => Setting.Dice;

    /// <summary>The battle's own dice say who comes, so that the same seed brings the same enemies.</summary>
    protected WaveMaker Waves => new(Tables.UnitFormationRepository, Dice);

    public Component Runner => this;

    public TeamManager TeamManager { get; private set; } = null!;

    /// <summary>What the battle has counted.</summary>
    public BattleLog BattleLog => _log;

    /// <summary>Whether the player may move a block now, as far as the battle is concerned.</summary>
    public bool Touchable => _touchMask == TouchMask.All;

    /// <summary>Whether what the foes have lost counts, even for whoever gives up.</summary>
    public virtual bool KeepsDamage => false;

    public virtual float StrongBlockBonus => 0;

    public BlowCheat Cheat => IngameScene == null || Game.DebugManager is not { } console || console == null ? BlowCheat.None
        : (console.IsOnCheatDmgMin ? BlowCheat.Least : 0) | (console.IsOnCheatDmgMax ? BlowCheat.Most : 0) | (console.IsOnCheatDodge ? BlowCheat.Miss : 0);

    /// <summary>The troop as it set out.</summary>
    public IReadOnlyList<HeroInventoryUnitWithCostume> CardHeroes { get; private set; } = [];

    /// <summary>Sets the battle up without its enemies, which are the mode's.</summary>
    protected void Initialize(IReadOnlyList<HeroInventoryUnitWithCostume> heroes, string? mapAsset)
    {
        EventManager.AddEvent(EventClassType.InGame, HudEvents.SelectTarget, OnSetTarget);
        EventManager.AddEvent(EventClassType.InGame, TeamManager.OnUnitDead, OnUnitDead);
        EventManager.AddEvent(EventClassType.InGame, HudEvents.UseSkill, OnUseActiveSkillEvent);
        EventManager.AddEvent(EventClassType.InGame, HudEvents.ToggleAutoPlay, OnToggleAutoPlay);
        EventManager.AddEvent(EventClassType.InGame, HudEvents.CloseCover, OnCloseTargets);
        EventManager.AddEvent(EventClassType.InGame, HudEvents.CloseSelectBoost, OnCloseTargets);
        EventManager.AddEvent(EventClassType.InGame, HudEvents.ShowUnitInfo, OnShowUnitInfo);
        CardHeroes = heroes;
        var cards = new CardTeam(this);
        cards.SetUnits(heroes, Setting.GetUnitStat);
        TeamManager.AddTeam(cards);
        TeamManager.AddTeam(new FieldTeam(this));
        SetMapAsset(mapAsset);
        RegistMessages();
        AddHelper();
        Show.SetTouch(BattleTouch.Nothing);
        SetPuzzleTouchMask(TouchMask.Tutorial, enable: true);
        AutoPlay = Setting.AutoPlay;
        Show.ApplySpeed();
    }

    /// <summary>Lets one of those who have a say open or close the board.</summary>
    public void SetPuzzleTouchMask(TouchMask mask, bool enable)
    {
        _touchMask = enable ? _touchMask | mask : _touchMask & ~mask;
        Match3GameSystem.TakesMoves = Touchable;
        Show.OpenBoard(Touchable);
    }

    public virtual float AdjustTieBreaker() => 0;

    public void AddLog(LogValue type, long uId, long value) => _log.Add(uId, type, value);

    public void Record(HitRecord type, HitInfo hit) => _log.Record(type, hit);

    protected override void OnAwakeSingleton()
    {
        TeamManager = new TeamManager(this);
        _functionTargetManager = new FunctionTargetManager(this);
        _stateController = new StateController(this);
        _stateController.AddObserver(TeamManager);
        _deadFxThread = new EnumeratorThread(this);
        _blockFxThread = new EnumeratorThread(this);
    }

    protected override void OnFrame()
    {
        if (_setting == null) return;
        Setting.Puzzle.Update();
        EndIfDecided();
        InvokeAutoPlay();
    }

    /// <summary>A showing takes its stage away without a word.</summary>
    protected override void OnDestroySingleton()
    {
        if (_setting != null) StopListening();
    }

    /// <summary>Play is over. What still runs of it comes to its end, and nothing follows.</summary>
    protected void Release()
    {
        _round++;
        _pendingTasks = 0;
        _asyncPrior = AsyncPostPriority.None;
        Ended = true;
        UnRegistMessages();
        SetPuzzleTouchMask(TouchMask.BattleState, enable: false);
        Show.SetTouch(BattleTouch.Nothing);
        _functionTargetManager.Close();
        EventManager.FireEvent(HudEvents.CloseSelectBoost);
        Show.HideLimits();
        // Before the question whether to fight on the board would light up for a moment.
        if (!Failed || !CanContinue) Show.DimOnEnemyTurn(isDimmed: false);
        Show.Release();
        Time.Scale = 1;
    }

    /// <summary>Leaves nothing of the battle behind, before its scene goes.</summary>
    public void Clear()
    {
        if (_setting == null) return;
        Release();
        StopListening();
        _helper?.Clear();
        ClearInfluencers();
        _stateController.Clear();
        _setting = null;
    }

    /// <summary>Else everything that the battle knows would stay in memory.</summary>
    private void StopListening()
    {
        EventManager.RemoveEvent(HudEvents.SelectTarget, OnSetTarget);
        EventManager.RemoveEvent(TeamManager.OnUnitDead, OnUnitDead);
        EventManager.RemoveEvent(HudEvents.UseSkill, OnUseActiveSkillEvent);
        EventManager.RemoveEvent(HudEvents.ToggleAutoPlay, OnToggleAutoPlay);
        EventManager.RemoveEvent(HudEvents.CloseCover, OnCloseTargets);
        EventManager.RemoveEvent(HudEvents.CloseSelectBoost, OnCloseTargets);
        EventManager.RemoveEvent(HudEvents.ShowUnitInfo, OnShowUnitInfo);
        Setting.Puzzle.Release();
    }
}
