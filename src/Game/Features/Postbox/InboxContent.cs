using Game.Data;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvApiModels.Common;
using QvApiModels.ErrorCodes;
using QvApiModels.Postbox;

namespace Game.Features.Postbox;

/// <summary>The player's letters: read, emptied and thrown away.</summary>
public sealed class InboxContent : ContentBase
{
    private InboxPage? _view;

    /// <summary>First what is still to be taken, and of each the newest first.</summary>
    public List<InboxLetter> Letters { get; private set; } = [];

    public int CanReceiveCount => Letters.Count(static letter => letter.CanReceive);

    public bool HasFinishedLetters => Letters.Exists(static letter => letter.IsFinished);

    /// <summary>Shows the letters that were fetched last.</summary>
    public override void OnStartContent()
    {
        SetInboxData();
        PageManager.OpenPage(PageId.Inbox, page =>
        {
            _view = (InboxPage)page;
            _view.OnInitialize(this);
        });
    }

    /// <summary>Fetches the letters first, which is the usual way in.</summary>
    public override async Task OnStartContentAsync()
    {
        if (await NetworkHandler.Inbox.ListAsync() is not { } answer || IsGone) return;
        DataManager.Inbox.SetInboxList(answer.List);
        OnStartContent();
    }

    /// <summary>Opens a letter; the server is told of the first time.</summary>
    public void OnSelectRead(InboxLetter letter)
    {
        if (letter.IsRead)
        {
            OpenInbox(letter.PostId);
            return;
        }

        NetworkHandler.Inbox.ReadAsync(letter.PostId, answer =>
        {
            DataManager.Inbox.ReadInboxItem(answer);
            Refresh();
            OpenInbox(letter.PostId);
        }, RefreshBoxItems);
    }

    public void OnSelectReceive(long postId) => NetworkHandler.Inbox.ReceiveAsync(postId, answer =>
    {
        DataManager.Inbox.ReceiveInboxItem(answer.ReceivedPostId);
        CloseLetter();
        Take(answer.Consumes, answer.Acquires);
    }, () =>
    {
        CloseLetter();
        RefreshBoxItems();
    });

    public void OnReceiveManyAsync() => NetworkHandler.Inbox.ReceiveManyAsync(answer =>
    {
        foreach (long postId in answer.ReceivedPostIds ?? []) DataManager.Inbox.ReceiveInboxItem(postId);
        Take(answer.Consumes, answer.Acquires);
        if (CanReceiveCount == 0) return;

        // The rest has run out since the letters were fetched.
        ToastManager.ShowSystemMsgStringId(nameof(QvErrorCode.ECP_ITEM_EXPIRED));
        RefreshBoxItems();
    }, RefreshBoxItems);

    /// <summary>Throws away what is finished, after a question.</summary>
    public void OnClearAll() => PopupManager.OpenMessagePopup_Deed(
        LocalText.GetString("Inbox_Delete_All_Title"), LocalText.GetString("Sys_Msg_Alert_Inbox_Delete_All_Check"), LocalText.GetString("Inbox_Btn_Clear"), Stake.Loses,
        () => NetworkHandler.Inbox.DeleteManyAsync(OnDeleted));

    private void CloseLetter()
    {
        if (PopupManager.GetTopPopup() is InboxLetterPopup letter && letter != null) letter.Close();
    }

    private void OnDeleted(DeleteManyResponse answer)
    {
        DataManager.Inbox.DeleteInboxItems(answer);
        Refresh();
    }

    /// <summary>Something was not as it is shown here.</summary>
    private void RefreshBoxItems() => NetworkHandler.Inbox.ListAsync(answer =>
    {
        DataManager.Inbox.SetInboxList(answer.List);
        Refresh();
    });

    private void Take(List<RewardItem>? spent, List<RewardItem>? gained)
    {
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Consume, spent);
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, gained);
        Refresh();
        if (gained is { Count: > 0 }) PopupManager.OpenRewardPopup(UIUtils.GetRewardList(gained));
    }

    private void Refresh()
    {
        SetInboxData();
        if (_view != null && _view.IsOpened) _view.UpdateView();
    }

    private void SetInboxData()
    {
        var mails = (DataManager.Inbox.InBoxItems ?? []).OrderBy(static mail => mail.AlreadyReceived).ThenByDescending(static mail => mail.PostId);
        Letters = [.. mails.Select(static (mail, index) => new InboxLetter(mail, index))];
        DataManager.Badge.SetData(BadgeDataManager.Category.Inbox);
    }

    private void OpenInbox(long postId)
    {
        if (Letters.Find(letter => letter.PostId == postId) is not { } letter) return;
        PopupManager.OpenPopup(letter.Rewards.Count > 0 ? PopupId.InboxReward : PopupId.InboxText, popup =>
        {
            var view = (InboxLetterPopup)popup;
            view.OnInitialize(this);
            view.UpdateView(letter);
        });
    }
}
