using System.Collections;
using Game.Shell;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvEngine.Widgets;

namespace Game.Stories.Lessons;

/// <summary>Explains the town: who explains a screen leaves it to be seen, and the key at which a hand points does what it always does.</summary>
public sealed class OutGameTutorialPlayer : TutorialPlayer<OutGameTutorialData>
{
    /// <summary>How long a screen may take to open before the lesson does without it.</summary>
    private const float Patience = 8;

    private const float Room = 20;

    private readonly List<(Button Button, Action Listener)> _btnEvents = [];

    private static GameService Game => GameService.Instance;

    protected override bool IsTalk(OutGameTutorialData step) => step.Function == eFunction.Talk;

    protected override void Show(OutGameTutorialData step)
    {
        Game.SceneController.SetDisableScroll();
        if (IsTalk(step))
        {
            ShowTalk(step.TalkData, step.TalkData.SpinePos);
            return;
        }

        TalkView.Hide();
        Cover.IsDark = step.Function == eFunction.Mask;
        if (step.Function == eFunction.Mask) StartRoutine(PlaceMasks(step));
        else Game.StoryManager.PlayStoryByGroupId(step.StoryData.StoryGroupId, Advance, hideStoryOnFinished: true);
    }

    protected override IEnumerator WaitFor(OutGameTutorialData step)
    {
        if (step.Delay <= 0) yield break;
        TalkView.Hide();
        Cover.IsDark = false;
        yield return Wait.Seconds(step.Delay);
    }

    protected override void Finish(OutGameTutorialData step)
    {
        base.Finish(step);
        foreach (var (button, listener) in _btnEvents)
            if (button != null) button.Clicked -= listener;
        _btnEvents.Clear();
        if (step.Function == eFunction.Story && Game.SceneController.GetCurScene()?.GetSceneView()?.GetStoryView() is { } story) story.Hide(step.StoryData.StoryGroupId);
    }

    private static bool IsOpen(MaskData mask)
    {
        bool isPage = !Enum.TryParse(mask.Str(1), out PageId page) || page == PageId.None || (Game.PageManager.CurrentPage is { } open && open != null && open.GetId() == page);
        return isPage && (!Enum.TryParse(mask.Str(2), out PopupId popup) || popup == PopupId.None || (Game.PopupManager.GetTopPopup() is { } top && top != null && top.GetId() == popup));
    }

    private IEnumerator PlaceMasks(OutGameTutorialData step)
    {
        bool isAny = false;
        foreach (var mask in step.MaskDatas)
        {
            Button? target = null;
            double giveUp = Time.UnscaledNow + Patience;
            while (target == null && Time.UnscaledNow < giveUp)
            {
                if (IsOpen(mask)) target = TutorialTarget.Find(mask.Str(0));
                yield return Wait.EndOfFrame;
            }

            if (Current != step) yield break;
            if (target == null) Log.Warning($"A lesson points at {mask.Str(0)}, which is not there.");
            else Place(mask, target);
            isAny |= target != null;
        }

        // Without anything to tap nobody would get any further.
        if (!isAny) Advance();
    }

    private void Place(MaskData mask, Button target)
    {
        var place = target.Transform.ToWorld(target.Transform.Rect.Center);
        var corner = target.Transform.ToWorld(new(target.Transform.Rect.MaxX, target.Transform.Rect.MaxY));
        Cover.AddHole(place, (System.Numerics.Vector2.Abs(corner - place) * 2) + new System.Numerics.Vector2(Room), letsTouchesThrough: true);
        if (mask.Int(0) >= 0) Cover.Tap(place, mask.Int(0));
        target.Clicked += Advance;
        _btnEvents.Add((target, Advance));
    }
}
