using QvApiModels.Postbox;
using QvApiModels.Postbox.Private;

namespace Game.Data;

/// <summary>Mail, as the server last sent it.</summary>
public sealed partial class InboxDataManager : FeatureData
{
    /// <summary>Null until it was fetched.</summary>
    public List<PostboxItem>? InBoxItems { get; private set; }

    public void SetInboxList(List<PostboxItem>? inboxItems) => InBoxItems = inboxItems ?? [];

    public void RequestMailList() => Network.Inbox.ListAsync(answer =>
    {
        SetInboxList(answer.List);
        RefreshBadge();
    });

    /// <summary>False when the mail is gone, here and below.</summary>
    public bool ReadInboxItem(ReadResponse response) => Change(response.ReadPostId, static mail => mail.AlreadyRead = true);

    public bool ReceiveInboxItem(long postId) => Change(postId, static mail => mail.AlreadyRead = mail.AlreadyReceived = true);

    /// <summary>False when one of the mails was not there; the others are gone all the same.</summary>
    public bool DeleteInboxItems(DeleteManyResponse response)
    {
        bool areAllFound = true;
        foreach (long postId in response.DeletedPostIds ?? []) areAllFound &= Find(postId) is { } mail && InBoxItems!.Remove(mail);
        return areAllFound;
    }

    public bool HasNotReadItem() => InBoxItems?.Exists(static mail => !mail.AlreadyRead) == true;

    private static void RefreshBadge() => Managers.Badge.SetData(BadgeDataManager.Category.Inbox);

    private PostboxItem? Find(long postId) => InBoxItems?.Find(mail => mail.PostId == postId);

    private bool Change(long postId, Action<PostboxItem> change)
    {
        if (Find(postId) is not { } mail) return false;
        change(mail);
        RefreshBadge();
        return true;
    }
}
