using System.Collections;
using System.Numerics;
using Game.Battle.Flow;
using Game.Battle.Hud;
using Game.Battle.Units;
using Game.Board;
using Game.Services;
using Game.Shell;
using QvCore.Puzzle.QVMessagePack;
using QvEngine;
using QvEngine.Input;
using QvEngine.Routines;
using QvMetaTable.Defines;

namespace Game.Stories.Lessons;

/// <summary>Explains a battle while it is fought. A swap, a skill or a chosen target leads on like a tap does.</summary>
public sealed class InGameTutorialPlayer : TutorialPlayer<InGameTutorialData>
{
    private const float BlockSize = 98, UnitRoom = 16;

    /// <summary>The last digit of a monster's id is its colour.</summary>
    private const int ColorsOfKind = 10;

    /// <summary>A blow is seen before anybody speaks of it.</summary>
    private const float BlowSeconds = 0.9f;

    private static readonly string[] Choices = [HudEvents.SelectTarget, HudEvents.UseSkill, HudEvents.SelectUseTarget];
    private static readonly string[] Refusals = [HudEvents.CloseSelectBoost, HudEvents.CloseCover];

    private readonly List<(TouchTrigger Trigger, TriggerKind Kind, Action<Touch> Answer)> _cachedEvents = [];
    private IDisposable[] _registrations = [];
    private IngameStageManager? _battle;
    private bool _waitsForTurn;
    private bool _hasMatched;

    /// <summary>The player is choosing whom a boost is for.</summary>
    private bool _isChoosing;

    protected override void OnCreated()
    {
        base.OnCreated();
        _battle = GameService.Instance.SceneController.GetCurScene() is IngameScene { StageManager: { } battle } ? battle : null;
        if (_battle == null) return;
        ShowHints(false);
        var bus = _battle.Match3GameSystem.MessageDelivery;
        _registrations =
        [
            bus.RegistReceiver<QVMsgUserInputSuccessSwap>(_ => OnSwapped()),
            bus.RegistReceiver<QVMsgStartTurn>(_ => OnTurn()),
            bus.RegistReceiver<QVMsgEndMatchBlocks>(_ => _hasMatched = true),
        ];
        var events = GameService.Instance.EventManager;
        foreach (string choice in Choices) events.AddEvent(EventClassType.InGame, choice, OnChosen);
        foreach (string refusal in Refusals) events.AddEvent(EventClassType.InGame, refusal, OnRefused);
        events.AddEvent(EventClassType.InGame, HudEvents.ShowFunctionTarget, OnAsked);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        foreach (var registration in _registrations) registration.Dispose();
        var events = GameService.Instance.EventManager;
        foreach (string choice in Choices) events.RemoveEvent(choice, OnChosen);
        foreach (string refusal in Refusals) events.RemoveEvent(refusal, OnRefused);
        events.RemoveEvent(HudEvents.ShowFunctionTarget, OnAsked);
        GiveBlocksBack();
        ShowHints(true);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (_battle == null || (_battle.Ended && !HasLastWord(_battle))) End();
    }

    protected override bool IsTalk(InGameTutorialData step) => step.Function == eFunction.Talk;

    /// <summary>Who speaks never stands before what they speak of.</summary>
    protected override void Show(InGameTutorialData step)
    {
        bool isAny = PlaceAll(step);
        Cover.Shade = isAny || !IsTalk(step) ? TutorialCover.Dark : TutorialCover.Dim;

        // Who fights alone has no boost to try, and need not hear of it; nor of a kind of enemy of whom chance has sent nobody.
        bool isPointless = !isAny && (!IsTalk(step) || step.MaskDatas.Any(static mask => mask.Type == eMaskType.Helper || IsKind(mask)));
        if (isPointless || !IsTalk(step)) TalkView.Hide();
        else if (isAny && !step.MaskDatas.Any(static mask => mask.Type == eMaskType.FieldUnit)) TalkView.ShowOverBoard(step.TalkData);
        else TalkView.Show(step.TalkData, eSpinePos.Full);

        // Comes last: it may show the next step at once.
        if (isPointless) Advance();
    }

