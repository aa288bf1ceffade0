using Game.Services.Texts;
using Game.Ui.Pages;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using static Game.Platform.PlatformService;

namespace Game.Features.Rankings;

/// <summary>The first on the podium, the others below, and the player's own place always in sight.</summary>
public sealed class RankingListPage : Page
{
    [Bind] private Text _txtTitle;
    [Bind] private GameObject _goFirst;
    [Bind] private UserMark _userMark;
    [Bind] private Text _txtFirstName;
    [Bind] private Text _txtFirstValue;
    [Bind] private UIBadge _badge;
    [Bind] private ListView _loopScroll;
    [Bind] private RankingListItem _myRankingListItem;

    private RankingBoard _board = null!;

    public override PageId GetId() => PageId.RankingList;

    public void SetData(RankingBoard board)
    {
        _board = board;
        _txtTitle.Value = LocalText.GetString(board.Data.CategoryStringId);
        _goFirst.SetActive(board.First != null);
        if (board.First is { } first)
        {
            _userMark.UpdateView(first.ProfileMetaId, first.FrameMetaId, first.FlagMetaId, first.TitleMetaId);
            _txtFirstName.Value = first.Nickname;
            _txtFirstValue.Value = first.Description;
        }

        var others = board.Ranks.Where(static player => player.Order != 1).ToList();
        _loopScroll.Init<RankingListItem>(others.Count, (row, index) => Show(row, others[index]));
        _loopScroll.Refill();
        Show(_myRankingListItem, board.Mine);
        RankingPage.SendVeskEvent(TS_EventProcessType.begin, board.Category.ToString());
    }

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        _badge.SetActive(_board.CanReward);
    }

    public override void Close()
    {
        RankingPage.SendVeskEvent(TS_EventProcessType.end, _board.Category.ToString());
        base.Close();
    }

    private static void Show(RankingListItem row, RankUIData player)
    {
        row.UpdateView(new RankingListItem.ItemData(player));
        row.ClickEvent = static data => Introduce(((RankingListItem.ItemData)data).Data);
    }

    private static void Introduce(RankUIData player) => DataManager.User.OnOtherUserInfoPopup(player.UserId, null);

    [Bind] private void OnClick_Back() => OnClick_Escape();

    [Bind] private void OnClick_Rewards() => RankingContent.OpenRewardPopup(_board);

    [Bind]
    private void OnClick_First()
    {
        if (_board.First is { } first) Introduce(first);
    }
}
