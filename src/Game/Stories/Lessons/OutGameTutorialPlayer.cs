using System.Collections;
using System.Diagnostics;
using System.Numerics;
using Game.Shell;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Input;
using QvEngine.Routines;
using QvEngine.Widgets;

namespace Game.Stories.Lessons;

/// <summary>Explains the town: who explains a screen leaves it to be seen, and the key at which a hand points does what it always does.</summary>
public sealed class OutGameTutorialPlayer : TutorialPlayer<OutGameTutorialData>
{
    /// <summary>How long a screen may take to open before the lesson does without it. What the player waits for meanwhile does not count.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(8);

    private const float Room = 20;

    /// <summary>How much of a house's height the hand stays above its middle, so that it does not lie on the name.</summary>
    private const float AboveSign = 0.12f;

    private readonly List<(LabelledWidget Target, Transform[] Shapes, Transform Hole, Transform? Hand)> _btnEvents = [];

    private static GameService Game => GameService.Instance;

    /// <summary>Whoever comes from a won stage sees its lamp burn before anybody speaks.</summary>
    protected override bool CanBegin => Game.SceneController.LobbyScene is not { Campaign.IsLighting: true };

    protected override bool IsTalk(OutGameTutorialData step) => step.Function == eFunction.Talk;

    protected override void Show(OutGameTutorialData step)
    {
        Game.SceneController.SetDisableScroll();
        bool isMasked = step.MaskDatas.Count > 0;
        bool isHalf = IsTalk(step) && !isMasked && step.TalkData.SpinePos == eSpinePos.Bottom;
        Cover.Shade = step.Function == eFunction.Story || isHalf ? 0 : isMasked ? TutorialCover.Dark : TutorialCover.Dim;
        if (IsTalk(step)) TalkView.Show(step.TalkData, step.TalkData.SpinePos, isHalf);
        else TalkView.Hide();
        if (isMasked) StartRoutine(PlaceMasks(step));
        if (step.Function == eFunction.Story) Game.StoryManager.PlayStoryByGroupId(step.StoryData.StoryGroupId, Advance, hideStoryOnFinished: true);
    }

    protected override IEnumerator WaitFor(OutGameTutorialData step)
    {
        bool isElsewhere = IsTalk(step) && !IsOpen(step.TalkData.Page);
        if (step.Delay <= 0 && !isElsewhere) yield break;
        TalkView.Hide();
        Cover.Shade = 0;
        long start = Stopwatch.GetTimestamp();
        if (isElsewhere) yield return Wait.Until(() => IsOpen(step.TalkData.Page) || IsTooLate(ref start));
        yield return Wait.Seconds(step.Delay);
    }

    protected override void Finish(OutGameTutorialData step)
    {
        base.Finish(step);
        foreach (var (target, _, _, _) in _btnEvents)
            if (target is Button button && button != null) button.Clicked -= Advance;
            else if (target is Toggle toggle && toggle != null) toggle.Changed -= OnTurned;
        _btnEvents.Clear();
        if (step.Function == eFunction.Story && Game.SceneController.GetCurScene()?.GetSceneView()?.GetStoryView() is { } story) story.Hide(step.StoryData.StoryGroupId);
    }

    /// <summary>Screens open with a swing, and holes go with what they show.</summary>
    protected override void OnLateFrame()
    {
        foreach (var (target, shapes, hole, hand) in _btnEvents)
        {
            if (target == null) continue;
            var (least, most) = EdgesOf(shapes);
            var place = (least + most) / 2;
            hole.Position = place;
            hole.Size = most - least + new Vector2(Room);
            if (hand != null) hand.Position = shapes.Length > 1 ? place + new Vector2(0, (most.Y - least.Y) * AboveSign) : place;
        }
    }

    /// <summary>A house has no size of its own: it is as large as all that can be touched of it, and its name is on the sign.</summary>
    private static Transform[] ShapesOf(LabelledWidget target)
    {
        if (target.Transform.Width > 0) return [target.Transform];
        var parts = new List<Graphic>();
        target.GameObject.GetAllInChildren(parts);
        return [.. parts.Where(static part => part.CatchesTouches && part.Transform.Width > 0).Select(static part => part.Transform).DefaultIfEmpty(target.Transform)];
    }

    /// <summary>Where they begin and end on the screen.</summary>
    private static (Vector2 Least, Vector2 Most) EdgesOf(Transform[] shapes)
    {
        var (least, most) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var shape in shapes)
        {
            var rect = shape.Rect;
            Vector2 from = shape.ToWorld(new(rect.X, rect.Y)), to = shape.ToWorld(new(rect.MaxX, rect.MaxY));
            (least, most) = (Vector2.Min(least, Vector2.Min(from, to)), Vector2.Max(most, Vector2.Max(from, to)));
        }

        return (least, most);
    }

    /// <param name="start">Since when nothing keeps the player from going on.</param>
    private static bool IsTooLate(ref long start)
    {
        if (TouchBlock.Reasons.Any() || IsAsked) start = Stopwatch.GetTimestamp();
        return Stopwatch.GetElapsedTime(start) > Patience;
    }

    private static bool IsOpen(PageId page) => page == PageId.None || (Game.PageManager.CurrentPage is { } open && open != null && open.GetId() == page);

    private static bool IsOpen(MaskData mask)
    {
        if (Enum.TryParse(mask.Str(1), out PageId page) && !IsOpen(page)) return false;
        if (!Enum.TryParse(mask.Str(2), out PopupId popup) || popup == PopupId.None) return true;
        var top = Game.PopupManager.GetTopPopup();
        return top != null && top.GetId() == popup;
    }

    private IEnumerator PlaceMasks(OutGameTutorialData step)
    {
        bool isAny = false;
        foreach (var mask in step.MaskDatas)
        {
            LabelledWidget? target = null;
            long start = Stopwatch.GetTimestamp();
            while (target == null && !IsTooLate(ref start))
            {
                if (IsOpen(mask)) target = TutorialTarget.Find(mask.Str(0));
                yield return Wait.EndOfFrame;
            }

            if (Current != step) yield break;
            if (target == null)
            {
                Log.Error($"A lesson points at {mask.Str(0)}, which is not there.");
                continue;
            }

            // A tab that is open already cannot be turned to.
            if (target is Toggle { IsOn: true }) continue;
            Place(mask, target);
            isAny = true;
        }

        // Without anything to tap nobody would get any further. Words are still to be read.
        if (!isAny && !IsTalk(step)) Advance();
    }

    /// <summary>What the target does by itself it does first.</summary>
    private void Place(MaskData mask, LabelledWidget target)
    {
        // The list in which it stands may have come after the step began.
        Game.SceneController.SetDisableScroll();
        if (target is Button button) button.Clicked += Advance;
        else if (target is Toggle toggle) toggle.Changed += OnTurned;
        WaitsForDeed |= Current is not { Function: eFunction.Talk } || mask.Int(0) >= 0;
        var hole = Cover.AddHole(default, default, letsTouchesThrough: true, target.GameObject);
        _btnEvents.Add((target, ShapesOf(target), hole, mask.Int(0) >= 0 ? Cover.Tap(default, mask.Int(0)) : null));
        OnLateFrame();
    }

    private void OnTurned(bool isOn) => Advance();
}