    protected override IEnumerator WaitFor(InGameTutorialData step)
    {
        if (step.WaitType == eWaitType.None) yield break;
        TalkView.Hide();
        Cover.Shade = 0;
        _hasMatched = false;
        if (step.WaitType == eWaitType.Time) yield return Wait.Seconds(step.WaitTime);
        else yield return Wait.Until(() => _hasMatched);
    }

    protected override void Finish(InGameTutorialData step)
    {
        base.Finish(step);
        _isChoosing = Cover.IsOpen = false;
        OpenBoard(false);
        GiveBlocksBack();
    }

    /// <summary>The first story goes on when Gus has spoken. Elsewhere the spoils wait, and he does not stand before them.</summary>
    private bool HasLastWord(IngameStageManager battle) =>
        battle.Mode == GameMode.Prologue && !battle.Failed && Left.Any() && Left.All(step => IsTalk(step) && !step.MaskDatas.Any(IsDeed));

    /// <summary>Whether the player shall do something there, and not only look.</summary>
    private static bool IsDeed(MaskData mask) => mask.Type == eMaskType.Block ? mask.Int(2) != 0 : mask.StrDatas.Contains("touch");

    /// <summary>The board's own hints would show another move than the lesson.</summary>
    private void ShowHints(bool shows)
    {
        if (_battle != null && _battle.Match3GameSystem is QVClientPuzzleSystem board) board.ClientRenderProcess.ShowsHints = shows;
    }

    private bool PlaceAll(InGameTutorialData step)
    {
        // Keys of the battle are lit while somebody speaks of them, and never wait to be tapped.
        bool isAny = false;
        foreach (var mask in step.MaskDatas)
            if (mask.Type != eMaskType.UIPath || IsTalk(step)) isAny |= Place(mask);
        return isAny;
    }

    /// <summary>Cuts the hole for a target. False: it is not there, and the lesson does without it.</summary>
    private bool Place(MaskData mask)
    {
        bool letsThrough = IsDeed(mask);
        int row = mask.Int(1);
        if (mask.Type == eMaskType.Block && (EventType)mask.Int(2) == EventType.Touch)
        {
            // It rises when blocks above it burst. By chance they may have set it off already.
            while (row >= 0 && !CanSetOff(mask.Int(0), row)) row--;
            if (row < 0) return false;
        }

        switch (mask.Type)
        {
            case eMaskType.Block when _battle != null && _battle.Match3GameSystem is QVClientPuzzleSystem board && board.GetUIBlock(mask.Int(0), row) is { } block && block != null:
                var allowed = (EventType)mask.Int(2);
                if (allowed != EventType.None)
                {
                    if (block.DragImage.Get<TouchTrigger>() is { } trigger) Allow(trigger, allowed);
                    OpenBoard(true);
                }

                Cut(board.GetBlockCoordPos(mask.Int(0), row), new(BlockSize), letsThrough, mask);
                return true;
            case eMaskType.FieldUnit when IsKind(mask):
                // Chance decides who stands in a wave.
                var kin = ViewsOf(TeamType.Field, unit => unit.MetaId / ColorsOfKind == mask.Int(1)).ToList();
                foreach (var one in kin) Cut(one.Frame, one.GameObject, letsThrough, mask);
                return kin.Count > 0;
            case eMaskType.FieldUnit when Find(TeamType.Field, mask.Int(0)) is { } enemy:
                Cut(enemy.Frame, enemy.GameObject, letsThrough, mask);
                return true;
            case eMaskType.CardUnit when Find(TeamType.Card, mask.Int(0)) is { } hero:
                Cut(hero.Frame, hero.GameObject, letsThrough, mask);
                return true;
            case eMaskType.Helper:
                var helper = Scenes.Find<UIHelperPanel>();
                if (helper == null || helper.FindBoost(mask.Int(0)) is not { } boost) return false;
                if (letsThrough) OpenBoard(true);
                Cut(boost, boost.GameObject, letsThrough, mask);
                return true;
            case eMaskType.UIPath when TutorialTarget.Find(mask.Str(0)) is { } key && key != null:
                Cut(key.Transform, key.GameObject, letsThrough, mask);
                return true;
            default:
                Log.Error($"A lesson points at {mask.Type} {string.Join(' ', mask.IntDatas)}{mask.Str(0)}, which is not there.");
                return false;
        }
    }

