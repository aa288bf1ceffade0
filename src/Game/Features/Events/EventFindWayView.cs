using Game.Features.FindWay;
using Game.Services;
using Game.Ui;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Features.Events;

/// <summary>The event of "Which Way?": the ranking with the way into the game, its rules, and what there is to win.</summary>
public sealed class EventFindWayView : EventViewBase
{
    [Bind] private FindWayMainPage _mainPage;
    [Bind] private FindWayGameRulePage _gameRulePage;
    [Bind] private FindWayRewardPage _rewardPage;

    private EventMiniGameFindWayData? _metaData;

    /// <summary>Joins the reports of all games that are begun from here.</summary>
    private string _logTraceId = "";

    public enum PageType
    {
        Main,
        GameRule,
        Reward,
    }

    public override void OnInitialize(EventContent content, EventListView page)
    {
        base.OnInitialize(content, page);
        _metaData = MetaTableManager.EventMiniGameFindWayRepository.GetGroupData(GroupNum);
        _logTraceId = Util.RandomString(8);
        OpenPage(PageType.Main);
    }

    public override void UpdateView()
    {
        base.UpdateView();
        if (_metaData == null || DataManager.Event.MiniGameLobbyResponse is not { } lobby) return;
        _mainPage.Init(_metaData, lobby);
        _rewardPage.Init(_metaData, lobby);
    }

    /// <summary>Whoever comes back finds the ranking, and not the rules.</summary>
    public override void Close() => OpenPage(PageType.Main);

    public override bool GoBack()
    {
        if (_mainPage.GameObject.ActiveSelf) return false;
        OpenPage(PageType.Main);
        return true;
    }

    private void OpenPage(PageType type)
    {
        _mainPage.GameObject.SetActive(type == PageType.Main);
        _gameRulePage.GameObject.SetActive(type == PageType.GameRule);
        _rewardPage.GameObject.SetActive(type == PageType.Reward);
        ShowPicture(type == PageType.Main ? Info.Picture : Info.MetaData!.ImageResource2);
    }

    [Bind] private void OnClick_Back() => OpenPage(PageType.Main);

    [Bind]
    private void OnClick_Rules()
    {
        if (_metaData == null) return;
        OpenPage(PageType.GameRule);
        _gameRulePage.SetRulePage(_metaData.GameRuleAsset);
    }

    [Bind]
    private void OnClick_Rewards()
    {
        OpenPage(PageType.Reward);
        _rewardPage.SwitchPage(0);
    }

    [Bind] private void OnClick_Start() => _ = ContentBase.OfScene<FindWayContent>().OnReqGetPrepareAsync(GroupNum, _logTraceId, _content.ClosePopup);
}
