using Game.Services.Assets;
using Game.Ui;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Animation.Tweens;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Features.Events.PartMissions;

/// <summary>Two who come nearer to each other in six steps.</summary>
public sealed class EventPartMissionTalkSpineAction : ContentViewBase
{
    private const float FigureScale = 0.92f;
    private const float ActionStartDelayTime = 1;
    private const float ActionTime = 1;
    private const string IDLE_ANIMATION = "idle";
    private const string WALK_ANIMATION = "walk";

    /// <summary>From so many percent on they stand at a step.</summary>
    private static readonly int[] Steps = [0, 15, 30, 50, 75, 100];

    [Bind] private Transform _rtLeft;
    [Bind] private SkeletonGraphic _sgLeft;
    [Bind] private Transform _rtRight;
    [Bind] private SkeletonGraphic _sgRight;

    private int _groupNum;

    /// <summary>How far from their sides they stand at the first step.</summary>
    public float Far { get; set; }

    /// <summary>The same at the last one.</summary>
    public float Near { get; set; }

    /// <summary>The step at which the player saw them last. They are made anew each time that the events are opened.</summary>
    private int Index
    {
        get => DataManager.Event.TalkSteps.GetValueOrDefault(_groupNum);
        set => DataManager.Event.TalkSteps[_groupNum] = value;
    }

    /// <param name="groupNum">The event's group, which knows the two.</param>
    /// <param name="isWhole">Whether the second one is there already.</param>
    public void SetData(int groupNum, bool isWhole)
    {
        _rtRight.GameObject.SetActive(isWhole);
        if (_groupNum == groupNum) return;
        _groupNum = groupNum;
        var talk = MetaTableManager.EventPartMissionSubRepository;
        GameUtils.SetFleaMarketCustomerSpine(_sgLeft, talk.GetResourceName(groupNum, DialoguePosition.Left), FigureScale);
        GameUtils.SetFleaMarketCustomerSpine(_sgRight, talk.GetResourceName(groupNum, DialoguePosition.Right), FigureScale);
        Place(Index);
    }

    /// <summary>They walk to where the player has brought them, unless they go back to the beginning.</summary>
    public void UpdateMove(int percent)
    {
        int index = Math.Max(0, Array.FindLastIndex(Steps, step => step <= percent));
        CancelCalls();
        if (index == Index) return;
        if (index > 0) CallLater(ActionStartDelayTime, () => Walk(index));
        else Place(Index = index);
    }

    /// <summary>Whoever comes back finds them where they were going.</summary>
    protected override void OnHidden()
    {
        CancelCalls();
        if (_groupNum > 0) Place(Index);
    }

    private float PlaceOf(int step) => Far + ((Near - Far) * step / (Steps.Length - 1));

    private void Place(int step)
    {
        Tween.KillAll(_rtLeft);
        Tween.KillAll(_rtRight);
        _rtLeft.AnchoredPosition = _rtLeft.AnchoredPosition with { X = PlaceOf(step) };
        _rtRight.AnchoredPosition = _rtRight.AnchoredPosition with { X = -PlaceOf(step) };
        Play(IDLE_ANIMATION);
    }

    private void Walk(int step)
    {
        Index = step;
        Play(WALK_ANIMATION);
        _rtLeft.MoveXTo(PlaceOf(step), ActionTime);
        _rtRight.MoveXTo(-PlaceOf(step), ActionTime).OnComplete(() => Play(IDLE_ANIMATION));
    }

    private void Play(string animation)
    {
        _sgLeft.Play(animation);
        _sgRight.Play(animation);
    }
}
