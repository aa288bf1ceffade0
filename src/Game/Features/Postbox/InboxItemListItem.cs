using System.Globalization;
using Game.Ui.Rows;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Postbox;

/// <summary>A letter in the list: what is in it, or how it begins.</summary>
public sealed class InboxItemListItem : ListItem<InboxLetter>
{
    private const float FinishedAlpha = 0.5f;

    [Bind] private CanvasGroup _canvasGroup;
    [Bind] private GameObject _goUnreadMail;
    [Bind] private GameObject _goReadMail;
    [Bind] private GameObject _goRedDot;
    [Bind] private Text _txtTitle;
    [Bind] private Text _txtMessage;
    [Bind] private Text _txtTime;
    [Bind] private GameObject _goRewards;
    [Bind] private RewardListItem[] _rewards = [];
    [Bind] private GameObject _goMore;
    [Bind] private Text _txtMore;
    [Bind] private Button _btnGet;
    [Bind] private GameObject _goReceived;

    /// <summary>The player takes what is in the letter without opening it.</summary>
    [NotInLayout]
    public Action<long>? ReceiveEvent { get; set; }

    protected override void Show(InboxLetter letter)
    {
        _goUnreadMail.SetActive(!letter.IsRead);
        _goReadMail.SetActive(letter.IsRead);
        _goRedDot.SetActive(!letter.IsRead);
        _txtTitle.Value = letter.Title;
        _txtTime.Value = letter.TimeLeft;
        _txtMessage.Value = letter.Message;
        _txtMessage.GameObject.SetActive(letter.Rewards.Count == 0);
        _goRewards.SetActive(letter.Rewards.Count > 0);
        _btnGet.GameObject.SetActive(letter.CanReceive);
        _goReceived.SetActive(letter.Rewards.Count > 0 && letter.IsReceived);
        _canvasGroup.Alpha = letter.IsFinished ? FinishedAlpha : 1;
        ShowRewards(letter.Rewards);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _btnGet.Clicked += OnClick_Get;
    }

    /// <summary>What does not fit is counted in the last cell's place.</summary>
    private void ShowRewards(List<RewardListItem.RewardListItemData> rewards)
    {
        int shown = rewards.Count > _rewards.Length ? _rewards.Length - 1 : rewards.Count;
        for (int i = 0; i < _rewards.Length; i++) RewardCells.Show(_rewards[i], i < shown ? rewards[i] : null);
        _goMore.SetActive(rewards.Count > shown);
        _txtMore.Value = string.Create(CultureInfo.InvariantCulture, $"+{rewards.Count - shown}");
    }

    private void OnClick_Get()
    {
        if (Data is InboxLetter letter) ReceiveEvent?.Invoke(letter.PostId);
    }
}
