using System.Collections;
using Game.Battle.Effects;
using Game.Battle.Units;
using Game.Ui.Popups;
using QvEngine.Routines;
using QvMetaTable.Custom;

namespace Game.Battle.Flow;

/// <content>The waves of enemies, and the end of the battle.</content>
public partial class IngameStageManager
{
    private const float FailWaitTime = 0.2f;

    private int _currentWave = 1;
    private int _continueCount;
    private WaveData? _wave;

    /// <summary>Somebody is still seen to fall.</summary>
    private bool _isEnding;

    /// <summary>Play has stopped: the battle is won, lost or given up.</summary>
    public bool Ended { get; private set; }

    public bool Failed { get; private set; }

    /// <summary>Counted from 1.</summary>
    public int CurrentWave => _currentWave;

    protected int TotalWave { get; set; } = 1;

    /// <summary>The monster that stands for the stage, or 0.</summary>
    protected virtual int WaveBossId => 0;

    protected virtual string WaveStr => "";

    protected virtual int[] WaveStrParams => [];

    /// <summary>The battle can be seen, and begins.</summary>
    public virtual void StartBattleProcess()
    {
        SetPuzzleTouchMask(TouchMask.BattleState, enable: false);
        StartRoutine(CoStartBattle());
    }

    /// <summary>The player gives up.</summary>
    public virtual void GiveUp()
    {
        if (Ended) return;
        Failed = true;
        Release();
        SendResult(isClear: false);
    }

    /// <summary>All heroes get up, and the battle goes on from where it was lost.</summary>
    /// <param name="continueCount">How often it has gone on, this time included.</param>
    public void ContinuePlay(int continueCount)
    {
        if (IngameScene != null) Game.PopupManager.CloseAll();
        _continueCount = continueCount;
        Ended = Failed = false;
        RegistMessages();
        Match3GameSystem.ResetToInitialBoardIfNeeded();
        foreach (var hero in TeamManager.GetUnits(TeamType.Card))
        {
            long before = hero.CurrentHp;
            hero.Revive(1);
            hero.UI.Revive(hero.CurrentHp - before, hero.CurrentHp, hero.MaxHp, hero.CurrentMp, hero.MaxMp);
        }

        // The counters are brought up to date at the end of a turn, and the lost one had none.
        foreach (var foe in TeamManager.GetAliveUnits(TeamType.Field).OfType<FieldUnit>()) foe.ShowTurn();

        // A new time limit runs only against a troop that stands.
        foreach (var effect in _stageEffects) effect.OnContinuePlay();
        Show.ApplySpeed();
        Show.PlayMusic(_wave?.BGM);
        StartRoutine(StartTurn());
    }

    /// <summary>The enemies of a wave, by number from 1. They may be drawn anew at each call.</summary>
    protected virtual WaveData WaveData(int wave) => new(0, null, [], HasBossEffect: false);

    /// <summary>Tells the server, and whoever waits for it, how the battle has ended.</summary>
    protected virtual void SendResult(bool isClear) { }

    /// <summary>The player pays for another try. The battle goes on when the server agrees.</summary>
    protected virtual void SendContinueNetwork() { }

    /// <summary>Places the enemies of a wave.</summary>
    protected void SetWave(int wave, WaveData data)
    {
        _currentWave = wave;
        _wave = data;
        TeamManager.SetAwayTeam(data, wave);
        Show.ShowStageInfo(WaveStr, WaveStrParams);
    }

    /// <summary>What is new here is explained when the enemies have come. What conditions and skills do at the start would be covered by it, and so is seen after it.</summary>
    protected virtual IEnumerator Explain()
    {
        yield break;
    }

    /// <summary>All that happens up to the player's first move.</summary>
    protected virtual IEnumerator CoStartBattle()
    {
        yield return StartMultiWave();
        yield return StartTurn();
        if (!Ended) OnBattleStarted();
    }

    /// <summary>What begins with the first turn.</summary>
    protected virtual void OnBattleStarted() { }

