using Game.Data;
using Game.Features.Account;
using Game.Lobby;
using Game.Requests;
using Game.Ui;
using Game.Ui.Pages;
using QvApiModels.Achievement;
using Deed = Game.Features.Players.UserQuestListItem.UserQuestListItemData;

namespace Game.Features.Players;

/// <summary>The player's own profile, and the lasting goals.</summary>
public sealed class UserSetupContent : ContentBase
{
    private UserSetupPage? _view;

    public List<Deed> QuestListItemDatas { get; private set; } = [];

    /// <summary>The player has followed a goal to where it is reached, and will come back to the goals.</summary>
    public bool IsShortCut { get; set; }

    /// <summary>Fetches what may have changed first.</summary>
    public override async Task OnStartContentAsync()
    {
        if (!await FetchProfile()) return;
        OnStartContent();
        OnReqAchievements();
    }

    /// <summary>The player is back from where a goal led, and may have won something to wear there.</summary>
    public async Task OnReturn()
    {
        OnReqAchievements();
        if (await FetchProfile() && _view != null && _view.IsOpened) _view.UpdateProfile();
    }

    /// <summary>Shows what is known.</summary>
    public override void OnStartContent()
    {
        IsShortCut = false;
        SetUserQuestDatas();
        PageManager.OpenPage(PageId.UserSetup, page =>
        {
            _view = (UserSetupPage)page;
            _view.OnInitialize(this);
        });
    }

    public static void OnChangeNickname()
    {
        var nickname = OfScene<NicknameSetupContent>();
        nickname.SetNicknameType(NicknameType.Change);
        nickname.OnStartContent();
    }

    public static void OnMarkInfo() => OfScene<UserMarkInfoContent>().OnStartContent();

    private void OnReqAchievements() => DataManager.User.OnReqGetAchievementList(Refresh);

    public void ReqReceiveAchievementReward(int id) =>
        NetworkHandler.Mission.ReceiveAchievementRewardAsync(id, NetworkHandler.TransactionId, ResReceiveAchievementReward);

    /// <summary>Leads to where a goal is reached.</summary>
    public void OnShortCut(string? shortCut) => LobbyScene.GoTo(shortCut, () => IsShortCut = true);

    private async Task<bool> FetchProfile()
    {
        if (await NetworkHandler.Member.GetProfileAsync() is not { Profile: { } profile } || IsGone) return false;
        DataManager.User.SetProfile(profile);
        DataManager.Badge.SetData(BadgeDataManager.Category.UserInfo);
        return true;
    }

    private void ResReceiveAchievementReward(AchievementRewardReceiveResponse answer)
    {
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, answer.Rewards);
        DataManager.User.SetAchievements(answer.Achievements);
        if (answer.Rewards is { Count: > 0 } gained) PopupManager.OpenRewardPopup(UIUtils.GetRewardList(gained));
        Refresh();
        DataManager.Mission.OnReqMissionLobbyAlarm(static () => DataManager.Badge.SetData(BadgeDataManager.Category.UserInfo));
    }

    private void Refresh()
    {
        SetUserQuestDatas();
        if (_view != null && _view.IsOpened) _view.UpdateQuestView();
    }

    private void SetUserQuestDatas()
    {
        var rows = MetaTableManager.UserAchievementRepository;
        QuestListItemDatas = [];
        foreach (var deed in DataManager.User.Achievements)
            if (rows.Get(deed.MetaId) is { } row) QuestListItemDatas.Add(new Deed(deed, row, rows.GetMaxStep(row.QuestObjectType)));
    }
}
