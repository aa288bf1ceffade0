using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Postbox;

/// <summary>A letter with something in it, which can be taken once.</summary>
public sealed class InboxRewardPopup : InboxLetterPopup
{
    private const float ReceivedAlpha = 0.5f;

    [Bind] private ListView _loopScroll;
    [Bind] private CanvasGroup _canvasGroup;
    [Bind] private GameObject _goReceived;
    [Bind] private Button _btnGet;
    [Bind] private GameObject _goClose;

    private InboxLetter? _letter;

    public override void UpdateView(InboxLetter letter)
    {
        base.UpdateView(letter);
        _letter = letter;
        _loopScroll.Init<RewardListItem>(letter.Rewards.Count, (cell, index) => RewardCells.Show(cell, letter.Rewards[index]));
        _loopScroll.Refill();
        _canvasGroup.Alpha = letter.IsReceived ? ReceivedAlpha : 1;
        _goReceived.SetActive(letter.IsReceived);
        _btnGet.GameObject.SetActive(!letter.IsReceived);
        _goClose.SetActive(letter.IsReceived);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _btnGet.Clicked += OnClick_Get;
    }

    private void OnClick_Get()
    {
        if (_letter != null && _content != null) _content.OnSelectReceive(_letter.PostId);
    }
}
