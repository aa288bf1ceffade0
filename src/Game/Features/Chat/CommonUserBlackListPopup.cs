/*
 * Shows the blocked players and lets the player release them, or block the one whose profile was
 * handed to ShowAsync. UpdateRows joins the chat manager's black list with freshly read profiles
 * into _rows, and UpdateView draws everything from _rows, _profile and the chosen tab. Blocking
 * and releasing both go through Change, which awaits the server and then runs UpdateRows again, so
 * the list follows the chat manager and is not edited here.
 */
using Game.Services.Texts;
using Game.Shell;
using Game.Ui.Popups;
using Game.Ui.Widgets;
using QvApiModels.ErrorCodes;
using QvApiModels.Member;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using RowData = Game.Features.Chat.UserBlackListItem.UserBlackListItemData;

namespace Game.Features.Chat;

/// <summary>Who is blocked. A second tab blocks the player whose profile is open.</summary>
public sealed class CommonUserBlackListPopup : Popup, IPopupFor<Profile>
{
    [Bind] private ToggleGroup _tabs;
    [Bind] private GameObject _toggleAdd;
    [Bind] private GameObject _boardList;
    [Bind] private GameObject _boardAdd;
    [Bind] private ListView _lsBlackList;
    [Bind] private GameObject _goEmpty;
    [Bind] private Text _txtEmpty;
    [Bind] private UserThumbnail _userThumbnail;
    [Bind] private Text _txtNickName;
    [Bind] private GameObject _boardAddBtnGroup;
    [Bind] private GameObject _boardAlreadyAdded;

    private Profile? _profile;
    /// <summary>
    /// Replaced as a whole by UpdateRows, which calls UpdateView right after, so that the row count
    /// given to the list view fits.
    /// </summary>
    private List<RowData> _rows = [];
    private bool _isBlocking;

    private static ChatManager Chat => GameService.Instance.ChatManager;

    private static ScenePopupManager Popups => GameService.Instance.PopupManager;

    public Task ShowAsync(Profile what)
    {
        _profile = what;
        _tabs.SelectQuietly(0);
        return UpdateRows();
    }

    protected override void OnStarted() => _tabs.Changed += _ => UpdateView();

    /// <summary>
    /// Without the profiles the rows are still built, with an empty nickname and 0 for the
    /// pictures, so that somebody can be released even then.
    /// </summary>
    private async Task UpdateRows()
    {
        var blocked = Chat.BlackList;
        IReadOnlyList<ChatProfile> people = [];
        try
        {
            people = await ChatManager.GetChatProfilesAsync(blocked.Select(static user => user.UserId));
        }
        catch (Exception fault) when (ChatManager.IsOutage(fault))
        {
            Log.Info($"Nobody knows who the blocked players are: {fault.Message}");
        }

        // The popup may have been destroyed while the profiles were on their way.
        if (this == null) return;
        _rows = [.. blocked.Select((user, index) =>
        {
            var person = people.FirstOrDefault(one => one.UserId == user.UserId);
            return new RowData
            {
                Index = index,
                UserId = user.UserId,
                Level = user.Level,
                Nickname = person?.Nickname ?? "",
                ThumbnailId = person?.Insignia?.ThumbnailMetaId ?? 0,
                FrameId = person?.Insignia?.FrameMetaId ?? 0,
            };
        })];
        UpdateView();
    }

    private void UpdateView()
    {
        // Until a profile with a user is set nothing is drawn, not even the list.
        if (_profile?.User is not { } user) return;
        bool isAdding = _tabs.Selected == 1, isBlocked = Chat.ContainsBlackList(user.UserId);
        // On the player's own profile the tab for adding is hidden, and the text for an empty list
        // does not speak of adding.
        bool isOther = user.UserId != DataManager.User.UserId;
        _toggleAdd.SetActive(isOther);
        _boardList.SetActive(!isAdding);
        _boardAdd.SetActive(isAdding);
        _boardAddBtnGroup.SetActive(!isBlocked);
        _boardAlreadyAdded.SetActive(isBlocked);
        _txtNickName.Value = user.Nickname ?? "";
        if (_profile.Insignia is { } marks) _userThumbnail.UpdateView(marks);
        _goEmpty.SetActive(_rows.Count == 0);
        _txtEmpty.Value = LocalText.GetString(isOther ? "Blacklist_Empty_Add" : "Blacklist_Empty");
        _lsBlackList.Init<UserBlackListItem>(_rows.Count, (row, index) =>
        {
            row.UpdateView(_rows[index]);
            row.ClickEvent = data => AskToRelease((RowData)data);
        });
        _lsBlackList.Refill();
    }

    /// <summary>Names both names of who has changed it since. Somebody whose account is gone leaves the list without a question.</summary>
    private void AskToRelease(RowData blocked) => GameService.Instance.NetworkHandler.Member.GetProfileAsync(blocked.UserId, answer =>
    {
        if (answer.Profile?.User is not { } user || this == null) return;
        // The row's name dates from when the list was read, the other from just now. If the row
        // says Ann and the profile says Bea, the question names Bea and Ann; if the row has no
        // name, because its profile was not found, the plain question is asked.
        string question = user.Nickname == blocked.Nickname || blocked.Nickname.Length == 0
            ? LocalText.GetStringFormat("Blacklist_Release_Blacklist_Question", user.Nickname)
            : LocalText.GetStringFormat("Blacklist_Release_Blacklist_Question_Nickname", user.Nickname, blocked.Nickname);
        Popups.OpenMessagePopup_ConfirmCancel(
            "", question, LocalText.GetString("Common_Release"), LocalText.GetString("Common_Btn_Close"),
            () => _ = Change(Chat.ReleaseBlacklist(blocked.UserId), "Blacklist_Release_Blacklist_Complete", user.Nickname));
    }, refusal =>
    {
        // With no account there is no name to ask about or to report, hence the null text, which
        // skips the toast. Other refusals change nothing here.
        if (refusal.ResultCode == QvErrorCode.ECM_USER_DELETED) _ = Change(Chat.ReleaseBlacklist(blocked.UserId), null, null);
    });

    /// <summary>The list follows, and the player hears of it; or of why not.</summary>
    /// <param name="doneText">Null when something else has been said already.</param>
    private async Task<bool> Change(Task change, string? doneText, string? nickname)
    {
        // The caller has already started the change; here only its end is awaited. False means
        // that the server refused or was out of reach, and the player has been told. The result is
        // true even if the popup is gone by then or the names could not be read again.
        try
        {
            await change;
        }
        catch (Exception fault) when (ChatManager.IsOutage(fault))
        {
            ChatManager.TellOf(fault, mayRefuse: true);
            return false;
        }

        if (doneText != null) GameService.Instance.ToastManager.ShowSystemMsg(LocalText.GetStringFormat(doneText, nickname));
        if (this != null) await UpdateRows();
        return true;
    }

    private async Task Block()
    {
        // A second click while the first is under way is ignored; the flag stays set until the
        // list has been read again too.
        if (_isBlocking || _profile?.User is not { } user) return;
        _isBlocking = true;
        bool isDone = await Change(Chat.AddBlacklist(_profile), "Blacklist_Add_Blacklist_Complete", user.Nickname);
        _isBlocking = false;
        // The player may have closed the popup during the wait. After a failure it stays open for
        // another try.
        if (isDone && this != null && IsOpened) Close();
    }

    [Bind] private void OnClick_AddBlacklist() => _ = Block();

    [Bind] private void OnClick_Close() => Close();
}