    private bool CanSetOff(int x, int y) => _battle != null && _battle.Match3GameSystem.Board.GetBlock(x, y)?.IsPossibleSelectActiveBlock() == true;

    /// <summary>Whether all of a kind are meant, and not one in a certain place.</summary>
    private static bool IsKind(MaskData mask) => mask.Type == eMaskType.FieldUnit && mask.Int(0) < 0;

    private UIUnitView? Find(TeamType team, int index) => ViewsOf(team, unit => unit.Index == index).FirstOrDefault();

    private IEnumerable<UIUnitView> ViewsOf(TeamType team, Func<UnitBase, bool> isMeant) => _battle == null
        ? []
        : _battle.TeamManager.GetAliveUnits(team).Where(isMeant).Select(static unit => unit.UI).OfType<UIUnitView>().Where(static view => view != null);

    private void Cut(Transform frame, GameObject target, bool letsThrough, MaskData mask)
    {
        var place = frame.ToWorld(frame.Rect.Center);
        Cut(place, (Vector2.Abs(frame.ToWorld(new(frame.Rect.MaxX, frame.Rect.MaxY)) - place) * 2) + new Vector2(UnitRoom), letsThrough, mask, target);
    }

    private void Cut(Vector2 place, Vector2 size, bool letsThrough, MaskData mask, GameObject? target = null)
    {
        WaitsForDeed |= letsThrough;
        Cover.AddHole(place, size, letsThrough, target);
        Cover.Point(place, mask.StrDatas);
    }

    private void OpenBoard(bool isOpen)
    {
        if (_battle != null && !_battle.Ended) _battle.SetPuzzleTouchMask(TouchMask.Tutorial, isOpen);
    }

    /// <summary>Takes the other ways of moving from a block until it has moved.</summary>
    private void Allow(TouchTrigger trigger, EventType allowed)
    {
        if (!allowed.HasFlag(EventType.Touch)) Take(trigger, TriggerKind.Click);
        if (allowed.HasFlag(EventType.Drag)) return;
        foreach (var kind in (TriggerKind[])[TriggerKind.Enter, TriggerKind.DragBegin, TriggerKind.DragEnd]) Take(trigger, kind);
    }

    private void Take(TouchTrigger trigger, TriggerKind kind)
    {
        foreach (var answer in trigger.Of(kind)) _cachedEvents.Add((trigger, kind, answer));
        trigger.RemoveAll(kind);
    }

    private void GiveBlocksBack()
    {
        foreach (var (trigger, kind, answer) in _cachedEvents)
            if (trigger != null) trigger.Add(kind, answer);
        _cachedEvents.Clear();
    }

    /// <summary>The blocks fall and strike before the lesson goes on.</summary>
    private void OnSwapped()
    {
        GiveBlocksBack();
        Cover.Clear();
        Cover.Shade = 0;
        TalkView.Hide();
        _waitsForTurn = true;
    }

    private void OnTurn()
    {
        if (!_waitsForTurn) return;
        _waitsForTurn = false;
        CallLater(BlowSeconds, Advance);
    }

    private void OnChosen(string strVal, long lVal, long lVal2, float fVal, float fVal2) => Advance();

    /// <summary>The boost's own card says now what to do.</summary>
    private void OnAsked(string strVal, long lVal, long lVal2, float fVal, float fVal2)
    {
        if (Current == null) return;
        TalkView.Hide();
        Cover.Clear();
        Cover.Shade = 0;
        _isChoosing = Cover.IsOpen = true;
    }

    /// <summary>Nobody must use what they have only looked at.</summary>
    private void OnRefused(string strVal, long lVal, long lVal2, float fVal, float fVal2)
    {
        if (_isChoosing) Advance();
    }
}
