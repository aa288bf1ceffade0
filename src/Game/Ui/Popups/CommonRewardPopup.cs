using System.Collections;
using System.Numerics;
using Game.Services.Sounds;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvEngine.Widgets;

namespace Game.Ui.Popups;

/// <summary>What the player just got. The rewards land one after the other; a tap, or a key, lets them all land at once.</summary>
public class CommonRewardPopup : InfoPopup
{
    private const float FirstLanding = 0.1f;
    private const float LandingTime = 0.28f;
    private const float LandingGap = 0.06f;
    private const float StartScale = 0.5f;

    [Bind] private Text _txtTitle;
    [Bind] private Transform _rtBG;
    [Bind] private ListView _rewardGridList;

    /// <summary>Lies over everything while rewards land, so that no tap meant for them closes the popup.</summary>
    [Bind] private Button _btnSkip;

    [Bind] private float _minHeight;
    [Bind] private int _maxHeightMultiply;

    /// <summary>The room for what is said above the rewards.</summary>
    [Bind] private float _messageHeight;

    private IReadOnlyList<RewardListItem.RewardListItemData> _rewards = [];
    private bool _isRevealing;

    /// <summary>The layout's. Fewer rewards stand in the middle.</summary>
    private int _columns;

    public void UpdateView(string title, IReadOnlyList<RewardListItem.RewardListItemData> rewards, Action? doneClose)
    {
        SetDoneClose(doneClose);
        _txtTitle.Value = title;
        _rewards = rewards;
        _isRevealing = true;
        _btnSkip.GameObject.SetActive(true);
        _rewardGridList.Columns = Math.Clamp(rewards.Count, 1, _columns);
        _rtBG.Height = BoardHeight(rewards.Count);
        _rewardGridList.Init<RewardListItem>(rewards.Count, Fill);
        _rewardGridList.Refill();
        StopAllRoutines();
        StartRoutine(Reveal());
    }

    public override bool OnClick_Escape()
    {
        if (!_isRevealing) return base.OnClick_Escape();
        Hurry();
        return false;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _columns = _rewardGridList.Columns;
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _btnSkip.Clicked += Hurry;
    }

    protected override void Leave()
    {
        if (_isRevealing) Hurry();
        else base.Leave();
    }

    /// <summary>The board grows with its rows, until the rest of them has to be scrolled to.</summary>
    private float BoardHeight(int count)
    {
        const float Overlap = 40;
        if (count <= _columns) return _minHeight + _messageHeight;
        int rows = ((count + _columns - 1) / _columns) + 1;
        float cell = _rewardGridList.Row!.Transform.Height + _rewardGridList.Spacing.Y;
        return (cell * Math.Min(rows, _maxHeightMultiply)) - (rows > _maxHeightMultiply ? 0 : Overlap) + _messageHeight;
    }

    private void Fill(RewardListItem row, int index)
    {
        if (index >= _rewards.Count) return;
        row.UpdateView(_rewards[index]);
        row.ClickEvent = RewardCells.Explain;
        row.CanvasGroup.Alpha = _isRevealing ? 0 : 1;
        row.SetActiveGetRewardOnceFx(false);
    }

    private IEnumerator Reveal()
    {
        yield return Wait.Seconds(FirstLanding);
        for (int i = 0; i < _rewards.Count; i++)
        {
            var row = _rewardGridList.RowAt<RewardListItem>(i);
            if (row == null) continue;
            row.Transform.Scale = new Vector2(StartScale);
            row.Transform.ScaleTo(1, LandingTime).SetEase(Ease.OutBack);
            row.CanvasGroup.FadeTo(1, LandingTime).SetEase(Ease.OutQuad);
            Land(row);
            SoundManager.PlayUISoundOneInSameTime(SoundManager.Efx.Reward);
            yield return Wait.Seconds(LandingGap);
        }

        yield return Wait.Seconds(LandingTime);
        EndReveal();
    }

    private void Hurry()
    {
        StopAllRoutines();
        for (int i = 0; i < _rewards.Count; i++)
        {
            var row = _rewardGridList.RowAt<RewardListItem>(i);
            if (row == null || row.CanvasGroup.Alpha >= 1) continue;
            bool waits = row.CanvasGroup.Alpha <= 0;
            Tween.KillAll(row.CanvasGroup);
            Tween.KillAll(row.Transform);
            (row.CanvasGroup.Alpha, row.Transform.Scale) = (1, Vector2.One);
            if (waits) Land(row);
        }

        EndReveal();
    }

    private static void Land(RewardListItem row)
    {
        row.SetActiveGetRewardOnceFx(true);
        row.ShowReasonItemFx();
    }

    /// <summary>Rewards that are scrolled to from now on show what was gained, not what it was made from.</summary>
    private void EndReveal()
    {
        _isRevealing = false;
        _btnSkip.GameObject.SetActive(false);
        foreach (var reward in _rewards) reward.ReasonItemFx = true;
    }
}
