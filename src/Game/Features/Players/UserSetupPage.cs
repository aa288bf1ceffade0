using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Players;

/// <summary>The profile, and on a second tab the lasting goals.</summary>
public sealed class UserSetupPage : Page<UserSetupContent>
{
    [Bind] private ToggleGroup _tabs;
    [Bind] private UserInfo _userInfo;
    [Bind] private GameObject _quests;
    [Bind] private ListView _loopScroll;
    [Bind] private UIEmptyListView _empty;

    public override PageId GetId() => PageId.UserSetup;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _userInfo.ClickNicknameChange = UserSetupContent.OnChangeNickname;
        _userInfo.ClickUserMarkChange = UserSetupContent.OnMarkInfo;
        _loopScroll.Clear();
        _loopScroll.Init<UserQuestListItem>(_content.QuestListItemDatas.Count, UpdateScrollItem);
    }

    /// <summary>Also when the player comes back from the marks, or from where a goal led.</summary>
    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        if (_content == null) return;
        UpdateProfile();
        _userInfo.ScrollToTop();
        bool isBack = _content.IsShortCut;
        _content.IsShortCut = false;
        _tabs.SelectQuietly(isBack ? 1 : 0);
        ShowTab(isBack ? 1 : 0);
        if (isBack) _ = _content.OnReturn();
    }

    public void UpdateQuestView()
    {
        if (_content == null) return;
        _loopScroll.SetCount(_content.QuestListItemDatas.Count);
        _loopScroll.Refresh();
        _empty.SetActive(_content.QuestListItemDatas.Count == 0);
        _empty.UpdateView("User_Information_Deeds_Done");
    }

    public void UpdateProfile()
    {
        if (DataManager.User.Profile is not { } profile) return;
        _userInfo.SetProfile(profile);
        _userInfo.UpdateView();
    }

    protected override void OnStarted() => _tabs.Changed += ShowTab;

    protected override void OnShown() => DataManager.User.ActionNickname += UpdateProfile;

    protected override void OnHidden() => DataManager.User.ActionNickname -= UpdateProfile;

    private void ShowTab(int tab)
    {
        _userInfo.GameObject.SetActive(tab == 0);
        _quests.SetActive(tab == 1);
        if (tab == 1) UpdateQuestView();
    }

    private void UpdateScrollItem(UserQuestListItem row, int index)
    {
        if (_content == null || index >= _content.QuestListItemDatas.Count) return;
        row.UpdateView(_content.QuestListItemDatas[index]);
        row.ClickEvent = OnClick_ListItem;
    }

    private void OnClick_ListItem(ListItem.ListItemData data)
    {
        var deed = (UserQuestListItem.UserQuestListItemData)data;
        if (_content == null) return;
        if (deed.Achievement.Achieved) _content.ReqReceiveAchievementReward(deed.Achievement.Id);
        else _content.OnShortCut(deed.MetaData.ShortCut);
    }

    [Bind] private void OnClick_Back() => OnClick_Escape();
}