    /// <summary>The start of a battle with waves, up to its first turn.</summary>
    protected IEnumerator StartMultiWave()
    {
        yield return AnnounceWave(isStart: true);
        yield return StartRoutine(Show.Spawn(TeamManager.GetAliveUnits(TeamType.Field)));

        // Whoever gives up while the enemies walk on reads the guide another time.
        if (Ended) yield break;
        yield return StartRoutine(Explain());
        yield return ChangeState(eBattleState.StartBattle);
        yield return ChangeState(eBattleState.StartWave);
        yield return BossFocus();
    }

    /// <summary>Decides what a fallen team means, once it has been seen to fall.</summary>
    protected IEnumerator EndBattle()
    {
        if (Ended || _isEnding || !TeamManager.HasUnits(TeamType.Field)) yield break;
        int round = _round;
        _isEnding = true;
        yield return _deadFxThread.Wait();
        _isEnding = false;
        if (round != _round) yield break;
        bool isCardDead = TeamManager.IsAllDead(TeamType.Card);
        bool isFieldDead = TeamManager.IsAllDead(TeamType.Field);
        bool isLastWave = _currentWave >= TotalWave;
        if (isCardDead && !(isFieldDead && isLastWave)) yield return FailBattle();
        else if (isFieldDead) yield return EndWave();
    }

    /// <summary>Blocks that fall after a skill, or a passive skill's answer to it, may fell the last one when nothing else is under way.</summary>
    private void EndIfDecided()
    {
        if (Ended || _isEnding || _pendingTasks > 0 || BattleState != eBattleState.CardTeamPhaseStart || (_touchMask & TouchMask.BattleState) == 0) return;
        if (!TeamManager.HasDeadTeam || !TeamManager.HasUnits(TeamType.Field)) return;
        RunDeadFx();
        StartRoutine(EndBattle());
    }

    protected IEnumerator FailBattle()
    {
        if (Ended) yield break;
        Failed = true;
        Release();
        yield return StartRoutine(FailStageEffects());
        yield return Wait.Seconds(FailWaitTime);
        if (CanContinue) Game.PopupManager.OpenPopup(PopupId.IngameResult, ShowFailPopup, isDimmedCloseable: false);
        else SendResult(isClear: false);
    }

    private IEnumerator EndWave()
    {
        int round = _round;
        ReleaseTarget();
        SetPuzzleTouchMask(TouchMask.BattleState, enable: false);
        Show.SetTouch(BattleTouch.Nothing);
        yield return ChangeState(eBattleState.EndWave);
        if (round != _round) yield break;
        if (_currentWave < TotalWave)
        {
            yield return NextWave();
            yield break;
        }

        Release();
        SendResult(isClear: true);
    }

    private IEnumerator NextWave()
    {
        int round = _round;
        ReportStep(ExtractType.Wave);
        foreach (var unit in TeamManager.GetUnits(TeamType.Field).OfType<FieldUnit>()) unit.Clear();
        TeamManager.ClearUnits(TeamType.Field);
        _log.Reset(ExtractType.Wave);
        _currentWave++;
        var data = WaveData(_currentWave);
        _wave = data;
        yield return AnnounceWave(isStart: false);
        yield return StartRoutine(Show.WalkOn());
        if (round != _round) yield break;
        SetWave(_currentWave, data);
        yield return StartRoutine(Show.Spawn(TeamManager.GetAliveUnits(TeamType.Field)));
        yield return ChangeState(eBattleState.StartWave);
        yield return BossFocus();
        if (round == _round) yield return StartTurn();
    }

    private IEnumerator BossFocus()
    {
        if (_wave is not { HasBossEffect: true }) yield break;
        foreach (var unit in TeamManager.GetUnits(TeamType.Field))
        {
            if (unit.MetaId == WaveBossId) yield return StartRoutine(Show.FocusBoss(unit));
        }
    }

    private Routine AnnounceWave(bool isStart)
    {
        Show.PlayMusic(_wave?.BGM);
        return StartRoutine(Show.AnnounceWave(new WaveNotice(_currentWave, TotalWave, isStart, WaveStr, WaveStrParams)));
    }
}
